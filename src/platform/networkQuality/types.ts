export interface NetworkQualityResult {
  /** Why it could not be done. */
  error?: string;
}

export enum EventType {
  ON_STEP_PROGRESS = 'ON_STEP_PROGRESS',
  ON_STEP_FINISHED = 'ON_STEP_FINISHED',
  ON_SCENARIO_FINISH = 'ON_SCENARIO_FINISH',
}

/** Progress is in per cent, throughput in bits per second, latency in milliseconds. What failed is NaN. */
export type TestEvent =
  | { type: EventType.ON_STEP_PROGRESS; isDownload: boolean; progress: number }
  | { type: EventType.ON_STEP_FINISHED; isDownload: boolean; maxOutput: number }
  | { type: EventType.ON_SCENARIO_FINISH; latency: number };

export type TestListener = (event: TestEvent) => void;

/** Measures the network that the phone is on, as long as the customer agrees. */
export interface NetworkQuality {
  /** Allows tests. */
  start(): Promise<NetworkQualityResult>;
  /** Forbids them, and fails the one that is running. */
  stop(): Promise<NetworkQualityResult>;
  /** Tests against the server at `url`, in place of any earlier test. It ends with `ON_SCENARIO_FINISH`, come what may. */
  launchNetworkTest(url: string, listener: TestListener): void;
  /** Cancels the test's requests. Its listener hears nothing more. */
  stopNetworkTest(): void;
  /** The strength of the signal that the phone's cell gives it, in dBm. Rejects when nobody can tell. */
  getSignalServed(): Promise<number>;
}
