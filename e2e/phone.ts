import type { Page } from '@playwright/test';

import type { JournalEntry, OutsideWorld } from '../src/platform/standIn/outsideWorld';

type Play = (...details: unknown[]) => unknown;
type PageWithDevice = { device: OutsideWorld };

/** The phone that the browser plays: what the outside world does to it, and what the application asked of it. */
export class Phone {
  constructor(private readonly page: Page) {}

  /** Does what `window.device` offers, such as a link, a push or a lost network. */
  async play(name: string, ...details: unknown[]): Promise<unknown> {
    // A facility offers its part once the application has loaded it.
    await this.page.waitForFunction(
      (play) => play in ((window as unknown as Partial<PageWithDevice>).device ?? {}),
      name,
    );
    return this.page.evaluate(
      ([play, given]) => ((window as unknown as PageWithDevice).device[play] as Play)(...given),
      [name, details] as const,
    );
  }

  /** Android's back key: closes what is on top, else leaves the screen. */
  async pressBack(): Promise<void> {
    await this.play('pressBack');
  }

  /** The calls to one facility since the page was loaded. */
  calls(facility: string): Promise<JournalEntry[]> {
    return this.page.evaluate(
      (asked) =>
        (window as unknown as PageWithDevice).device.journal.filter((entry) => entry.facility === asked),
      facility,
    );
  }

  /** What the phone keeps under a key, such as the state of a store. */
  kept(key: string): Promise<Record<string, unknown>> {
    return this.page.evaluate(
      (name) => JSON.parse(localStorage.getItem(name) ?? '{}') as Record<string, unknown>,
      key,
    );
  }
}
