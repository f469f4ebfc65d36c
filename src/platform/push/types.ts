/** Messages and events come from outside: whoever listens checks their shape. */
export type Message = unknown;
export type CampaignEvent = unknown;

/**
 * Messages that the operator pushes to the phone, and the campaigns that a vendor sends over the same way.
 * Listeners are set once, when the process starts, and stay.
 */
export interface Push {
  /** By which a sender reaches this phone. Rejects where the phone can receive nothing. */
  token(): Promise<string>;
  /** Nobody reaches this phone by its token any more, and the next one is another. Rejects without a network. */
  forgetToken(): Promise<void>;
  /** By which the campaigns' vendor knows this phone; null until it does. */
  channelId(): Promise<string | null>;
  onForegroundMessage(listener: (message: Message) => void): void;
  /** The system may start the process for one message alone and end it when the handler has settled. */
  onBackgroundMessage(handler: (message: Message) => Promise<unknown>): void;
  /** The customer pressed the notice of a campaign. */
  onCampaignResponse(listener: (event: CampaignEvent) => void): void;
  /** A campaign asks for a link to be followed. */
  onCampaignDeepLink(listener: (event: CampaignEvent) => void): void;
  /** Whether the campaigns may show notices on this phone. */
  setNotificationsEnabled(isEnabled: boolean): void;
  /** Tells the campaigns which screen the customer looks at. */
  trackScreen(name: string): void;
  /** Tells the campaigns which customer has the phone; the empty text means nobody. */
  setNamedUser(idPerson: string): void;
}
