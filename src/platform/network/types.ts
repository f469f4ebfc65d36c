export type ConnectionType = 'wifi' | 'cellular' | 'ethernet' | 'other' | 'none' | 'unknown';

export interface NetworkState {
  type: ConnectionType;
  isConnected: boolean;
  /** False on a network that leads nowhere; null as long as the system hasn't found out. */
  isInternetReachable: boolean | null;
  /** On a mobile network whose generation the system tells. */
  cellularGeneration: '2g' | '3g' | '4g' | '5g' | null;
}

export interface Network {
  state(): Promise<NetworkState>;
  /** Tells the state once at the start, then each change; returns what ends it. */
  onChange(listener: (state: NetworkState) => void): () => void;
}
