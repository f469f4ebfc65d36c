/*
 * Fetches a JSON file of texts once, on construction, and merges its usable entries into one tree
 * that is passed to updateI18n as French wording.
 */
import set from 'lodash/set';

import { getURI } from '@/core/config/environments';
import type { HttpClient } from '@/core/http/httpClient';
import type { Texts } from '@/core/wording/dictionary';

import { updateI18n } from '../wording.fr';

/** Lets the operator replace the package's texts remotely. */
export class DistantLabelsStore {
  constructor(private readonly http: HttpClient) {
    // Without the file, the built-in texts serve.
    this.fetchLabels().catch(() => undefined);
  }

  async fetchLabels(): Promise<void> {
    const { data } = await this.http.get(`${getURI('MAGENTO')}/i18n/vantoril/mobile-migration.json`, {
      headers: { 'Cache-Control': 'no-cache', 'If-None-Match': '' },
    });
    if (typeof data !== 'object' || data === null) return;
    const texts: Texts = {};
    // Dotted keys become nested objects: "a.b" with "Oui" gives { a: { b: "Oui" } }. Values that
    // aren't strings are skipped.
    for (const [key, text] of Object.entries(data)) {
      if (typeof text === 'string') set(texts, key.split('.'), text);
    }
    updateI18n({ fr: texts });
  }
}
