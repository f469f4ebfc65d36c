/** Android's button, or gesture, that leads back. */
export interface BackButton {
  /**
   * The newest listener hears a press first. One that answers true has dealt with it; otherwise the next
   * older one hears it, and at last the navigation. Returns what ends it.
   */
  onPress(listener: () => boolean): () => void;
}
