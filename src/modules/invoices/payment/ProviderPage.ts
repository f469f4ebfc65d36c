import { Refusal } from '@/core/gateway/ask';
import type { OpenForm } from '@/core/webview/openForm';

import { PAYMENT_STATUS } from '../constants';

/** The card provider's page, from its opening to the provider's word. */
export class ProviderPage {
  /** Whether the customer looks at it. */
  isOnView: () => boolean = () => false;
  private isOver = false;
  private readonly outcome: Promise<PAYMENT_STATUS | undefined>;
  private tell: (outcome?: PAYMENT_STATUS) => void = () => {};

  constructor(private readonly form: OpenForm) {
    this.outcome = new Promise((resolve) => (this.tell = resolve));
  }

  noteSent(): void {
    if (!this.isOver) this.form.send();
  }

  /** The first word counts. It is none for a page that was left. */
  end(outcome?: PAYMENT_STATUS): void {
    if (this.isOver) return;
    this.isOver = true;
    if (outcome === PAYMENT_STATUS.OK) this.form.accept();
    else if (outcome) this.form.refuse();
    this.tell(outcome);
  }

  /**
   * Resolves once the card is accepted. Any other word is a refusal, and none at all may hide a payment, unless the form
   * was never sent: then `onUnsent` is called first.
   */
  async follow(onUnsent: () => void): Promise<PAYMENT_STATUS> {
    const outcome = await this.outcome;
    if (!outcome && !this.form.isSent()) onUnsent();
    if (!outcome) throw new Error('The page was left before the provider said anything');
    if (outcome !== PAYMENT_STATUS.OK) throw new Refusal(`The provider said ${outcome}`);
    return outcome;
  }
}
