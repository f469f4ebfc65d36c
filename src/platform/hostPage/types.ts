import type { ReactNode } from 'react';

/** The web page in which the application is drawn, where there is one. */
export interface HostPage {
  /** The parameters in its address. None on a phone. */
  query(): Record<string, string>;
  /** Whether its browser runs on a phone or a tablet, however wide its window is. */
  isOnMobileDevice(): boolean;
  /** Leaves for an address. */
  goTo(address: string): Promise<void>;
  /** Leaves for an address by posting a form to it. Rejects on a phone, where a web view does that. */
  postForm(address: string, fields: [name: string, value: string][]): Promise<void>;
  /** The HTML of a view. Rejects on a phone. */
  markupOf(view: ReactNode): Promise<string>;
}
