/*
 * Finds the notice of a payment block and turns it into the title, description and button text of
 * an alert, or into null when there is nothing to tell.
 */
import type { Maybe } from '@/core/types/Answered';
import type { OfferNotices } from '@/core/types/consumption';
import { formatDay, isCorrectDate, isDatePassed } from '@/core/utils/dates';

import { parameterOf } from '../lookups';
import { t } from '../models/wording.fr';

export const findBlocageDsp = (items: OfferNotices['items']) =>
  items?.find((item) => item?.type?.code === 'BLOCAGE_DSP2');

/** Tells that purchases on the invoice are blocked, under the payment-services directive, until the block ends. */
export function loadAlertDsp2(notices: Maybe<OfferNotices>) {
  const end = parameterOf(findBlocageDsp(notices?.items)?.parametres, 'DATFIN');
  // In this order, isDatePassed sees only a correct date, and so does formatDay below, whose
  // slashes become dots.
  if (!isCorrectDate(end) || isDatePassed(end)) return null;
  return {
    title: t('modules.consumption.dsp2.alerteBlocageDsp2Titre'),
    description: t('modules.consumption.dsp2.alertBlocageDsp2Description', {
      date: formatDay(end).replaceAll('/', '.'),
    }),
    urlCta: t('modules.consumption.dsp2.alertBlocageDsp2Btn'),
  };
}
