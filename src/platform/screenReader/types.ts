export interface ScreenReader {
  /** Says what a screen shows without a word, such as a switch that stands. Words on view are `spoken` instead. */
  say(words: string): void;
}
