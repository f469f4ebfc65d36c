import type { Page } from '@playwright/test';

import type { Operator } from '../operator/operator';
import { expect, test } from './fixtures';
import type { Phone } from './phone';
import { home, screens } from './screens';
import type { ScreenRow } from './screens';
import { button, enter } from './signIn';

/**
 * With status 500, or with errors in place of the data: `FAIL_BY=refusing`. A refused `Global` fails no screen, since
 * each loader then asks for itself.
 */
const failureOf = (operation: string) =>
  process.env.FAIL_BY === 'refusing' && operation !== 'Global' ? 'refusing' : 'failing';
/** How long the journal must stand still before a load counts as over, in milliseconds. */
const stillness = 1000;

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

/** One customer's visits to one screen, each from a start that knows nothing but the sign-in. */
class Visits {
  constructor(
    private readonly row: ScreenRow,
    private readonly page: Page,
    private readonly phone: Phone,
    private readonly operator: Operator,
  ) {}

  /** Signs in and visits the screen. Gives the operations of the start, from `Global` on, and those of the visit. */
  async learn(): Promise<{ ofStart: string[]; ofVisit: string[] }> {
    if (this.row.enter) await this.row.enter(this.page, this.phone);
    else await enter(this.page, this.row.who ?? 'claire', 'Plus tard');
    const withSignIn = await this.takeOperations();
    await this.open();
    await this.expectFilled();
    const ofVisit = await this.takeOperations();
    await this.page.addInitScript(() => {
      if (location.protocol !== 'http:') return;
      for (const key of ['globalDataStore', 'lineSelectorStore', 'myLinesModuleStore', 'consoModuleStore']) {
        localStorage.removeItem(key);
      }
      localStorage.setItem('homeStorePersistv2', '{"hasSeenProductTour":true}');
    });
    return { ofStart: withSignIn.slice(withSignIn.indexOf('Global')), ofVisit };
  }

  async failAndHeal(operation: string, owesNotice: boolean): Promise<void> {
    const { operator, page } = this;
    operator.switches.turn({ on: operation, do: failureOf(operation) });
    operator.journal.length = 0;
    await page.reload();
    await expect(button(page, 'Accueil')).toBeVisible();
    await this.open();
    await expect.poll(() => this.wasAnswered(operation), 'the request').toBe(true);
    if (owesNotice) await expect(retries(page).first(), 'a notice with a retry').toBeVisible();
    await this.expectNoPlaceholder();
    if (process.env.PICTURES)
      await page.screenshot({ path: `e2e/pictures/healing-${this.row.name}-${operation}.png` });

    operator.switches.reset();
    operator.journal.length = 0;
    // A request that was sent before the operator was well may still fail after the first return.
    await expect(async () => {
      await this.phone.play('toBackground');
      await this.phone.play('toForeground');
      await expect
        .poll(() => this.wasAnswered(operation), { message: 'a new request', timeout: 3000, intervals: [50] })
        .toBe(true);
      await expect(retries(page), 'no notice').toHaveCount(0, { timeout: 3000 });
    }).toPass({ timeout: 20_000 });
    await this.expectFilled();
  }

  private async open(): Promise<void> {
    if (!this.row.link) return;
    await this.phone.play('openLink', this.row.link);
    await expect(this.page.getByTestId('homeList')).toBeHidden();
    await this.row.press?.(this.page);
  }

  private wasAnswered(name: string): boolean {
    return this.operator.journal.some(
      ({ host, operation, path, status }) => status && (operation === name || (host + path).startsWith(name)),
    );
  }

  private async takeOperations(): Promise<string[]> {
    const sent = () => this.operator.journal.flatMap(({ operation }) => operation ?? []);
    await this.expectNoPlaceholder();
    for (let count = -1; count !== sent().length; await this.page.waitForTimeout(stillness))
      count = sent().length;
    const operations = [...new Set(sent())];
    this.operator.journal.length = 0;
    return operations;
  }

  private async expectNoPlaceholder(): Promise<void> {
    await expect
      .poll(() => countPlaceholders(this.page), { message: 'placeholders', intervals: [50, 100] })
      .toBe(0);
  }

  private async expectFilled(): Promise<void> {
    await expect(this.page.getByText(this.row.shows).filter({ visible: true }).first()).toBeVisible();
    await this.expectNoPlaceholder();
  }
}

const named = new Set([home, ...screens].flatMap(({ also = [] }) => also));

/** An operation that is quiet on a screen fails once: for the rows that name it, or else for the first. */
function isFailedElsewhere(row: ScreenRow, operation: string): boolean {
  if (!row.quiet?.includes(operation) || row.also?.includes(operation)) return false;
  return named.has(operation) || screens.find(({ quiet }) => quiet?.includes(operation)) !== row;
}

for (const row of [home, ...screens]) {
  test(`${row.name}: a failure says so, and heals`, async ({ page, phone, operator }) => {
    test.slow();
    const visits = new Visits(row, page, phone, operator);
    const { ofStart, ofVisit } = await visits.learn();
    const unnamed = row === home ? ofStart.filter((operation) => !named.has(operation)) : [];
    const operations = new Set([...(row.also ?? []), ...ofVisit, ...unnamed]);
    expect(operations.size, 'operations to fail').toBeGreaterThan(0);

    for (const operation of operations) {
      if (row.needs?.includes(operation) || isFailedElsewhere(row, operation)) continue;
      const owesNotice = !unnamed.includes(operation) && !row.quiet?.includes(operation);
      await test.step(operation, () => visits.failAndHeal(operation, owesNotice));
    }
  });
}
