/** The strip at the top with the clock, above whatever the phone shows. */
export interface StatusBar {
  /** Draws its signs in white; what this returns gives them back the application's own colour. */
  lighten(): () => void;
}
