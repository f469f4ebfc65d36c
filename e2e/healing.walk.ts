import type { Page } from '@playwright/test';
import chunk from 'lodash/chunk';
import difference from 'lodash/difference';
import groupBy from 'lodash/groupBy';

import type { Operator } from '../operator/operator';
import { expect, test } from './fixtures';
import type { Phone } from './phone';
import { home, screens } from './screens';
import type { ScreenRow } from './screens';
import { enterByToken, firstScreen } from './signIn';

/**
 * With status 500, or with errors in place of the data: `FAIL_BY=refusing`. That is the gateway's way alone, and a
 * refused `Global` fails no screen, since each loader then asks for itself.
 */
const failureOf = (operation: string) =>
  process.env.FAIL_BY === 'refusing' && operation !== 'Global' && !operation.includes('/')
    ? 'refusing'
    : 'failing';
/** How long the journal must stand still before a load counts as over, in milliseconds. */
const stillness = 400;
/** Playwright's own pauses grow to a second. */
const often = { intervals: [50] };

test.use({ expectedErrors: [/Failed to load resource/] });

const retries = (page: Page) => page.getByText(/^Réessayer$|^Nouvel essai/).filter({ visible: true });

/** Skeletons, which pulse for ever, spinners and busy buttons. */
async function countPlaceholders(page: Page): Promise<number> {
  return page.evaluate(() => {
    const pulsing = document
      .getAnimations()
      .flatMap(({ effect }) =>
        effect instanceof KeyframeEffect && effect.getTiming().iterations === Infinity
          ? (effect.target ?? [])
          : [],
      );
    const busy = document.querySelectorAll('[aria-busy="true"], [aria-label="Chargement en cours"]');
    return [...pulsing, ...busy].filter((element) => element.checkVisibility()).length;
  });
}

const expectNoPlaceholder = (page: Page) =>
  expect.poll(() => countPlaceholders(page), { message: 'placeholders', ...often }).toBe(0);

/** The operations that were sent since the last time, once all are answered and no other follows. */
async function takeOperations(page: Page, { journal }: Operator): Promise<string[]> {
  await expectNoPlaceholder(page);
  const isWaiting = () => journal.some(({ status }) => !status);
  for (let count = -1; count !== journal.length || isWaiting(); await page.waitForTimeout(stillness))
    count = journal.length;
  const operations = [...new Set(journal.flatMap(({ operation }) => operation ?? []))];
  journal.length = 0;
  return operations;
}

/** What a phone keeps of the person's data, and what would stand over the home. */
const forgetAnswers = () => {
  if (location.protocol !== 'http:') return;
  for (const key of ['globalDataStore', 'lineSelectorStore', 'myLinesModuleStore', 'consoModuleStore']) {
    localStorage.removeItem(key);
  }
  localStorage.setItem('homeStorePersistv2', '{"hasSeenProductTour":true}');
};

/** One customer's visits to one screen, each from a start that knows nothing but the sign-in. */
class Visits {
  constructor(
    private readonly row: ScreenRow,
    private readonly page: Page,
    private readonly phone: Phone,
    private readonly operator: Operator,
  ) {}

  /** Visits the screen while all is well. Returns the operations of the start, from `Global` on, and of the visit. */
  async learn(): Promise<{ ofStart: string[]; ofVisit: string[] }> {
    await this.start();
    const ofStart = await takeOperations(this.page, this.operator);
    if (!this.row.link) return { ofStart: ofStart.slice(ofStart.indexOf('Global')), ofVisit: [] };
    await this.open();
    await this.expectFilled();
    return { ofStart, ofVisit: await takeOperations(this.page, this.operator) };
  }

  async failAndHeal(operation: string, owesNotice: boolean): Promise<void> {
    const { operator, page } = this;
    operator.switches.turn({ on: operation, do: failureOf(operation) });
    await this.start();
    await this.open();
    await expect.poll(() => this.wasAnswered(operation), { message: 'the request', ...often }).toBe(true);
    if (owesNotice)
      await expect
        .poll(() => retries(page).count(), { message: 'notices with a retry', ...often })
        .not.toBe(0);
    await expectNoPlaceholder(this.page);
    if (process.env.PICTURES)
      await page.screenshot({ path: `e2e/pictures/healing-${this.row.name}-${operation}.png` });

    operator.switches.reset();
    operator.journal.length = 0;
    // A request that was sent before the operator was well may still fail after the first return.
    await expect(async () => {
      await this.phone.play('toBackground');
      await this.phone.play('toForeground');
      const patience = { timeout: 3000, ...often };
      await expect
        .poll(() => this.wasAnswered(operation), { message: 'a new request', ...patience })
        .toBe(true);
      await expect.poll(() => retries(page).count(), { message: 'notices', ...patience }).toBe(0);
    }).toPass({ timeout: 20_000 });
    await this.expectFilled();
  }

  private async start(): Promise<void> {
    this.operator.journal.length = 0;
    await this.page.reload({ waitUntil: 'commit' });
    await expect.poll(() => firstScreen(this.page).isVisible(), often).toBe(true);
  }

  private async open(): Promise<void> {
    if (!this.row.link) return;
    await this.phone.play('openLink', this.row.link);
    await expect.poll(() => this.page.getByTestId('homeList').isVisible(), often).toBe(false);
    await this.row.press?.(this.page);
  }

  private wasAnswered(name: string): boolean {
    return this.operator.journal.some(
      ({ host, operation, path, status }) => status && (operation === name || (host + path).startsWith(name)),
    );
  }

  private async expectFilled(): Promise<void> {
    const shown = this.page.getByText(this.row.shows).filter({ visible: true });
    await expect.poll(() => shown.count(), { message: String(this.row.shows), ...often }).not.toBe(0);
    await expectNoPlaceholder(this.page);
  }
}

const named = new Set([home, ...screens].flatMap(({ also = [] }) => also));

/** The start asks for these of every line, and may still do so when a screen opens that shows nothing of them. */
const ofEveryLine = ['ConsulterRechargesDataAchetables', 'ConsulterSim'];

/** An operation that is quiet on a screen fails once: for the rows that name it, or else for the first. */
function isFailedElsewhere(row: ScreenRow, operation: string): boolean {
  if (!row.quiet?.includes(operation) || row.also?.includes(operation)) return false;
  return named.has(operation) || screens.find(({ quiet }) => quiet?.includes(operation)) !== row;
}

/** How many screens share a sign-in, the dearest part of a walk. */
const atOnce = 6;
const rows = [home, ...screens];
const groups = Object.values(groupBy(rows, ({ who, prepare }) => `${who} ${prepare?.name}`));

for (const group of groups.flatMap((alike) => chunk(alike, atOnce))) {
  test(`${group.map(({ name }) => name).join(', ')}: a failure says so, and heals`, async ({
    page,
    phone,
    operator,
  }) => {
    test.slow();
    const [{ who = 'claire', prepare }] = group as [ScreenRow];
    await enterByToken(page, operator, who);
    await prepare?.(page, phone);
    await page.addInitScript(forgetAnswers);

    for (const row of group) {
      const visits = new Visits(row, page, phone, operator);
      const { ofStart, ofVisit } = await test.step(row.name, () => visits.learn());
      const unnamed = row === home ? ofStart.filter((operation) => !named.has(operation)) : [];
      const operations = new Set([...(row.also ?? []), ...difference(ofVisit, ofEveryLine), ...unnamed]);
      expect(operations.size, 'operations to fail').toBeGreaterThan(0);

      for (const operation of operations) {
        if (row.needs?.includes(operation) || isFailedElsewhere(row, operation)) continue;
        const owesNotice = !unnamed.includes(operation) && !row.quiet?.includes(operation);
        await test.step(`${row.name}, ${operation}`, () => visits.failAndHeal(operation, owesNotice));
      }
    }
  });
}
