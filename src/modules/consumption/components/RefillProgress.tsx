/*
 * Turns a refill or travel pass into the texts and share that ConsumptionProgress draws. The
 * counter's unit decides how both quantities are written.
 */
import type { DataCounter } from '@/core/types/consumption';
import { DATE } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { formatBytesOrEuro } from '@/core/utils/quantities';

import { limitText, shareOf, totalOf } from '../models/allowance';
import { ConsumptionProgress } from './ConsumptionProgress';
import type { ConsumptionProgressProps } from './ConsumptionProgress';
import { t } from './wording.fr';

interface RefillProgressProps extends Pick<ConsumptionProgressProps, 'isRechargePass' | 'separator'> {
  counter: DataCounter;
}

/** A refill or a travel pass, which holds data or money. */
export function RefillProgress({ counter, ...layout }: RefillProgressProps) {
  const { dateExpiration, libelleCompteur, unite } = counter;
  // A missing quantity counts as nothing used, and a missing total as 0, so the calls below are
  // given numbers.
  const used = counter.quantiteConsommee ?? 0;
  const total = totalOf(counter) ?? 0;
  const figures = {
    progressValue: formatBytesOrEuro(used, unite, { decimals: 1 }),
    progressLimit: `/ ${limitText(total, (quantity) => formatBytesOrEuro(quantity, unite))}`,
  };
  // Figures are held back in one case, a pass without a unit: the gauge then shows a dash in its
  // middle, though the ring still gets its share. An expiry date that is missing leaves out the
  // subtitle.
  return (
    <ConsumptionProgress
      title={libelleCompteur}
      subtitle={
        dateExpiration &&
        t('modules.consumption.expiry', { date: formatDate(dateExpiration, { format: DATE }) })
      }
      percent={shareOf(used, total)}
      {...((!!unite || !layout.isRechargePass) && figures)}
      {...layout}
    />
  );
}
