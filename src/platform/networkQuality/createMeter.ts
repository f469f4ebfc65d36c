import { EventType } from './types';
import type { NetworkQuality, TestListener } from './types';

/** Tells of both phases, and resolves to the latency. */
export type Scenario = (url: string, tell: TestListener, signal: AbortSignal) => Promise<number>;

/** Runs one scenario at a time, and measures nothing but between `start` and `stop`. */
export function createMeter(scenario: Scenario, readSignal: () => Promise<number>): NetworkQuality {
  let isAllowed = false;
  let running: { controller: AbortController; tell: TestListener } | undefined;

  function stopNetworkTest() {
    running?.controller.abort();
    running = undefined;
  }

  function launchNetworkTest(url: string, listener: TestListener) {
    stopNetworkTest();
    const controller = new AbortController();
    const tell: TestListener = (event) => {
      if (controller.signal.aborted) return;
      listener(event);
      if (event.type === EventType.ON_SCENARIO_FINISH) stopNetworkTest();
    };
    running = { controller, tell };
    const finish = (latency: number) => tell({ type: EventType.ON_SCENARIO_FINISH, latency });
    if (isAllowed) scenario(url, tell, controller.signal).then(finish, () => finish(Number.NaN));
    else finish(Number.NaN);
  }

  return {
    launchNetworkTest,
    stopNetworkTest,
    async getSignalServed() {
      if (!isAllowed) throw new Error('Nothing may be measured');
      return readSignal();
    },
    async start() {
      isAllowed = true;
      return {};
    },
    async stop() {
      isAllowed = false;
      running?.tell({ type: EventType.ON_SCENARIO_FINISH, latency: Number.NaN });
      return {};
    },
  };
}
