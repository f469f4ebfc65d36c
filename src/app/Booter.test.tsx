import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import type { HttpClient } from '@/core/http/httpClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { trackerIdHandler } from '@/core/logger/trackerId';
import { StoresContext } from '@/core/stores';
import type { ConsentRecord } from '@/platform/consent/types';
import { phone } from '@/testing/phone';

import { Booter } from './Booter';
import { createRootStore } from './RootStore';

const logToKaleon = jest.fn();
const kaleon = {
  traceError: jest.fn(),
  traceInfo: jest.fn(),
  graphInstanceLogger: { logToKaleon },
} as unknown as KaleonHandler;
const silent = { get: () => new Promise(() => {}) } as unknown as HttpClient;

jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });

/** Lets everything happen that waits for an idle moment, and all that follows from it. */
async function settle() {
  do await act(() => jest.runOnlyPendingTimersAsync());
  while (jest.getTimerCount() > 0);
}

async function choose(record: ConsentRecord) {
  await act(() => phone.giveConsent(record));
  await settle();
}

async function start() {
  phone.journal.length = 0;
  const stores = createRootStore(kaleon, silent, {});
  render(
    <StoresContext value={stores}>
      <Booter>
        <Text>Bienvenue</Text>
      </Booter>
    </StoresContext>,
  );
  expect(screen.getByText('Bienvenue')).toBeTruthy();
  await settle();
  return stores;
}

/** What the outside SDKs were last told, by their facilities. */
const sdks = () =>
  Object.fromEntries(
    phone.journal
      .filter(({ facility }) => ['attribution', 'engagement', 'networkQuality'].includes(facility))
      .map(({ facility, call, details }) => [facility, [call, ...details]]),
  );

test('outside SDKs work as far as the customer agrees, from the first choice on and at later starts', async () => {
  const { tagCoPrivacyStore } = await start();
  expect(sdks()).toEqual({});
  expect(tagCoPrivacyStore.needToDisplayRgpdModal).toBe(true);

  await choose({ PRIVACY_VEN_101: '1', PRIVACY_VEN_33: '0', PRIVACY_VEN_102: '0' });
  const chosen = {
    attribution: ['setEnabled', true],
    engagement: ['setOptOut', true],
    networkQuality: ['stop'],
  };
  expect(sdks()).toEqual(chosen);
  expect(tagCoPrivacyStore.needToDisplayRgpdModal).toBe(false);

  await start();
  expect(sdks()).toEqual(chosen);
  phone.journal.length = 0;
  act(() => phone.outdateConsent());
  await settle();
  expect(tagCoPrivacyStore.needToDisplayRgpdModal).toBe(true);
  expect(sdks()).toEqual({});
});

test('iOS measures the network only where the phone may say its place, and stops when it must', async () => {
  phone.play({ os: 'ios' });
  await start();
  await choose({ PRIVACY_VEN_102: '1' });
  expect(sdks().networkQuality).toBeUndefined();
  phone.failNetworkQuality('not started');
  await choose({ PRIVACY_VEN_102: '0' });
  expect(sdks().networkQuality).toEqual(['stop']);
  expect(logToKaleon).toHaveBeenCalledWith('NuvixModule Error', { erreur: new Error('not started') });
});

test('a crash is reported under the identifier of this phone', async () => {
  await start();
  phone.crash('Plus rien ne va');
  const report = phone.journal.find(({ facility }) => facility === 'crashReports');
  const tags = { trackerId: trackerIdHandler.getTrackerID() };
  expect(report?.details).toMatchObject([{ message: 'Plus rien ne va', tags }]);
});
