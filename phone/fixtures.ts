import { test as base, expect } from '@playwright/test';

import { endedOnboarding } from '../e2e/firstLaunch';
import { takenRecords } from '../operator/backends/eventLog';
import { Operator } from '../operator/operator';
import { Phone } from './Phone';

/** How the engine words a slip in the code. The application may have caught it, and only traced it. */
const slip = /is not (a function|a constructor|defined|iterable)|Cannot (read|set) propert/;

/** Each walk has a new phone and a new operator. */
export const test = base.extend<{ operator: Operator; phone: Phone }>({
  operator: ({}, use) => use(new Operator()),
  phone: async ({ operator }, use) => {
    const phone = new Phone(operator);
    for (const [key, record] of Object.entries(endedOnboarding))
      phone.modules.storage.records.set(key, JSON.stringify(record));
    await use(phone);
    // Leaving sends the traces that still wait.
    await phone.quit();
    const traces = [...operator.remember(takenRecords).values()].map((record) => JSON.stringify(record));
    expect(traces.filter((trace) => slip.test(trace))).toEqual([]);
  },
});

export { expect };
