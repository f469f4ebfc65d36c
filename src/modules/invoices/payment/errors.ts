import type { ErrorRecord } from '@/components/errors/ErrorView';
import { IconColor } from '@/design/app';
import { goBack } from '@/navigation/navigate';

import { t } from '../wording.fr';

const texts = 'modules.invoices.payment';

const deadEnd = (name: string): ErrorRecord => ({
  title: t(`${texts}.${name}.title`),
  description: t(`${texts}.${name}.description`),
  iconColor: IconColor.ERROR,
  secondFnText: t(`${texts}.goBackToInvoices`),
  secondFnButton: goBack,
});

export const noFormError = (): ErrorRecord => deadEnd('noUrl');

/** The provider's page failed, perhaps after it charged the card: the way back refreshes the invoices. */
export const pageError = (): ErrorRecord => deadEnd('pageError');

export const refusal = (retry: () => void): ErrorRecord => ({
  title: t(`${texts}.KO.title`),
  description: t(`${texts}.KO.description`),
  iconColor: IconColor.WARNING,
  firstFnText: t(`${texts}.KO.firstButton`),
  firstFnButton: retry,
  secondFnText: t(`${texts}.KO.secondButton`),
  secondFnButton: goBack,
});

export const cancellation = (): ErrorRecord => ({
  title: t(`${texts}.CANCEL.title`),
  iconColor: IconColor.MAIN,
  firstFnText: t(`${texts}.goBackToInvoices`),
  firstFnButton: goBack,
});
