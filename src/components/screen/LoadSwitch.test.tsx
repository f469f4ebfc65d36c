import { act } from '@testing-library/react-native';

import { announceRenewal } from '@/core/session/recoveries';
import { play as playOutside } from '@/platform/standIn/outsideWorld';
import { showScreen } from '@/testing/showScreen';

import { LoadSwitch } from './LoadSwitch';

const play = (name: string, ...details: unknown[]) => act(async () => playOutside(name, ...details));

async function show(hasFailed = true) {
  const retry = jest.fn();
  const visit = showScreen(() => (
    <LoadSwitch hasFailed={hasFailed} isLoading={false} isEmpty onRetry={retry} />
  ));
  await act(async () => {});
  return { retry, ...visit };
}

async function returnToForeground() {
  await play('toBackground');
  await play('toForeground');
}

async function regainNetwork() {
  await play('network', { type: 'none' });
  await play('network', { type: 'wifi' });
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['the foreground returns', returnToForeground],
  ['the network returns', regainNetwork],
  ['the session was renewed', () => act(async () => announceRenewal())],
])('retries a failed load once when %s', async (_, recover) => {
  const { retry } = await show();
  retry.mockClear();
  await recover();
  expect(retry).toHaveBeenCalledTimes(1);
});

it('waits for the next visit while another screen covers it', async () => {
  const { retry, leave, comeBack } = await show();
  retry.mockClear();
  leave();
  await returnToForeground();
  expect(retry).not.toHaveBeenCalled();
  comeBack();
  await act(async () => {});
  expect(retry).toHaveBeenCalledTimes(1);
});

it('sends nothing when nothing has failed', async () => {
  const { retry } = await show(false);
  await returnToForeground();
  expect(retry).not.toHaveBeenCalled();
});
