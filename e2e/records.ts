import type { BrowserContext, Page } from '@playwright/test';

/** Has the phone hold these stores' records before the application first starts. */
export const keepFromStart = (pages: BrowserContext | Page, records: Record<string, object>) =>
  pages.addInitScript((given) => {
    // Empty pages have no storage, nor has the viewer in which a whole browser opens documents.
    const storage = location.protocol === 'http:' ? (localStorage as Storage | null) : null;
    if (!storage) return;
    for (const [key, record] of Object.entries(given)) storage[key] ??= JSON.stringify(record);
  }, records);
