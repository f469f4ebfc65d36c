/** A player with its controls, which fills its parent. It starts when the customer says so. */
export interface VideoPlayerProps {
  /** A web address. Anything else, such as a file of the phone, fails. */
  address: string;
  /** The video, or the player's own code, could not be loaded. */
  onError: () => void;
}
