import type { JournalEntry } from '@/platform/standIn/outsideWorld';
import '@/platform/standIn/outsideWorld';

/** What the outside world does to the phone. A facility adds its own part when it is imported. */
interface Phone {
  readonly journal: JournalEntry[];
  biometry(change: object): void;
  crash(message: string): void;
  deviceKey(key: string): void;
  failNetworkQuality(error: string): void;
  giveConsent(record: object): Promise<void>;
  install(...schemes: string[]): void;
  leaveBrowser(address?: string): void;
  network(change: object): void;
  outdateConsent(): void;
  permit(...choice: string[]): void;
  play(change: object): void;
  pressBack(): void;
  showContent(place: string, content?: unknown): void;
  toBackground(): void;
  toForeground(): void;
}

export const { device: phone } = globalThis as unknown as { device: Phone };
