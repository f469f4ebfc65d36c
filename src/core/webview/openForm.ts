import type { SentRecords } from '@/core/gateway/SentRecords';

/** A card form that the customer looks at. Whoever leaves it unsent can't have paid. */
export interface OpenForm {
  isSent(): boolean;
  /** The customer sent it: from now on they may have paid. */
  send(): void;
  /** The provider's words. The operator's may come much later. */
  accept(): void;
  refuse(): void;
}

/** Nothing is kept of a form that is opened, as long as it isn't sent. */
export function openForm<What extends object>(payments: SentRecords<What>, what: What): OpenForm {
  let sentAt: number | undefined;
  const isThis = (one: { sentAt: number }) => one.sentAt === sentAt;
  const send = () => void (sentAt ??= payments.add(what));
  return {
    isSent: () => sentAt !== undefined,
    send,
    accept() {
      send();
      payments.accept(isThis);
    },
    refuse: () => payments.end(isThis),
  };
}
