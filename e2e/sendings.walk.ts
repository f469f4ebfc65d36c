import type { Page } from '@playwright/test';

import type { Operator } from '../operator/operator';
import type { Switch } from '../operator/switches';
import { expect, test } from './fixtures';
import { heading, text } from './locators';
import { sendings } from './sendings';
import type { SendingRow } from './sendings';
import { enter, enterByToken, signOut } from './signIn';

test.use({ expectedErrors: [/Failed to load resource/] });

const arrived = ({ journal }: Operator, what: string) =>
  journal.filter(({ operation, host, path }) => operation === what || (host + path).startsWith(what));

/** Where a customer goes meanwhile: a screen that offers nothing. */
const elsewhere = { link: 'zuvep://journal-activite', title: 'Notifications' };

/** One row's order, and what the operator does with it. */
class Sending {
  constructor(
    private readonly row: SendingRow,
    private readonly page: Page,
    private readonly operator: Operator,
  ) {}

  turn(change: Omit<Switch, 'on'>): void {
    this.operator.switches.turn({ on: this.row.sends, ...change });
  }

  async send(isRefused = false): Promise<void> {
    const { offer, press, pressRefused } = this.row;
    await offer(this.page).click();
    await (isRefused && pressRefused ? pressRefused : press)?.(this.page);
  }

  async expectArrived(count: number, what = this.row.sends): Promise<void> {
    await expect.poll(() => arrived(this.operator, what).length, { message: what }).toBe(count);
  }

  async keepPicture(ending: string): Promise<void> {
    if (!process.env.PICTURES) return;
    // A toast slides in.
    await this.page.waitForTimeout(600);
    await this.page.screenshot({ path: `e2e/pictures/sending-${this.row.name}-${ending}.png` });
  }

  /** Runs a step, after which what the order changes must have been read again. */
  async expectReadAfter(step: () => Promise<unknown>): Promise<void> {
    const before = arrived(this.operator, this.row.reads).length;
    await step();
    await expect
      .poll(() => arrived(this.operator, this.row.reads).length, { message: 'readings' })
      .toBeGreaterThan(before);
  }

  async expectDone(): Promise<void> {
    await expect(text(this.page, this.row.done).first()).toBeVisible();
    await expect(this.row.offer(this.page).and(this.page.locator(':enabled'))).toBeHidden();
  }
}

for (const row of sendings) {
  const { name, who = 'claire', open, offer, news } = row;

  async function begin(page: Page, operator: Operator): Promise<void> {
    row.prepare?.(operator);
    await enterByToken(page, operator, who);
  }

  test.describe(name, () => {
    test.setTimeout(90_000);

    test('refused, it can be sent again: once, by two presses on two screens', async ({
      page,
      phone,
      operator,
    }) => {
      const sending = new Sending(row, page, operator);
      await begin(page, operator);
      await open(page, phone);
      if (!row.pressRefused) sending.turn({ do: 'refusing' });
      await sending.expectReadAfter(async () => {
        await sending.send(true);
        await expect(text(page, row.refused)).toBeVisible();
      });
      await sending.keepPicture('refused');
      operator.switches.reset();
      await open(page, phone);
      await expect(offer(page)).toBeEnabled();

      const first = row.sendsFirst ?? row.sends;
      const before = arrived(operator, first).length;
      operator.switches.turn({ on: first, do: 'slow', milliseconds: 1500 });
      await offer(page).evaluate((element: HTMLElement) => [element.click(), element.click()]);
      if (row.openTwin) {
        await row.openTwin(page, phone);
        await offer(page).evaluate((element: HTMLElement) => element.click());
      }
      if (!row.sendsFirst) await row.press?.(page);
      await sending.expectArrived(before + 1, first);
      if (row.sendsFirst) await row.press?.(page);
      await expect(text(page, row.accepted)).toBeVisible();
      await open(page, phone);
      await sending.expectDone();
      expect(arrived(operator, first)).toHaveLength(before + 1);
    });

    test('done, but its response lost, it is known to be done', async ({ page, phone, operator }) => {
      const sending = new Sending(row, page, operator);
      await begin(page, operator);
      await open(page, phone);
      sending.turn({ do: 'losing' });
      await sending.send();
      await sending.expectArrived(1);
      await sending.keepPicture('lost');
      await phone.play('openLink', elsewhere.link);
      await open(page, phone);
      await sending.expectDone();
      await sending.expectArrived(1);
    });

    if (row.canBeBookedLate)
      test('accepted, but booked late, it is not offered again meanwhile', async ({
        page,
        phone,
        operator,
      }) => {
        const sending = new Sending(row, page, operator);
        await begin(page, operator);
        await open(page, phone);
        sending.turn({ do: 'late', milliseconds: 6000 });
        await sending.send();
        await expect(text(page, row.accepted)).toBeVisible();
        await open(page, phone);
        await expect(offer(page)).toBeDisabled();
        await page.waitForTimeout(2500);
        await expect(offer(page)).toBeDisabled();
        await sending.keepPicture('late');
        await sending.expectDone();
      });

    test('late, it moves nobody who has left, tells them once, and is read', async ({
      page,
      phone,
      operator,
    }) => {
      const sending = new Sending(row, page, operator);
      await begin(page, operator);
      await open(page, phone);
      sending.turn({ do: 'slow', milliseconds: 2000 });
      await sending.send();
      await sending.expectArrived(1);
      await sending.expectReadAfter(async () => {
        await phone.play('openLink', elsewhere.link);
        await expect(text(page, news.accepted)).toHaveCount(1);
        await sending.keepPicture('told');
      });
      await expect(heading(page, elsewhere.title)).toBeVisible();
      await open(page, phone);
      await sending.expectDone();
    });

    test('late, it says nothing to the next person', async ({ page, phone, operator }) => {
      const sending = new Sending(row, page, operator);
      await begin(page, operator);
      await open(page, phone);
      sending.turn({ do: 'slow', milliseconds: 9000 });
      await sending.send();
      await sending.expectArrived(1);
      await phone.play('openLink', 'zuvep://home');
      await signOut(page);
      await enter(page, 'hugo', 'Plus tard');
      await expect.poll(() => arrived(operator, row.sends)[0]?.status).toBeDefined();
      await page.waitForTimeout(500);
      await expect(text(page, news.accepted).or(text(page, news.unanswered))).toHaveCount(0);
    });
  });
}
