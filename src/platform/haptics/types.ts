export interface Haptics {
  /** Lets the finger feel a light tap, where the phone can do that. */
  tap(): void;
}
