import { amountOf } from '@/core/gateway/failedItems';

import { PricedFold } from '../components/PricedFold';
import { PricedRow } from '../components/PricedRow';
import { Purchases } from '../components/Purchases';
import type { Video } from '../types';

interface ConsumptionVODProps {
  data: Video[];
  /** What they cost together, in euros; undefined when one of them or its price isn't known. */
  price: number | undefined;
  typeVOD: { title: string; emptyTitle: string };
}

/** The videos of one kind. They are listed only when something was paid for them. */
export function ConsumptionVOD({ data, price, typeVOD: { title, emptyTitle } }: ConsumptionVODProps) {
  if (price === 0)
    return <PricedRow label={title} caption={data.length === 0 ? emptyTitle : ''} amount={0} />;
  if (data.length === 0) return <PricedRow label={title} amount={price} />;
  const purchases = data.map((video) => ({
    label: video.titre ?? '',
    date: video.dateDebut,
    amount: amountOf(video, 'montantTTC'),
  }));
  return (
    <PricedFold label={title} amount={price}>
      <Purchases purchases={purchases} />
    </PricedFold>
  );
}
