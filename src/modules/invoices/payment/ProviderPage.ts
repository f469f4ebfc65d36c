import { Refusal } from '@/core/gateway/ask';
import type { SentForm, SentForms } from '@/core/webview/SentForms';

import { PAYMENT_STATUS } from '../constants';
import type { Paid } from './Payments';

/** The card provider's page, from its opening to the provider's word. */
export class ProviderPage {
  /** Whether the customer looks at it. */
  isOnView: () => boolean = () => false;
  /** When the customer sent its form. Before that, they can't have paid. */
  private sentAt: number | undefined;
  private isOver = false;
  private readonly outcome: Promise<PAYMENT_STATUS | undefined>;
  private tell: (outcome?: PAYMENT_STATUS) => void = () => {};

  constructor(
    private readonly forms: SentForms<Paid>,
    private readonly form: Pick<SentForm<Paid>, keyof Paid | 'owed' | 'personId'>,
  ) {
    this.outcome = new Promise((resolve) => (this.tell = resolve));
  }

  noteSent(): void {
    if (!this.isOver) this.sentAt ??= this.forms.add(this.form);
  }

  /** The first word counts. It is none for a page that was left. */
  end(outcome?: PAYMENT_STATUS): void {
    if (outcome === PAYMENT_STATUS.OK) this.noteSent();
    if (!this.isOver && this.sentAt && outcome) this.settle(this.sentAt, outcome);
    this.isOver = true;
    this.tell(outcome);
  }

  /**
   * Resolves once the card is accepted. Any other word is a refusal, and none at all may hide a payment, unless the form
   * was never sent: then `onUnsent` is called first.
   */
  async follow(onUnsent: () => void): Promise<PAYMENT_STATUS> {
    const outcome = await this.outcome;
    if (!outcome && !this.sentAt) onUnsent();
    if (!outcome) throw new Error('The page was left before the provider said anything');
    if (outcome !== PAYMENT_STATUS.OK) throw new Refusal(`The provider said ${outcome}`);
    return outcome;
  }

  private settle(sentAt: number, outcome: PAYMENT_STATUS): void {
    if (outcome === PAYMENT_STATUS.OK) this.forms.accept(sentAt);
    else this.forms.end((form) => form.sentAt === sentAt);
  }
}
