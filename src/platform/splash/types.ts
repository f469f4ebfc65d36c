/** The picture that the system shows while the application starts. It stays until it is hidden. */
export interface Splash {
  /** Fades it out; harmless to repeat. */
  hide(): void;
}
