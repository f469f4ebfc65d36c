export interface NetworkQualityResult {
  /** Why the vendor's library could not do it. */
  error?: string;
}

/** An outside vendor that measures the mobile network in the background. */
export interface NetworkQuality {
  start(): Promise<NetworkQualityResult>;
  stop(): Promise<NetworkQualityResult>;
}
