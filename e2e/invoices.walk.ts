import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { cards, openInvoices } from './invoices';
import type { Phone } from './phone';
import { button, enter, enterByToken, firstScreen, signIn, signOut } from './signIn';

const later = 'Plus tard';
const year = new Date().getFullYear();
const thisMonth = new RegExp(new Date().toLocaleDateString('fr-FR', { month: 'long', year: 'numeric' }), 'i');

const more = (page: Page) => button(page, 'Voir plus de factures');
const opened = async (phone: Phone) =>
  (await phone.calls('files')).flatMap(({ call, details }) => (call === 'openPdf' ? details : []));

/** Counts the cards from the top down, screen by screen: the list draws only those that come near. */
async function scrollThrough(page: Page, count: number) {
  const list = page.getByTestId('myInvoicesScreen');
  const passed = new Set<string>();
  const lookAndGoOn = async () => {
    for (const text of await cards(page).allTextContents()) passed.add(text);
    await list.evaluate((element) => (element.scrollTop += element.clientHeight));
    return passed.size;
  };
  await list.evaluate((element) => (element.scrollTop = 0));
  await expect.poll(lookAndGoOn, { intervals: [200] }).toBe(count);
  await list.evaluate((element) => (element.scrollTop = element.scrollHeight));
}

async function filterBy(page: Page, ...choices: string[]) {
  await page.getByRole('link', { name: 'Filtrer' }).click();
  await button(page, 'Tout effacer').click();
  for (const name of choices) await page.getByRole('checkbox', { name }).click();
  await button(page, 'Afficher les factures').click();
  await expect(page.getByRole('dialog')).toBeHidden();
}

test('The cockpit leads from the last invoice to all of them, the newest first and more on demand', async ({
  page,
  operator,
  keepPicture,
}) => {
  await enter(page, 'claire', later);
  await button(page, 'Lignes').click();
  await expect(button(page, 'Dernière facture')).toContainText(/68.*44/);
  await keepPicture('invoices-cockpit');
  await button(page, 'Dernière facture').click();
  await expect(cards(page).first()).toContainText(thisMonth);
  await expect(cards(page).first()).toContainText('À régler avant le');
  await expect(cards(page).nth(1)).toContainText('Prélèvement en cours');
  await keepPicture('invoices-list');
  await page.getByText('Nova 12, 256 Go').scrollIntoViewIfNeeded();
  await keepPicture('invoices-kinds');

  await scrollThrough(page, 20);
  operator.switches.turn({ on: 'GetInvoices', do: 'slow', milliseconds: 1000 });
  await more(page).click();
  await expect(more(page)).toBeHidden();
  await expect(cards(page).last()).toBeVisible();
  await scrollThrough(page, 40);
  await expect(more(page)).toBeVisible();
  await keepPicture('invoices-more');
});

/** React asks by such a message for its next turn. A busy phone hands it a response first. */
const holdTurns = () => {
  const { postMessage } = MessagePort.prototype;
  MessagePort.prototype.postMessage = function (...given: unknown[]) {
    const { pause } = window as { pause?: number };
    const post = () => postMessage.apply(this, given as [unknown]);
    if (pause) setTimeout(post, pause);
    else post();
  };
};

test('Invoices that come while their screen is being opened are shown', async ({ page, phone, operator }) => {
  await enterByToken(page, operator, 'claire');
  await page.addInitScript(holdTurns);
  for (const milliseconds of [125, 150, 175]) {
    operator.switches.turn({ on: 'GetInvoices', do: 'slow', milliseconds });
    await page.reload();
    await expect(firstScreen(page)).toBeVisible();
    await page.evaluate(() => void ((window as { pause?: number }).pause = 100));
    await phone.play('openLink', 'zuvep://mes-factures');
    await expect(cards(page).first()).toBeVisible();
    await expect(page.getByText('Vos informations sont indisponibles')).toBeHidden();
  }
});

test('Filters narrow the list by year, line and kind, and end with the visit', async ({
  page,
  phone,
  operator,
  keepPicture,
}) => {
  await openInvoices(page, phone, 'claire');
  await filterBy(page, String(year - 1));
  await expect(cards(page).first()).toContainText(`Décembre ${year - 1}`);

  await filterBy(page, 'Mensuelle', '01 99 00 01 04');
  await expect(cards(page).first()).toContainText('01 99 00 01 04');
  await expect(cards(page).filter({ hasText: '06 39 98 01 01' })).toHaveCount(0);

  await filterBy(page, 'Achat');
  await expect(cards(page)).toHaveText([/Avoir/, /Nova 12/]);

  // Closing applies too.
  await page.getByRole('link', { name: 'Filtrer' }).click();
  await page.getByRole('checkbox', { name: String(year - 2) }).click();
  await keepPicture('invoices-filter');
  operator.switches.turn({ on: 'GetInvoices', do: 'slow', milliseconds: 2000 });
  await button(page, 'Fermer').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await keepPicture('invoices-loading');
  await expect(page.getByText('Aucune facture ne correspond à vos filtres')).toBeVisible();
  await keepPicture('invoices-filtered-out');

  const requests = () => operator.journal.filter(({ operation }) => operation === 'GetInvoices').length;
  const before = requests();
  await button(page, 'Retour').click();
  await expect.poll(requests).toBe(before + 1);
  await phone.play('openLink', 'zuvep://mes-factures-tab');
  await expect(cards(page).first()).toContainText(thisMonth);
});

test('Somebody who may see no invoice is told so', async ({ page, phone, keepPicture }) => {
  await openInvoices(page, phone, 'ines');
  await expect(page.getByText('Les factures sont réservées au titulaire')).toBeVisible();
  await expect(page.getByText('Activer les notifications')).toBeHidden();
  await expect(page.getByRole('link', { name: 'Filtrer' })).toBeHidden();
  await keepPicture('invoices-none');
});

test.describe('While the operator fails', () => {
  test.use({ expectedErrors: [/status of 500/] });

  test('a document that opened before says that it does not', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    await openInvoices(page, phone, 'claire');
    await cards(page).first().getByTestId('download').click();
    // The dialog stands inside a card that can be pressed.
    await page.getByText('Quel document voulez-vous télécharger').click();
    await page.getByRole('radio', { name: 'Facture certifiée' }).click();
    await keepPicture('invoices-documents');
    await page.getByTestId('btnDownload').click();
    await expect
      .poll(() => opened(phone))
      .toEqual([expect.stringMatching(/_Facture_\d{8}_810010100000\.pdf$/)]);

    operator.switches.turn({ on: 'api.valmorin.example/telechargements', do: 'failing' });
    await cards(page).nth(1).getByTestId('download').click();
    await expect(page.getByText("Votre facture n'a pas pu être ouverte")).toBeVisible();
    await keepPicture('invoices-download-error');
    await button(page, 'Réessayer').click();
    await expect(cards(page).nth(1)).toBeVisible();
    expect(await opened(phone)).toHaveLength(1);
  });

  test('the next person finds nothing of the last one, and their own invoices once it answers', async ({
    page,
    phone,
    operator,
    keepPicture,
  }) => {
    await openInvoices(page, phone, 'claire');
    await filterBy(page, '06 39 98 01 01');
    const { authorization } = operator.journal.find(({ operation }) => operation === 'GetInvoices')!.headers;
    await button(page, 'Retour').click();
    await signOut(page);
    await expect(page.getByText('Bienvenue dans votre espace client')).toBeVisible();

    operator.journal = [];
    operator.switches.turn({ on: 'GetInvoices', do: 'refusing' });
    await signIn(page, 'hugo');
    await button(page, later).click();
    await button(page, 'Lignes').click();
    await expect(page.getByText('Mon forfait')).toBeVisible();
    await expect
      .poll(() => operator.journal.some(({ operation, status }) => operation === 'GetInvoices' && status))
      .toBe(true);
    await phone.play('openLink', 'zuvep://mes-factures');
    await expect(page.getByText('Vos informations sont indisponibles')).toBeVisible();
    await keepPicture('invoices-error');
    await expect(page.locator('body')).not.toContainText(
      /Claire|06 39 98 01|Dernière facture|pas encore de facture/,
    );

    operator.switches.turn({ on: 'GetInvoices', do: 'normal' });
    await button(page, 'Réessayer').click();
    await expect(cards(page).first()).toContainText('06 39 98 02 01');
    await page.getByRole('link', { name: 'Filtrer' }).click();
    await expect(page.getByRole('group', { name: 'Lignes' }).getByRole('checkbox')).toHaveText([
      '06 39 98 02 01',
    ]);
    const requests = JSON.stringify(operator.journal);
    for (const hers of ['810010', '0639980101', authorization!]) expect(requests).not.toContain(hers);
  });
});
