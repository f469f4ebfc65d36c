import { engagement } from '@/platform/engagement';

import { setupOneSDK } from './setupOneSDK';

test('a refusal holds, also when it comes while the SDK still starts', async () => {
  let finishStart = () => {};
  jest.spyOn(engagement, 'start').mockReturnValue(new Promise<void>((resolve) => (finishStart = resolve)));
  const setOptOut = jest.spyOn(engagement, 'setOptOut');
  const acceptance = setupOneSDK(true);
  await setupOneSDK(false);
  finishStart();
  await acceptance;
  expect(setOptOut).toHaveBeenLastCalledWith(true);
});
