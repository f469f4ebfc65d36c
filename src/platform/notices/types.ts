/** A notice that the application itself shows in the phone's notice bar. */
export interface Notice {
  title?: string;
  body: string;
  data?: Record<string, string>;
}

export interface Notices {
  /** Must be called once before the first notice; harmless to repeat. */
  createChannel(name: string): Promise<void>;
  display(notice: Notice): Promise<void>;
  /** Tells of presses on notices, also while no screen is up; returns what ends it. */
  onPress(listener: (notice: Notice) => void): () => void;
  /** The notice whose press started the application, if one did. */
  launchingNotice(): Promise<Notice | null>;
  /** The number on the application's icon; 0 removes it. */
  setBadge(count: number): Promise<void>;
  /** Takes away every notice that still stands in the notice bar, also those that the push service showed. */
  removeAll(): Promise<void>;
}
