type AskForIdleTime = (callback: () => void, options: { timeout: number }) => unknown;

/** Not every browser tells of its idle moments. */
const { requestIdleCallback: ask = (callback) => setTimeout(callback) } = globalThis as {
  requestIdleCallback?: AskForIdleTime;
};

/** Settles when nothing is being drawn or computed any more, and after three seconds whatever goes on. */
export const whenIdle = (): Promise<void> =>
  new Promise((resolve) => {
    ask(() => resolve(), { timeout: 3000 });
  });
