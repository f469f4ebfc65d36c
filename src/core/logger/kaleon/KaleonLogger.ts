import { random } from '@/platform/random';

import type { KaleonConfig } from './KaleonConfig';
import { openQueue } from './RecordQueue';
import type { RecordQueue } from './RecordQueue';
import { recordText } from './recordText';

/** Writes records for the operator's event log. */
export class KaleonLogger {
  private readonly queue: RecordQueue;

  constructor(private readonly config: KaleonConfig) {
    this.queue = openQueue(config);
  }

  /** Queues one record, with the person and the tracker id of this moment. */
  logToKaleon = (message: unknown, details: object = {}): void => {
    const { application, composant, environnement, st, version } = this.config;
    const id = random.uuid();
    const record = {
      id,
      date: new Date().toISOString(),
      application,
      composant,
      environnement,
      st,
      version,
      trackerId: this.config.trackerIdProvider?.(),
      ...this.config.userInfoProvider?.(),
      message,
      details,
    };
    this.queue.add(id, recordText(record));
  };
}
