import type { Page } from '@playwright/test';

import type { Operator } from '../operator/operator';
import { isNamedBy } from '../operator/switches';
import type { Switch } from '../operator/switches';
import { expect, test as base } from './fixtures';
import { heading, pressTwice, text } from './locators';
import type { Phone } from './phone';
import { sendings } from './sendings';
import type { SendingRow } from './sendings';
import { button, enterByToken, signIn, signOut } from './signIn';

base.use({ expectedErrors: [/Failed to load resource/] });

const arrived = ({ journal }: Operator, what: string) => journal.filter((entry) => isNamedBy(what, entry));

/** Where a customer goes meanwhile: a screen that offers nothing. */
const elsewhere = { link: 'zuvep://journal-activite', title: 'Notifications' };

/** One row's order, and what the operator does with it. */
class Sending {
  constructor(
    private readonly row: SendingRow,
    private readonly page: Page,
    private readonly phone: Phone,
    private readonly operator: Operator,
  ) {}

  /** Ends on the screen that offers it. */
  async begin(): Promise<void> {
    this.row.prepare?.(this.operator);
    await enterByToken(this.page, this.operator, this.row.who ?? 'claire');
    await this.row.begin?.(this.page, this.phone);
    await this.open();
  }

  async open(): Promise<void> {
    await this.row.open(this.page, this.phone);
  }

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
    const { reads } = this.row;
    const before = reads ? arrived(this.operator, reads).length : 0;
    await step();
    if (!reads) return;
    await expect
      .poll(() => arrived(this.operator, reads).length, { message: 'readings' })
      .toBeGreaterThan(before);
  }

  /** A screen reader says it once: as an alert, as the name of a dialog, or as the title that takes the focus. */
  async expectSaid(words: RegExp): Promise<void> {
    const spoken = this.page.getByRole('alert').or(this.page.locator('[role=heading]:focus'));
    const alerts = spoken.filter({ hasText: words, visible: true });
    // What a dialog holds is said with its name.
    const dialogs = this.page.getByRole('dialog', { name: words }).filter({ visible: true });
    await expect.poll(async () => (await dialogs.count()) || alerts.count()).toBe(1);
  }

  async expectShown(what: SendingRow['done'], timeout?: number): Promise<void> {
    const shown = what instanceof RegExp ? text(this.page, what) : what(this.page);
    await expect(shown.first()).toBeVisible({ timeout });
  }

  /** Goes back to it, from wherever the customer is. */
  async expectDone(): Promise<void> {
    const { done, open, openDone = open } = this.row;
    await openDone(this.page, this.phone);
    await this.expectShown(done);
    if (openDone === open) await this.expectNotOffered();
  }

  async expectNotOffered(): Promise<void> {
    await expect(this.row.offer(this.page).and(this.page.locator(':enabled'))).toBeHidden();
  }
}

for (const row of sendings) {
  const { name, offer, news } = row;
  const test = base.extend<{ sending: Sending }>({
    sending: async ({ page, phone, operator }, use) => {
      const sending = new Sending(row, page, phone, operator);
      await sending.begin();
      await use(sending);
    },
  });

  test.describe(name, () => {
    test.setTimeout(90_000);

    test('refused, it can be sent again: once, by two presses on two screens', async ({
      sending,
      page,
      phone,
      operator,
    }) => {
      if (!row.pressRefused) sending.turn({ do: 'refusing' });
      await sending.expectReadAfter(async () => {
        await sending.send(true);
        await expect(text(page, row.refused)).toBeVisible();
        await sending.expectSaid(row.refused);
      });
      await sending.keepPicture('refused');
      operator.switches.reset();
      await sending.open();
      await expect(offer(page)).toBeEnabled();

      const first = row.sendsFirst ?? row.sends;
      const before = arrived(operator, first).length;
      operator.switches.turn({ on: first, do: 'slow', milliseconds: row.slowness ?? 1500 });
      await pressTwice(offer(page));
      if (row.openTwin) {
        await row.openTwin(page, phone);
        await pressTwice(offer(page));
      }
      if (!row.sendsFirst) await row.press?.(page);
      await sending.expectArrived(before + 1, first);
      if (row.sendsFirst) await row.press?.(page);
      await sending.expectShown(row.accepted);
      await sending.expectSaid(row.accepted);
      await sending.expectDone();
      expect(arrived(operator, first)).toHaveLength(before + 1);
    });

    test('done, but its response lost, it is known to be done', async ({ sending, phone }) => {
      sending.turn({ do: 'losing' });
      await sending.send();
      await sending.expectArrived(1);
      await sending.keepPicture('lost');
      await phone.play('openLink', elsewhere.link);
      await sending.expectDone();
      await sending.expectArrived(1);
    });

    if (row.canBeBookedLate)
      test('accepted, but booked late, it is not offered again meanwhile', async ({ sending, page }) => {
        sending.turn({ do: 'late', milliseconds: 6000 });
        await sending.send();
        await sending.expectShown(row.accepted);
        await sending.open();
        await sending.expectNotOffered();
        await page.waitForTimeout(2500);
        await sending.expectNotOffered();
        await sending.keepPicture('late');
        // The open screen learns of it by itself.
        await sending.expectShown(row.done);
        await sending.expectNotOffered();
      });

    if (row.canBeBookedLate && !row.isHarmless)
      test('accepted, but booked late, it is known after a restart too', async ({ sending, page }) => {
        sending.turn({ do: 'late', milliseconds: 15_000 });
        await sending.send();
        await sending.expectShown(row.accepted);
        // Android ends an application that is not on view.
        await page.reload();
        await expect(button(page, 'Accueil')).toBeVisible();
        await sending.open();
        await sending.expectNotOffered();
        await sending.keepPicture('restarted');
        // It is read again less and less often.
        await sending.expectShown(row.done, 40_000);
        await sending.expectNotOffered();
        await sending.expectArrived(1);
      });

    if (!row.slowness)
      test('late, it moves nobody who has left, tells them once, and is read', async ({
        sending,
        page,
        phone,
      }) => {
        sending.turn({ do: 'slow', milliseconds: 2000 });
        await sending.send();
        await sending.expectArrived(1);
        await sending.expectReadAfter(async () => {
          // Claire opens another line first.
          if (!row.who) await phone.play('openLink', 'zuvep://ma-conso/81001003');
          await phone.play('openLink', elsewhere.link);
          await expect(text(page, news.accepted)).toHaveCount(1);
          await sending.keepPicture('told');
        });
        await expect(heading(page, elsewhere.title)).toBeVisible();
        await sending.expectDone();
      });

    test('late, it says nothing to the next person', async ({ sending, page, phone, operator }) => {
      sending.turn({ do: 'slow', milliseconds: 9000 });
      await sending.send();
      await sending.expectArrived(1);
      await phone.play('openLink', 'zuvep://home');
      await signOut(page);
      // Without a new start of the application, which would drop the response.
      await signIn(page, 'hugo');
      await button(page, 'Plus tard').click();
      await expect(button(page, 'Accueil')).toBeVisible();
      await expect.poll(() => arrived(operator, row.sends)[0]?.status).toBeDefined();
      await page.waitForTimeout(500);
      // A toast that was hidden stays outside the screen.
      const toast = page.getByRole('alert');
      const told = toast.filter({ hasText: news.accepted }).or(toast.filter({ hasText: news.unanswered }));
      await expect(told).toHaveCount(0);
    });
  });
}
