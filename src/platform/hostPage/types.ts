import type { ReactNode } from 'react';

/** The web page in which the application is drawn, where there is one. */
export interface HostPage {
  /** Leaves for an address. */
  goTo(address: string): Promise<void>;
  /** The HTML of a view. Rejects on a phone. */
  markupOf(view: ReactNode): Promise<string>;
}
