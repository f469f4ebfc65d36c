interface AttributionSettings {
  /** The application's token at the vendor. */
  key: string;
  environment: 'production' | 'sandbox';
  logLevel: 'error';
}

/** Tells an outside vendor which of its campaigns brought a customer, and what the customer then did. */
export interface Attribution {
  start(settings: AttributionSettings): void;
  setEnabled(isEnabled: boolean): void;
  setPushToken(token: string): void;
  track(eventToken: string, parameters: Record<string, string>): void;
}
