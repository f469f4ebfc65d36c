/** The customer's choices. `PRIVACY_VEN_<vendor>` is "1" for an accepted vendor and "0" for a refused one. */
export type ConsentRecord = Record<string, string>;

interface ConsentSettings {
  siteId: string;
  privacyId: string;
  language: string;
}

export interface ConsentEvents {
  /** Choices were saved, in whatever way; this is the whole record. */
  consentUpdated: ConsentRecord;
  /** There is something new to choose. */
  consentCategoryChanged: void;
  /** The choices are too old to hold any longer. */
  consentOutdated: void;
}

/** Keeps what the customer allows the outside vendors. */
export interface Consent {
  start(settings: ConsentSettings): Promise<void>;
  acceptAll(): Promise<void>;
  refuseAll(): Promise<void>;
  save(record: ConsentRecord): Promise<void>;
  asJson(): Promise<string>;
  /** Lets the customer choose one by one. Leaving it early changes nothing. */
  openCentre(look: { title: string; startsOnVendors: boolean }): Promise<void>;
  on<Name extends keyof ConsentEvents>(
    event: Name,
    listener: (data: ConsentEvents[Name]) => void,
  ): () => void;
}
