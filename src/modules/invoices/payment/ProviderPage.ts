import { Refusal } from '@/core/gateway/ask';

import { PAYMENT_STATUS } from '../constants';

/** The card provider's page, from its opening to the provider's word. One is open at a time. */
export class ProviderPage {
  /** Whether the customer looks at it. */
  isOnView: () => boolean = () => false;
  private tell: (outcome: PAYMENT_STATUS | undefined) => void = () => {};

  /** Resolves once the card is accepted. Any other word is a refusal, and none at all may hide a payment. */
  async follow(): Promise<PAYMENT_STATUS> {
    const outcome = await new Promise<PAYMENT_STATUS | undefined>((resolve) => (this.tell = resolve));
    if (!outcome) throw new Error('The page was left before the provider said anything');
    if (outcome !== PAYMENT_STATUS.OK) throw new Refusal(`The provider said ${outcome}`);
    return outcome;
  }

  /** The first word counts. It is none for a page that was left. */
  end(outcome?: PAYMENT_STATUS): void {
    this.tell(outcome);
  }
}
