import type { Page } from '@playwright/test';

import type { Operator } from '../operator/operator';
import { customerNamed } from '../operator/people/customers';
import { tokensOf } from '../operator/signOn/Tokens';
import { expect, test } from './fixtures';
import { bottomTab, heading } from './locators';
import { button, enter } from './signIn';

const later = 'Plus tard';
const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true }).first();
const retryLink = (page: Page) => page.getByRole('link', { name: 'Réessayer' }).first();
const fault = (page: Page) => text(page, 'Un problème est survenu');
const unavailable = (page: Page) => text(page, 'Ces informations sont indisponibles');

/** Has the first item, or all, of the lists at these paths fail in the gateway's answers, which say so. */
async function failItems(page: Page, paths: RegExp, which: 'first' | 'all') {
  const spoilAnswer = (answer: { data?: unknown; errors?: object[] }) => {
    const errors = [...(answer.errors ?? [])];
    const spoil = (value: unknown, path: (string | number)[]): unknown => {
      if (Array.isArray(value)) {
        const isWanted = paths.test(path.filter((step) => typeof step === 'string').join('.'));
        return value.map((item, index) => {
          const itemPath = [...path, index];
          if (!isWanted || (which === 'first' && index > 0)) return spoil(item, itemPath);
          errors.push({ message: 'Service indisponible', path: itemPath });
          return null;
        });
      }
      if (typeof value !== 'object' || value === null) return value;
      return Object.fromEntries(
        Object.entries(value).map(([name, field]) => [name, spoil(field, [...path, name])]),
      );
    };
    const data = spoil(answer.data, []);
    return { ...answer, data, ...(errors.length > 0 && { errors }) };
  };
  await page.route(/\/graphql(\?|$)/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: spoilAnswer((await response.json()) as object) });
  });
}

const mend = (page: Page) => page.unrouteAll({ behavior: 'wait' });

test.afterEach(({ page }) => page.unrouteAll({ behavior: 'ignoreErrors' }));

test.describe('Items of a list that failed', () => {
  test('The other invoices show, with the notice', async ({ page, phone, keepPicture }) => {
    await failItems(page, /comptesFacturation\.factures$/, 'first');
    await enter(page, 'hugo', later);
    await expect(text(page, 'Certaines informations manquent')).toBeVisible();
    await phone.play('openLink', 'zuvep://mes-factures');
    await expect(page.getByTestId('invoiceCard').first()).toBeVisible();
    await expect(unavailable(page)).toBeVisible();
    await keepPicture('faults-invoices');
    await mend(page);
    await retryLink(page).click();
    await expect(page.getByTestId('invoiceCard').first()).toBeVisible();
    await expect(unavailable(page)).toBeHidden();
  });

  test('Invoices that all failed are a failure', async ({ page, phone, keepPicture }) => {
    await failItems(page, /comptesFacturation\.factures$/, 'all');
    await enter(page, 'hugo', later);
    await phone.play('openLink', 'zuvep://mes-factures');
    await expect(button(page, 'Réessayer')).toBeVisible();
    await keepPicture('faults-no-invoices');
  });

  for (const which of ['first', 'all'] as const) {
    test(`The home says that lines are missing: ${which}`, async ({ page, keepPicture }) => {
      await failItems(page, /consulterPersonne\.contratsSignes\.items$/, which);
      await enter(page, 'claire', later);
      const notice = text(page, "Certaines lignes n'ont pas pu être chargées");
      await expect(notice).toBeVisible();
      await keepPicture(`faults-lines-${which}`);
      await mend(page);
      await retryLink(page).click();
      await expect(notice).toBeHidden();
      await expect(text(page, '06 39 98 01 01')).toBeVisible();
    });

    test(`The options say that some are missing: ${which}`, async ({ page, phone, keepPicture }) => {
      await failItems(page, /\.options\.items$|offresAdditionnelles\.offresAdditionnelles$/, which);
      await enter(page, 'claire', later);
      await bottomTab(page, 'Ligne').click();
      // The home, which is on view until then, has a retry of its own.
      await heading(page, 'Réglages').waitFor();
      await retryLink(page).scrollIntoViewIfNeeded();
      await keepPicture(`faults-cockpit-${which}`);
      await phone.play('openLink', 'zuvep://options/81001001');
      await expect(text(page, 'Options de cette ligne')).toBeVisible();
      await expect(unavailable(page)).toBeVisible();
      if (which === 'first') await expect(text(page, 'Souscription en cours')).toBeVisible();
      await keepPicture(`faults-options-${which}`);
      await mend(page);
      await retryLink(page).click();
      await expect(unavailable(page)).toBeHidden();
    });
  }
});

test('Lost suggestions and benefits are said to be missing', async ({ page, phone, keepPicture }) => {
  await failItems(
    page,
    /catalogue_consulterProduit\.produits$|\.offresAdditionnelles\.offresAdditionnelles$/,
    'first',
  );
  await enter(page, 'claire', later);
  await phone.play('openLink', 'zuvep://offres/81001001');
  const benefits = text(page, "Certains avantages n'ont pas pu être chargés");
  await expect(benefits).toBeVisible();
  await keepPicture('faults-benefits');
  await phone.play('openLink', 'zuvep://options/81001001');
  const suggestions = text(page, "Certaines suggestions n'ont pas pu être chargées");
  await expect(suggestions).toBeVisible();
  await keepPicture('faults-suggestions');
  await mend(page);
  await retryLink(page).click();
  await expect(suggestions).toBeHidden();
  await phone.pressBack();
  await expect(text(page, 'Mes avantages')).toBeVisible();
  await expect(benefits).toBeHidden();
});

test.describe('A session that could not be loaded or renewed', () => {
  test.use({ expectedErrors: [/Failed to load resource/] });
  const lostLines = (page: Page) => text(page, "Certaines lignes n'ont pas pu être chargées");
  const countOf = ({ journal }: Operator, name: string) =>
    journal.filter(({ operation }) => operation === name).length;

  test('Contracts that are null are a failure, on the home and in the cockpit', async ({
    page,
    keepPicture,
  }) => {
    await page.route(/\/graphql(\?|$)/, async (route) => {
      const response = await route.fetch();
      const json = (await response.json()) as { data?: { consulterPersonne?: object } };
      Object.assign(json.data?.consulterPersonne ?? {}, { contratsSignes: null, contratsUtilises: null });
      await route.fulfill({ response, json });
    });
    await enter(page, 'hugo', later);
    await expect(lostLines(page)).toBeVisible();
    await button(page, 'Lignes').click();
    await expect(page.getByRole('heading', { name: 'Mes lignes', level: 2 })).toBeVisible();
    await expect(lostLines(page)).toBeVisible();
    await keepPicture('faults-no-contracts');
    await mend(page);
    await retryLink(page).click();
    await expect(text(page, 'Dernière facture')).toBeVisible();
  });

  test('What is pressed before the renewal is done waits for it', async ({ page, phone, operator }) => {
    await page.clock.install();
    await enter(page, 'claire', later);
    await phone.play('openLink', 'zuvep://mes-factures');
    await expect(page.getByTestId('download').nth(1)).toBeVisible();
    await phone.play('toBackground');
    tokensOf(operator).endAccess();
    await page.clock.fastForward('01:01:00');
    operator.switches.turn({ on: 'sso.valmorin.example/token', do: 'slow', milliseconds: 1500 });
    operator.journal = [];
    await phone.play('toForeground');
    await page.getByTestId('download').nth(1).click();
    await page.getByText('Consulter le détail').first().click();
    await expect(page.getByTestId('myInvoiceDetailMyInvoicePrice')).toBeVisible();
    await expect
      .poll(() => operator.journal.some(({ status, path }) => status === 200 && /telechargements/.test(path)))
      .toBe(true);
    expect(operator.journal.filter(({ status }) => status === 401).length).toBeGreaterThan(1);
  });

  test('Links are followed while a renewal is owed, which is made up for with the network', async ({
    page,
    phone,
    operator,
  }) => {
    await page.clock.install();
    await enter(page, 'claire', later);
    await phone.play('openLink', 'zuvep://mes-lignes/81001001');
    await expect(text(page, 'Options (3)')).toBeVisible();
    await phone.play('openLink', 'zuvep://mes-lignes/81001004');
    await expect(text(page, 'Options (4)')).toBeVisible();
    await phone.play('network', { type: 'none' });
    await page.clock.fastForward('15:01');
    await phone.play('openLink', 'zuvep://mes-lignes/81001001');
    await expect(page.getByRole('radio', { name: '06 39 98 01 01' })).toBeChecked();
    await expect(text(page, 'Options (3)')).toBeVisible();

    const contract = customerNamed(operator, 'claire').person.contratsSignes?.items?.[0];
    const offers = contract?.offresAdditionnelles?.offresAdditionnelles;
    offers?.push({
      idOffre: '99001',
      libelleCommercial: 'Appels du soir',
      statut: 'ACTIVE',
      typeOffre: 'OPTION',
    });
    await phone.play('network', { type: 'wifi' });
    await expect.poll(() => countOf(operator, 'Global')).toBe(2);
    await expect(text(page, 'Options (4)')).toBeVisible();
  });

  test('A renewal that found the gateway down is made up for in the foreground', async ({
    page,
    phone,
    operator,
  }) => {
    await page.clock.install();
    await enter(page, 'hugo', later);
    await expect(text(page, /Dernière facture\s:/)).toBeVisible();
    // The start is over: its end would pass for that of the renewal.
    await expect.poll(() => operator.asked('ConsulterSim').some(({ status }) => status === 200)).toBe(true);
    await page.waitForTimeout(500);
    const gateway = operator.journal.find(({ operation }) => operation === 'Global');
    operator.switches.turn({ on: `${gateway?.host}${gateway?.path}`, do: 'failing' });
    await page.clock.fastForward('15:01');
    await expect
      .poll(() => operator.journal.filter(({ status }) => status === 500).length)
      .toBeGreaterThan(1);
    await phone.play('openLink', 'zuvep://infos-perso');
    await expect(button(page, 'Compte')).toHaveAttribute('aria-current', 'page');
    operator.switches.reset();
    await phone.play('toBackground');
    await phone.play('toForeground');
    await expect.poll(() => countOf(operator, 'Global')).toBe(2);
  });

  test('A renewal that the sign-on fails leaves the customer where they are, and is tried again', async ({
    page,
    operator,
    keepPicture,
  }) => {
    await page.clock.install();
    await enter(page, 'hugo', later);
    await button(page, 'Compte').click();
    operator.switches.turn({ on: 'sso.valmorin.example/token', do: 'failing' });
    const renewals = () => operator.journal.filter(({ path }) => path === '/token').length;
    await page.clock.fastForward('15:01');
    await expect.poll(renewals).toBe(2);
    await page.clock.runFor(1000);
    await expect.poll(renewals).toBe(3);
    await expect(button(page, 'Me déconnecter')).toBeVisible();
    operator.switches.reset();
    await page.clock.fastForward('01:01');
    await expect.poll(() => countOf(operator, 'Global')).toBe(2);
    await expect(button(page, 'Me déconnecter')).toBeVisible();

    operator.switches.turn({ on: 'sso.valmorin.example/token', do: 'failing' });
    await page.reload();
    await expect(page.getByRole('heading', { name: 'Vos informations sont indisponibles' })).toBeVisible();
    await keepPicture('faults-sign-on');
    operator.switches.reset();
    await button(page, 'Réessayer').click();
    await expect(button(page, 'Accueil')).toBeVisible();
  });

  test('The home’s incident alert has a retry', async ({ page, operator, keepPicture }) => {
    operator.switches.turn({ on: 'GetInvoices', do: 'failing' });
    await enter(page, 'hugo', later);
    await expect(text(page, 'Certaines informations manquent')).toBeVisible();
    await keepPicture('faults-incident');
    operator.switches.reset();
    await retryLink(page).click();
    await expect(text(page, /Dernière facture\s:/)).toBeVisible();
    await expect(text(page, 'Certaines informations manquent')).toBeHidden();
  });

  test('Notices that failed are loaded at the next visit', async ({ page, phone, operator }) => {
    operator.switches.turn({ on: 'Notifications', do: 'refusing' });
    await enter(page, 'claire', later);
    await button(page, 'Compte').click();
    await phone.play('openLink', 'zuvep://journal-activite');
    await expect.poll(() => countOf(operator, 'Notifications')).toBe(2);
    await expect(unavailable(page)).toBeVisible();
    await phone.pressBack();
    await expect(unavailable(page)).toBeHidden();
    operator.switches.reset();
    await phone.play('openLink', 'zuvep://journal-activite');
    await expect(text(page, 'Tout afficher')).toBeVisible();
    await expect(unavailable(page)).toBeHidden();
  });
});

test.describe('Crashes', () => {
  test.use({ expectedErrors: [/Failed to load resource|Loading module|TypeError/] });

  test('A screen whose code does not come leaves the tabs, a way back and a retry', async ({
    page,
    keepPicture,
  }) => {
    await enter(page, 'claire', later);
    await page.route(/MyLinesNewScreen.*\.js/, (route) => route.abort());
    const openTab = () => bottomTab(page, 'Ligne').click();
    await openTab();
    await expect(fault(page)).toBeVisible();
    await keepPicture('faults-screen');
    await button(page, 'Retour').click();
    await expect(fault(page)).toBeHidden();
    await openTab();
    await expect(fault(page)).toBeVisible();
    await mend(page);
    await button(page, 'Réessayer').click();
    await expect(page.getByRole('radio').first()).toBeVisible();
  });

  test('A start that crashes on a kept answer loads it again, still signed in', async ({ page, phone }) => {
    await enter(page, 'claire');
    await expect.poll(async () => JSON.stringify(await phone.kept('homeStorePersistv2'))).toContain('amount');
    await page.addInitScript(() => {
      if (location.protocol !== 'http:') return;
      const record = JSON.parse(localStorage.getItem('homeStorePersistv2') ?? '{}') as object;
      const spoiled = { ...record, lastInvoices: { 'mars 2024': [null] } };
      localStorage.setItem('homeStorePersistv2', JSON.stringify(spoiled));
    });
    const crash = page.waitForEvent('console', (message) => message.text().includes('TypeError'));
    await page.reload();
    await crash;
    await expect(text(page, /Dernière facture/)).toBeVisible();
    await expect(fault(page)).toBeHidden();
  });
});
