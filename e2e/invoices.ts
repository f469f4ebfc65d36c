import type { Page } from '@playwright/test';

import { expect } from './fixtures';
import type { Phone } from './phone';
import { enter } from './signIn';

/** Those on view: the screens below the open one keep theirs, hidden. */
export const cards = (page: Page) => page.getByTestId('invoiceCard').filter({ visible: true });

/** Signs in, and opens the list of the invoices by its link. */
export async function openInvoices(page: Page, phone: Phone, who: string) {
  await enter(page, who, 'Plus tard');
  await phone.play('openLink', 'zuvep://mes-factures');
  await expect(page.getByTestId('myInvoicesScreen')).toBeVisible();
}
