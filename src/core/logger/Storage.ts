import { storage } from '@/platform/storage';

/**
 * The stored texts whose keys begin with a prefix, readable without waiting. They are read once, in the
 * background; what is written meanwhile holds against what is read.
 */
export class Storage {
  /** Settles when everything that was stored is readable. */
  readonly loaded: Promise<void>;
  private readonly mirror = new Map<string, string>();
  private readonly knownKeys = new Set<string>();

  constructor(
    readonly asyncStorageKey: string,
    onReady?: () => void,
  ) {
    // What can't be read counts as absent, so that nobody waits for it for ever.
    this.loaded = this.load().catch(() => {});
    if (onReady) void this.loaded.then(onReady);
  }

  get length(): number {
    return this.mirror.size;
  }

  keys(): string[] {
    return [...this.mirror.keys()];
  }

  key(position: number): string | null {
    return this.keys()[position] ?? null;
  }

  getItem(key: string): string | undefined {
    return this.mirror.get(key);
  }

  setItem(key: string, value: string): void {
    this.mirror.set(key, value);
    this.knownKeys.add(this.asyncStorageKey + key);
    storage.setItem(this.asyncStorageKey + key, value).catch(() => {});
  }

  removeItem(key: string): void {
    this.mirror.delete(key);
    this.knownKeys.delete(this.asyncStorageKey + key);
    storage.removeItem(this.asyncStorageKey + key).catch(() => {});
  }

  clear(): void {
    storage.removeMany([...this.knownKeys]).catch(() => {});
    this.knownKeys.clear();
    this.mirror.clear();
  }

  private async load(): Promise<void> {
    const keys = (await storage.getAllKeys()).filter((key) => key.startsWith(this.asyncStorageKey));
    for (const key of keys) this.knownKeys.add(key);
    for (const key of keys) {
      const value = await storage.getItem(key).catch(() => null);
      const name = key.slice(this.asyncStorageKey.length);
      const isCurrent = this.knownKeys.has(key) && !this.mirror.has(name);
      if (value !== null && isCurrent) this.mirror.set(name, value);
    }
  }
}
