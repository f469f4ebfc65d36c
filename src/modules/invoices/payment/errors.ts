import type { ErrorRecord } from '@/components/errors/ErrorView';
import { IconColor } from '@/design/app';
import { goBack } from '@/navigation/navigate';

import { t } from '../wording.fr';

const texts = 'modules.invoices.payment';

/** The button that closes the payment says what is below it: the invoice that was to be paid, or several. */
export const wayBackFrom = (isOneInvoice: boolean, otherwise = 'goBackToInvoices'): string =>
  t(`${texts}.${isOneInvoice ? 'goBackToInvoice' : otherwise}`);

const deadEnd = (name: string, isOneInvoice: boolean): ErrorRecord => ({
  title: t(`${texts}.${name}.title`),
  description: t(`${texts}.${name}.description`),
  iconColor: IconColor.ERROR,
  secondFnText: wayBackFrom(isOneInvoice),
  secondFnButton: goBack,
});

/** The sums are not those that were to be paid any more: somebody has paid them, or a part of them. */
export const changedError = (isOneInvoice: boolean): ErrorRecord => ({
  ...deadEnd('changed', isOneInvoice),
  iconColor: IconColor.MAIN,
});

export const noFormError = (isOneInvoice: boolean): ErrorRecord => deadEnd('noUrl', isOneInvoice);

/** The provider's page failed, perhaps after it charged the card: the way back refreshes the invoices. */
export const pageError = (isOneInvoice: boolean): ErrorRecord => deadEnd('pageError', isOneInvoice);

export const refusal = (isOneInvoice: boolean, retry: () => void): ErrorRecord => ({
  title: t(`${texts}.KO.title`),
  description: t(`${texts}.KO.description`),
  iconColor: IconColor.WARNING,
  firstFnText: t(`${texts}.KO.firstButton`),
  firstFnButton: retry,
  secondFnText: wayBackFrom(isOneInvoice, 'KO.secondButton'),
  secondFnButton: goBack,
});

export const cancellation = (isOneInvoice: boolean): ErrorRecord => ({
  title: t(`${texts}.CANCEL.title`),
  iconColor: IconColor.MAIN,
  firstFnText: wayBackFrom(isOneInvoice),
  firstFnButton: goBack,
});
