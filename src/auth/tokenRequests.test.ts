import { renewTokens } from './tokenRequests';

test('a sign-on that says nothing is asked once, also by a phone, which tells of it as of any failure', async () => {
  jest.useFakeTimers();
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_, init) =>
      new Promise((_resolve, reject) => {
        init?.signal?.addEventListener('abort', () => reject(new Error('fetch failed: canceled')));
      }),
  );
  const renewal = expect(renewTokens('rt-1')).rejects.toThrow('No response');
  await jest.advanceTimersByTimeAsync(32_000);
  expect(fetch).toHaveBeenCalledTimes(1);
  await renewal;
});
