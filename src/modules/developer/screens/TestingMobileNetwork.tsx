import { useEffect, useState } from 'react';

import { buildSettings } from '@/core/config/buildSettings';
import { Alert, Button, StatusState, Title } from '@/design/app';
import { networkQuality } from '@/platform/networkQuality';
import { EventType } from '@/platform/networkQuality/types';
import type { TestEvent } from '@/platform/networkQuality/types';

import { ToolPage } from '../components/ToolPage';

const unmeasured = {
  download: { progress: 0, result: 0 },
  upload: { progress: 0, result: 0 },
  latency: 0,
  hasFailed: false,
};

type Readout = typeof unmeasured;

function follow(readout: Readout, event: TestEvent): Readout {
  if (event.type === EventType.ON_SCENARIO_FINISH) {
    return Number.isNaN(event.latency)
      ? { ...readout, hasFailed: true }
      : { ...readout, latency: event.latency };
  }
  const direction = event.isDownload ? 'download' : 'upload';
  if (event.type === EventType.ON_STEP_FINISHED) {
    return { ...readout, [direction]: { ...readout[direction], result: event.maxOutput } };
  }
  return event.progress >= 0 ? { ...readout, [direction]: { progress: event.progress, result: 0 } } : readout;
}

const figures = ({ progress, result }: Readout['download']) =>
  `${Math.round(progress)}/100 - ${Math.round(result)}`;

/** The raw figures of a network test. */
export function TestingMobileNetwork() {
  const [readout, setReadout] = useState(unmeasured);
  useEffect(() => () => networkQuality.stopNetworkTest(), []);

  function launch() {
    setReadout(unmeasured);
    networkQuality.launchNetworkTest(buildSettings.SPEED_TEST_URL, (event) =>
      setReadout((known) => follow(known, event)),
    );
  }

  return (
    <ToolPage>
      <Title level="FIVE">{`Download: ${figures(readout.download)}`}</Title>
      <Title level="FIVE">{`Upload: ${figures(readout.upload)}`}</Title>
      <Title level="FIVE">{`Latency: ${readout.latency}ms`}</Title>
      {readout.hasFailed && (
        <Alert
          status={StatusState.ERROR}
          title="The test failed"
          description="It needs a network, and the consent to measure it."
        />
      )}
      <Button variant="PRIMARY" onClick={launch}>
        Launch Test
      </Button>
      <Button variant="SECONDARY" onClick={() => networkQuality.stopNetworkTest()}>
        Stop Network test
      </Button>
    </ToolPage>
  );
}
