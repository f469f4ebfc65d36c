import { useEffect, useState } from 'react';

import { buildSettings } from '@/core/config/buildSettings';
import { networkQuality } from '@/platform/networkQuality';
import { EventType } from '@/platform/networkQuality/types';
import type { TestEvent } from '@/platform/networkQuality/types';

const unmeasured = { download: 0, upload: 0, latency: 0, downloadProgress: 0, uploadProgress: 0 };

type Run = typeof unmeasured;

const orFailed = (figure: number) => (figure > 0 ? figure : Number.NaN);

function follow(run: Run, event: TestEvent): Run {
  switch (event.type) {
    case EventType.ON_STEP_PROGRESS:
      return { ...run, [event.isDownload ? 'downloadProgress' : 'uploadProgress']: event.progress };
    case EventType.ON_STEP_FINISHED:
      return { ...run, [event.isDownload ? 'download' : 'upload']: event.maxOutput };
    case EventType.ON_SCENARIO_FINISH:
      // What is not measured by now never will be.
      return {
        ...run,
        download: orFailed(run.download),
        upload: orFailed(run.upload),
        latency: orFailed(event.latency),
      };
  }
}

/** Runs a test for as long as the component is mounted. */
export function useNetworkTest() {
  const [key, setKey] = useState(0);
  const [run, setRun] = useState(unmeasured);

  useEffect(() => {
    networkQuality.launchNetworkTest(buildSettings.SPEED_TEST_URL, (event) =>
      setRun((known) => follow(known, event)),
    );
    return () => networkQuality.stopNetworkTest();
  }, [key]);

  const restart = () => {
    setRun(unmeasured);
    setKey(key + 1);
  };
  return { ...run, key, restart };
}
