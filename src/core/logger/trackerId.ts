import { random } from '@/platform/random';
import { storage } from '@/platform/storage';

const storageKey = 'trackerId';

/**
 * The identifier of this installation in traces and crash reports. It is readable at once; an earlier run's
 * takes the place of the new one as soon as the storage has given it.
 */
export class TrackerIdHandler {
  private trackerId = random.uuid();

  constructor() {
    // Without the storage, the new identifier serves for this run.
    this.restore().catch(() => {});
  }

  getTrackerID = (): string => this.trackerId;

  private async restore(): Promise<void> {
    const stored = await storage.getItem(storageKey);
    if (stored) this.trackerId = stored;
    else await storage.setItem(storageKey, this.trackerId);
  }
}

export const trackerIdHandler = new TrackerIdHandler();
