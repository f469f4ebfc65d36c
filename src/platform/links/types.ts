/** The operating system's side of links: opening one, and being opened by one. */
export interface Links {
  /** Hands an address to the system. One of the application's own schemes comes back as an incoming link. */
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  /** The link that started the application, if one did. */
  launchLink(): Promise<string | null>;
  /** Listens to links that reach the running application; returns what ends it. */
  onIncoming(listener: (url: string) => void): () => void;
}

/** The schemes under which the system knows this application. */
export const ownSchemes = ['zuvep://', 'zuvepwvs://'] as const;
