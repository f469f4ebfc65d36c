import type { Page } from '@playwright/test';

import type { Operator } from '../operator/operator';
import { customerNamed } from '../operator/people/customers';
import { expect, test } from './fixtures';
import { cards, openInvoices } from './invoices';
import { link, text } from './locators';
import type { Phone } from './phone';
import { button, enter, signIn, signOut, typeCredentials } from './signIn';

const orders = 'api.valmorin.example/comptes-facturation';
const forms = 'api.valmorin.example/commandes-paiement';
const unanswered = "Nous n'avons pas reçu la confirmation de votre paiement";

const byId = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const payButton = (page: Page) => page.getByRole('button', { name: /^Payer \d/ });
const provider = (page: Page) => page.getByTestId('paymentPage').frameLocator('iframe');
const choose = (page: Page, name: string) => provider(page).getByRole('link', { name }).click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const back = (page: Page) => byId(page, 'Header.goBackIcon_myInvoiceDetails').click();
const outstanding = (page: Page) => byId(page, 'myInvoiceDetailMyInvoiceTotalOutstandingPrice');

const count = ({ journal }: Operator, what: string) =>
  journal.filter(({ operation, host, path }) => operation === what || (host + path).startsWith(what)).length;

const openCard = (page: Page, text: string) =>
  cards(page)
    .filter({ hasText: text })
    .first()
    .getByTestId(/invoiceActionsConsultPay/)
    .click();

async function openProvider(page: Page) {
  await payButton(page).click();
  await expect(provider(page).getByText(/^Montant/)).toBeVisible();
}

async function acceptPayment(page: Page, amount: string) {
  await expect(provider(page).getByText(/^Montant/)).toContainText(amount);
  await choose(page, 'Accepter');
  await byId(page, 'paymentGoBackToInvoices').click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

test('An unpaid invoice is paid by card, after a refusal and a cancellation, and is then paid everywhere', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await openInvoices(page, phone, 'claire');
  await expect(page.getByText(/reste(nt)? .*à régler/).first()).toBeAttached();
  await keepPicture('payment-list');
  await openCard(page, 'Impayée');
  await expect(outstanding(page)).toContainText(/24.*99/);
  await keepPicture('payment-detail');
  await back(page);
  await openCard(page, 'Impayée');
  await expect(payButton(page)).toContainText('24,99');
  expect([count(operator, 'GetInvoiceById'), count(operator, 'GetLetterings')]).toEqual([2, 2]);

  operator.switches.turn({ on: orders, do: 'slow', milliseconds: 500 });
  await payButton(page).evaluate((element: HTMLElement) => [element.click(), element.click()]);
  await expect(provider(page).getByText(/^Montant/)).toContainText('24,99');
  expect([count(operator, orders), count(operator, forms)]).toEqual([1, 1]);
  operator.switches.reset();
  await keepPicture('payment-provider');
  await choose(page, 'Refuser');
  await expect(text(page, 'Votre paiement a été refusé')).toBeVisible();
  await keepPicture('payment-refused');
  await button(page, 'Réessayer').click();
  await choose(page, 'Annuler');
  await expect(text(page, 'Votre paiement a été annulé')).toBeVisible();
  await keepPicture('payment-cancelled');
  await button(page, 'Revenir à ma facture').click();

  await tab(page, 'Paiements');
  await openProvider(page);
  const lists = count(operator, 'GetInvoices');
  await choose(page, 'Accepter');
  await expect(byId(page, 'paymentCloseBtn')).toBeInViewport({ ratio: 1 });
  await keepPicture('payment-accepted');
  await byId(page, 'paymentCloseBtn').click();
  await expect(byId(page, 'myInvoiceStatusTag')).toHaveText('Payée');
  await expect(payButton(page)).toBeHidden();
  await tab(page, 'Paiements');
  await expect(byId(page, 'historyItemInvoiceMoyenPaiement').first()).toContainText(/24,99.€ par carte/);
  await keepPicture('payment-history');
  await back(page);
  await expect(cards(page).first()).toBeVisible();
  await expect(text(page, /Impayée|À régulariser/)).toHaveCount(0);
  expect(count(operator, 'GetInvoices')).toBe(lists + 1);

  await button(page, 'Retour').click();
  await expect(text(page, "Besoin d'aide ?").first()).toBeVisible();
  await expect(text(page, /reste(nt)? .*à régler/)).toHaveCount(0);
});

test('Who steps back from the card form has done nothing', async ({ page, phone, operator }) => {
  await openInvoices(page, phone, 'claire');
  await openCard(page, 'Impayée');
  for (const attempt of [1, 2]) {
    await openProvider(page);
    await phone.pressBack();
    await expect(payButton(page)).toBeEnabled();
    await expect(text(page, unanswered)).toHaveCount(0);
    expect(count(operator, orders)).toBe(attempt);
  }
  await openProvider(page);
  await acceptPayment(page, '24,99');
  await expect(byId(page, 'myInvoiceStatusTag')).toHaveText('Payée');
});

async function seeUnansweredAfterSignIn(page: Page, phone: Phone) {
  await button(page, 'Plus tard').click();
  await expect(button(page, 'Accueil')).toBeVisible();
  await phone.play('openLink', 'zuvep://mes-factures');
  await openCard(page, 'Impayée');
  await expect(text(page, unanswered)).toBeVisible();
}

/** The card is charged, but nothing says so, and the operator takes its time to book it. */
async function sendForm(page: Page, operator: Operator) {
  operator.switches.turn({ on: 'pay.provider.example/paiement/', do: 'late', milliseconds: 60_000 });
  operator.switches.turn({ on: 'pay.provider.example/retour', do: 'silent' });
  await payButton(page).click();
  await provider(page).getByRole('link', { name: 'Accepter' }).click({ noWaitAfter: true });
  await expect.poll(() => count(operator, 'pay.provider.example/retour')).toBe(1);
}

test('Nobody pays twice without knowing, also when the application was ended meanwhile', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await openInvoices(page, phone, 'claire');
  await openCard(page, 'Impayée');
  await sendForm(page, operator);
  const kept = async () => JSON.stringify(await phone.kept('Invoice rootStore'));
  await expect.poll(kept).toContain('"owed":24.99');
  expect(await kept()).not.toMatch(/signature|transaction|Bearer/);

  // The bank's own application came to the front, and Android ended ours.
  await page.reload();
  await expect(button(page, 'Accueil')).toBeVisible();
  await phone.play('openLink', 'zuvep://mes-factures');
  await openCard(page, 'Impayée');
  await expect(text(page, unanswered)).toBeVisible();
  await keepPicture('payment-unanswered');
  const question = page.getByRole('dialog').filter({ hasText: 'Avez-vous déjà payé' });
  await payButton(page).click();
  await button(page, 'Attendre la confirmation').click();
  await expect(question).toBeHidden();
  await payButton(page).click();
  await expect(question.getByRole('button', { name: /^Payer/ })).toBeEnabled();
  await keepPicture('payment-again');
  await button(page, 'Attendre la confirmation').click();
  await back(page);

  // The total of the account may be paid as well, but not the other invoice.
  await byId(page, 'unpaidInvoiceNotificationLink').click();
  await expect(text(page, unanswered)).toBeVisible();
  await keepPicture('payment-unanswered-total');
  await back(page);
  await openCard(page, 'À régler');
  await expect(payButton(page)).toBeEnabled();
  await expect(text(page, unanswered)).toHaveCount(0);
  await back(page);

  await phone.play('openLink', 'zuvep://home');
  await signOut(page);
  // The sign-on may have signed her out, too: the payment is hers all the same.
  await signIn(page, 'claire');
  await seeUnansweredAfterSignIn(page, phone);
});

test.describe('Once the sign-on has ended the session', () => {
  test.use({ expectedErrors: [/status of 400/] });

  test('who has paid is still told so before they pay again', async ({ page, phone, operator }) => {
    await openInvoices(page, phone, 'claire');
    await openCard(page, 'Impayée');
    await sendForm(page, operator);
    await expect.poll(async () => JSON.stringify(await phone.kept('Invoice rootStore'))).toContain('24.99');
    operator.switches.turn({ on: 'sso.valmorin.example/token', do: 'refusing' });
    await page.reload();
    await expect(text(page, 'Identifiez-vous à nouveau')).toBeVisible();
    operator.switches.turn({ on: 'sso.valmorin.example/token', do: 'normal' });
    await button(page, 'Me connecter').click();
    await typeCredentials(page, 'claire');
    await seeUnansweredAfterSignIn(page, phone);
  });
});

test('Only the invoice that was paid is held back until its payment is booked, and its account', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await openInvoices(page, phone, 'claire');
  await openCard(page, 'Impayée');
  // Booked well before the third reading that follows a payment, some 8 s after it: the next one is far off.
  operator.switches.turn({ on: 'pay.provider.example', do: 'late', milliseconds: 6500 });
  await openProvider(page);
  // Its sums can't be read again at first: that is no sign of a payment.
  operator.switches.turn({ on: 'GetLetterings', do: 'refusing' });
  await acceptPayment(page, '24,99');
  await expect(text(page, 'Le reste à payer est indisponible')).toBeVisible();
  operator.switches.reset();
  await text(page, 'Réessayer')
    .click({ timeout: 2000 })
    .catch(() => {});
  await expect(text(page, 'Votre paiement est accepté')).toBeVisible();
  await expect(payButton(page)).toBeHidden();
  await keepPicture('payment-booking');
  await back(page);
  await expect(text(page, 'À régulariser')).toHaveCount(0);
  await openCard(page, 'À régler');
  await expect(payButton(page)).toBeEnabled();
  await expect(text(page, 'Votre paiement est accepté')).toHaveCount(0);
  await back(page);
  // That of last month.
  await expect(cards(page).filter({ hasText: '06 39 98 01 01' }).nth(1)).toContainText('Payée');
});

test('An account is settled from its notice, and its invoice no longer offers to be paid', async ({
  page,
  phone,
  keepPicture,
}) => {
  await openInvoices(page, phone, 'claire');
  await byId(page, 'unpaidInvoiceNotificationLink').click();
  await expect(payButton(page)).toContainText('24,99');
  await keepPicture('payment-unpaid');
  await expect(cards(page)).toContainText([/Reste à payer\s:\s24,99\s€/]);
  await openCard(page, 'Impayée');
  await expect(outstanding(page)).toContainText(/24.*99/);
  await back(page);
  await payButton(page).click();
  await acceptPayment(page, '24,99');
  await expect(cards(page).first()).toBeVisible();
  await expect(text(page, 'À régulariser')).toBeHidden();
  await cards(page)
    .filter({ hasText: '06 39 98 01 01' })
    .filter({ hasText: 'Payée' })
    .first()
    .getByText('Consulter le détail')
    .click();
  await expect(byId(page, 'myInvoiceDetailInvoiceOf')).toBeVisible();
  await expect(byId(page, 'myInvoiceStatusTag')).toHaveText('Payée');
  await expect(payButton(page)).toBeHidden();
});

test('A partly disputed debt asks for the undisputed part', async ({ page, phone, keepPicture }) => {
  await page.setViewportSize({ width: 320, height: 700 });
  await openInvoices(page, phone, 'sofia');
  await openCard(page, 'Impayée');
  await expect(payButton(page)).toContainText('99,90');
  await keepPicture('payment-disputed-detail');
  await back(page);
  await byId(page, 'disputeInvoiceNotificationLink').click();
  await expect(payButton(page)).toContainText('99,90');
  await expect(cards(page)).toContainText([/À payer\s:\s99,90\s€, hors 20,20\s€ contestés/]);
  await keepPicture('payment-disputed');
  await payButton(page).click();
  await acceptPayment(page, '99,90');
  await expect(cards(page).filter({ hasText: /20,20\s€ contestés/ })).toContainText('Consulter le détail');
  await openCard(page, 'Impayée');
  await expect(outstanding(page)).toContainText(/20.*20/);
  await expect(payButton(page)).toBeHidden();
});

test('A debt shows its invoices also when the list lacks them, and no card asks for what is contested', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  // Two years old, and partly contested: the operator tells of the whole account how much is.
  const { sums } = customerNamed(operator, 'claire').billing.accounts[0]!;
  const old = sums.find(({ id }) => id === '810010100024')!;
  Object.assign(old, { statutClient: 'IMPAYE', montantOuvert: 30, montantLitige: 12 });
  await openInvoices(page, phone, 'claire');
  await link(page, 'Filtrer').click();
  await page.getByRole('checkbox', { name: '01 99 00 01 04' }).click();
  await button(page, 'Afficher les factures').click();
  await expect(cards(page).filter({ hasText: '06 39 98 01 01' })).toHaveCount(0);
  await byId(page, 'disputeInvoiceNotificationLink').click();
  await expect(cards(page)).toHaveCount(2);
  await expect(payButton(page)).toContainText('42,99');
  await expect(text(page, /Reste à payer|À payer\s:/)).toHaveCount(0);
  await keepPicture('payment-debt-of-old-invoices');
  await cards(page).last().getByText('Voir et payer').click();
  await expect(payButton(page)).toContainText('18,00');
});

test('A rejected direct debit says why, warns before a card payment, and then lets the plan be changed', async ({
  page,
  phone,
  keepPicture,
}) => {
  await openInvoices(page, phone, 'yanis');
  for (let opening = 1; opening < 5; opening += 1) {
    await openCard(page, 'Impayée');
    await expect(outstanding(page)).toBeVisible();
    await expect(text(page, /Le saviez-vous/)).toBeHidden();
    await back(page);
  }
  await openCard(page, 'Impayée');
  await expect(text(page, /Le saviez-vous/)).toBeVisible();
  await keepPicture('payment-debit-detail');
  await tab(page, 'Paiements');
  await expect(byId(page, 'notifPrelevementRejeteDescription')).toHaveText('Provision insuffisante');
  await keepPicture('payment-debit-rejected');
  const [amount] = /\d+,\d\d/.exec(await payButton(page).innerText())!;
  await payButton(page).click();
  await expect(button(page, 'Ne pas payer maintenant')).toBeInViewport({ ratio: 1 });
  await keepPicture('payment-debit-warning');
  await byId(page, 'payByCreditCard').click();
  await acceptPayment(page, amount);
  await expect(byId(page, 'myInvoiceStatusTag')).toHaveText('Payée');
  await phone.play('openLink', 'zuvep://offres');
  await expect(button(page, 'Changer de forfait')).toBeEnabled();
});

test('Debts stand side by side, and the one in instalments leads to its schedule', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  // Or he would first be asked to choose a login.
  customerNamed(operator, 'thomas').hasPersonalLogin = true;
  await openInvoices(page, phone, 'thomas');
  await byId(page, 'disputeInvoiceNotificationLink').click();
  await expect(payButton(page)).toContainText('19,99');
  await expect(cards(page)).toHaveText([/01 99 00 10 02/]);
  await back(page);
  await keepPicture('payment-debts');
  await byId(page, 'moratoryInvoiceNotificationLink').click();
  await expect(cards(page)).toHaveCount(2);
  await keepPicture('payment-schedule');
  await button(page, 'Voir mon échéancier').click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: /Factures/i })).toBeVisible();
});

test('A debit to come is announced, and none for what a credit has paid; what is carried over is named', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  const { accounts } = customerNamed(operator, 'hugo').billing;
  accounts[0]!.bills[0]!.soldeApresFacture += 20;
  await openInvoices(page, phone, 'hugo');
  await openCard(page, 'Prélèvement en cours');
  await expect(page.getByText(/^Solde des factures précédentes/)).toBeVisible();
  await expect(page.getByText(/^20,00\s€$/)).toBeVisible();
  await keepPicture('payment-earlier-balance');
  await text(page, 'Comprendre ma facture').scrollIntoViewIfNeeded();
  await keepPicture('payment-cards');
  await tab(page, 'Paiements');
  await expect(byId(page, 'nextPAInvoiceSubTitle')).toContainText(/Prévu le \d/);
  await keepPicture('payment-next-debit');
  await back(page);
  await cards(page).nth(1).getByText('Consulter le détail').click();
  await expect(text(page, 'Déjà à votre crédit')).toBeVisible();
  await expect(byId(page, 'myInvoiceDetailMyInvoicePrice')).toContainText('0€00');
  await keepPicture('payment-credit');
  await tab(page, 'Paiements');
  await expect(byId(page, 'aucunPaiement')).toBeVisible();
});

test('A renewal keeps the place in the open list', async ({ page, phone, operator }) => {
  await page.clock.install();
  await openInvoices(page, phone, 'hugo');
  const list = page.getByTestId('myInvoicesScreen');
  await list.evaluate((element) => (element.scrollTop = 600));
  operator.journal = [];
  operator.switches.turn({ on: 'GetInvoices', do: 'slow', milliseconds: 500 });
  await page.clock.fastForward('16:00');
  await expect
    .poll(() => operator.journal.some(({ operation, status }) => operation === 'GetInvoices' && status))
    .toBe(true);
  expect(await list.evaluate((element) => element.scrollTop)).toBe(600);
});

test('An instalment of a phone stands with its line, and the services of others are explained', async ({
  page,
  phone,
  keepPicture,
}) => {
  await openInvoices(page, phone, 'claire');
  await cards(page).filter({ hasText: '06 39 98 01 01' }).nth(2).getByText('Consulter le détail').click();
  await expect(byId(page, 'easyToPayPrice')).toContainText('25,00');
  await keepPicture('payment-instalment');
  await back(page);
  // The list draws more cards when it is scrolled.
  await cards(page).last().scrollIntoViewIfNeeded();
  await cards(page).filter({ hasText: '06 39 98 01 01' }).nth(5).getByText('Consulter le détail').click();
  await button(page, 'En savoir plus sur ces services').click();
  await expect(button(page, "J'ai compris")).toBeInViewport({ ratio: 1 });
  await keepPicture('payment-other-services');
});

test.describe('While the operator fails', () => {
  test.use({ expectedErrors: [/status of 500/] });

  test('an invoice says so, never shows as owing nothing, and heals', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    await openInvoices(page, phone, 'claire');
    operator.switches.turn({ on: 'GetInvoiceById', do: 'refusing' });
    await openCard(page, 'Impayée');
    await expect(text(page, 'Ces informations sont indisponibles')).toBeVisible();
    await keepPicture('payment-detail-failed');
    operator.switches.reset();
    operator.switches.turn({ on: 'GetLetterings', do: 'refusing' });
    await text(page, 'Réessayer').click();
    await expect(text(page, 'Le reste à payer est indisponible')).toBeVisible();
    await expect(outstanding(page).or(payButton(page))).toHaveCount(0);
    await keepPicture('payment-letterings-failed');
    await tab(page, 'Paiements');
    await expect(text(page, 'Vos paiements sont indisponibles')).toBeVisible();
    await back(page);
    operator.switches.reset();
    await openCard(page, 'Impayée');
    await expect(payButton(page)).toContainText('24,99');
  });

  test('no request of a payment is repeated, and nothing is paid', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    await openInvoices(page, phone, 'claire');
    await openCard(page, 'Impayée');
    const faults = [
      { on: orders, do: 'failing', says: 'Le paiement est indisponible' },
      { on: forms, do: 'failing', says: 'Le paiement est indisponible' },
      { on: forms, do: 'refusing', says: 'Le paiement est indisponible' },
      { on: 'pay.provider.example', do: 'failing', says: 'La page de paiement ne répond pas' },
    ] as const;
    for (const [index, fault] of faults.entries()) {
      operator.switches.turn(fault);
      await payButton(page).click();
      await expect(text(page, fault.says)).toBeVisible();
      expect(count(operator, orders)).toBe(index + 1);
      operator.switches.reset();
      await button(page, 'Revenir à ma facture').click();
    }

    await payButton(page).click();
    await choose(page, 'Refuser');
    operator.switches.turn({ on: forms, do: 'failing' });
    await button(page, 'Réessayer').click();
    await expect(text(page, 'Le paiement est indisponible')).toBeVisible();
    await keepPicture('payment-unavailable');
    await back(page);
    await expect(payButton(page)).toContainText('24,99');
  });

  test('the list loads by itself after the sign-in could not', async ({ page, phone, operator }) => {
    operator.switches.turn({ on: 'Global', do: 'failing' });
    await openInvoices(page, phone, 'hugo');
    await openCard(page, 'Prélèvement en cours');
    await expect(outstanding(page)).toBeVisible();
  });

  test('the list and the home screen heal when the application returns to the foreground', async ({
    page,
    phone,
    operator,
  }) => {
    operator.switches.turn({ on: 'GetInvoices', do: 'refusing' });
    await enter(page, 'hugo', 'Plus tard');
    await phone.play('openLink', 'zuvep://mes-factures');
    await expect(text(page, 'Vos informations sont indisponibles')).toBeVisible();
    operator.switches.reset();
    await phone.play('toBackground');
    await phone.play('toForeground');
    await expect(cards(page).first()).toBeVisible();
    await button(page, 'Retour').click();
    await expect(text(page, /Dernière facture/)).toBeVisible();
  });

  test('the home screen does not say that there is no invoice', async ({ page, operator, keepPicture }) => {
    operator.switches.turn({ on: 'GetInvoices', do: 'failing' });
    await enter(page, 'hugo', 'Plus tard');
    await expect(text(page, 'Facture indisponible')).toBeVisible({ timeout: 20_000 });
    await keepPicture('payment-home-failed');
  });
});

test('Leaving in the middle opens no form, and misses no payment', async ({ page, phone, operator }) => {
  await openInvoices(page, phone, 'claire');
  await openCard(page, 'Impayée');
  operator.switches.turn({ on: orders, do: 'slow', milliseconds: 700 });
  await payButton(page).click();
  await back(page);
  await expect.poll(() => count(operator, forms)).toBe(1);
  await openCard(page, 'Impayée');
  await expect(payButton(page)).toBeVisible();
  expect(count(operator, 'pay.provider.example')).toBe(0);

  // The card is charged, and the page that says so never arrives.
  operator.switches.turn({ on: 'pay.provider.example/retour', do: 'silent' });
  await payButton(page).click();
  await provider(page).getByRole('link', { name: 'Accepter' }).click({ noWaitAfter: true });
  await expect.poll(() => count(operator, 'pay.provider.example/retour')).toBe(1);
  await back(page);
  await expect(byId(page, 'myInvoiceStatusTag')).toHaveText('Payée');
  await expect(payButton(page)).toBeHidden();
});

test.describe('A debt that changes elsewhere', () => {
  test.use({ expectedErrors: [/status of (409|500)/] });

  test('shows in an open invoice once the session is renewed', async ({ page, phone, operator }) => {
    await page.clock.install();
    await openInvoices(page, phone, 'claire');
    await openCard(page, 'Impayée');
    await expect(payButton(page)).toBeVisible();
    // A renewal after which it can't be read takes nothing away.
    operator.switches.turn({ on: 'GetInvoiceById', do: 'refusing' });
    await page.clock.fastForward('15:01');
    await expect.poll(() => count(operator, 'GetInvoiceById')).toBe(2);
    await page.waitForTimeout(500);
    await expect(payButton(page)).toBeEnabled();

    operator.switches.reset();
    const [account] = customerNamed(operator, 'claire').billing.accounts;
    for (const sum of account!.sums) Object.assign(sum, { statutClient: 'PAYE', montantOuvert: 0 });
    // What the person's own data lacks is no matter of the invoice.
    operator.switches.turn({ on: 'Global', do: 'failing' });
    await page.clock.fastForward('15:01');
    await expect(payButton(page)).toBeHidden();
    await expect(text(page, 'Payée')).toBeVisible();
  });

  /** Claire's unpaid bill of last month. */
  const debtOf = (operator: Operator) => customerNamed(operator, 'claire').billing.accounts[0]!.sums[1]!;
  const settle = (operator: Operator) =>
    Object.assign(debtOf(operator), { statutClient: 'PAYE', montantOuvert: 0 });

  test('is read again at each visit, and never paid twice', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    await openInvoices(page, phone, 'claire');
    await openCard(page, 'Impayée');
    await expect(payButton(page)).toContainText('24,99');
    await back(page);
    debtOf(operator).montantOuvert = 20.5;
    await openCard(page, 'Impayée');
    await expect(payButton(page)).toContainText('20,50');

    settle(operator);
    await payButton(page).click();
    await expect(text(page, 'Le montant à régler a changé')).toBeVisible();
    await keepPicture('payment-changed');
    await button(page, 'Revenir à ma facture').click();
    await expect(byId(page, 'myInvoiceStatusTag')).toHaveText('Payée');
    await expect(payButton(page)).toBeHidden();
    await back(page);
    await expect(text(page, /Impayée|À régulariser/)).toHaveCount(0);
  });

  test('is not asked for again with a card that was refused', async ({ page, phone, operator }) => {
    await openInvoices(page, phone, 'claire');
    await byId(page, 'unpaidInvoiceNotificationLink').click();
    await openProvider(page);
    settle(operator);
    await choose(page, 'Accepter');
    await expect(text(page, 'Le montant à régler a changé')).toBeVisible();
    await expect(button(page, 'Réessayer')).toBeHidden();
    await button(page, 'Revenir à mes factures').click();
    await expect(text(page, "Vous n'avez plus rien à régler sur ce compte.")).toBeVisible();
  });

  test('is not said to be unpaid while nobody can read it after a payment', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    await openInvoices(page, phone, 'claire');
    await openCard(page, 'Impayée');
    await openProvider(page);
    for (const on of ['GetInvoices', 'GetInvoiceById']) operator.switches.turn({ on, do: 'failing' });
    await choose(page, 'Accepter');
    await byId(page, 'paymentCloseBtn').click();
    await expect(text(page, 'Le reste à payer est indisponible')).toBeVisible();
    await expect(payButton(page).or(outstanding(page)).or(byId(page, 'myInvoiceStatusTag'))).toHaveCount(0);
    await keepPicture('payment-unread-detail');
    await back(page);
    await expect(text(page, 'Réessayer')).toBeVisible();
    await expect(text(page, /Impayée|À régulariser/)).toHaveCount(0);
    await keepPicture('payment-unread-list');
    operator.switches.reset();
    // The application reads on after a payment, and may be quicker than the press.
    await text(page, 'Réessayer')
      .click({ timeout: 2000 })
      .catch(() => {});
    await expect(text(page, 'Réessayer')).toBeHidden();
    await openCard(page, 'Payée');
    await expect(byId(page, 'myInvoiceStatusTag')).toHaveText('Payée');
  });
});
