interface EngagementSettings {
  siteKey: string;
  touchpointUri: string;
  adminMode: boolean;
  hostname: string;
  /** iOS alone asks for the last three. */
  apiKey?: string;
  sharedSecret?: string;
  userId?: string;
}

export interface InteractionAnswer {
  /** The data is the content itself on Android, and Base64 of a record around it on iOS. */
  optimizations?: { data?: string }[];
}

/** An outside vendor that chooses contents for a customer. */
export interface Engagement {
  setLogging(isOn: boolean): void;
  start(settings: EngagementSettings): Promise<void>;
  setOptOut(isOut: boolean): Promise<void>;
  disableInteractionTracking(): void;
  /** Tells of an interaction at a place of the application, and asks what to show there. */
  send(interactionPath: string, properties: Record<string, string>): Promise<InteractionAnswer | null>;
}
