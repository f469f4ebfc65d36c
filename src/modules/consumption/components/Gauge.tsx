import { Alignable, ProgressRadial, TesseraColor } from '@/design/app';
import type { StatusState } from '@/design/app';

import { ProgressInfo } from './ProgressInfo';
import type { ProgressInfoProps } from './ProgressInfo';
import { t } from './wording.fr';

export interface GaugeProps extends ProgressInfoProps {
  percent?: number | null | undefined;
  /** The share that was used abroad. */
  secondPercent?: number | null | undefined;
  /** The colour of the ring. */
  status?: StatusState;
}

/** The ring of a counter, with its figures in the middle unless they are to be left out. */
export function Gauge({
  percent,
  secondPercent,
  status,
  isBare,
  ...info
}: GaugeProps & { isBare?: boolean }) {
  const figures = [info.progressValue, info.progressLimit].filter(Boolean).join(' ');
  return (
    <ProgressRadial
      align={Alignable.ALIGNED_END}
      aria-label={t('modules.consumption.gauge', { figures })}
      // The ring's share would say something else: what has no limit is drawn whole.
      {...(figures && { 'aria-valuetext': figures })}
      status={status}
      value={percent || 0}
      secondValue={secondPercent || 0}
      secondValueColor={TesseraColor.INFO}
      label={!isBare && <ProgressInfo {...info} />}
    />
  );
}
