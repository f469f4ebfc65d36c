import type { Maybe } from '@/core/types/Answered';

import type { MainOffer } from '../documents/types';

/** Sales families, by the wording key of their title. */
export const familyIds = [
  { title: 'data.stores.OfferStore.tavex-packages', ids: ['770', '771', '773', '802'] },
  { title: 'data.stores.OfferStore.n-and-vox-packages', ids: ['772', '10002'] },
  { title: 'data.stores.OfferStore.pemquist-packages', ids: ['774'] },
  {
    title: 'data.stores.OfferStore.upgradeable-packages',
    ids: ['775', '776', '803', '804', '812', '813', '814', '815', '816', '817', '818', '819'],
  },
];

export const belongsTo = (offer: Maybe<MainOffer>, ids: Maybe<string>[]): boolean =>
  !!offer?.famillesVente?.some(({ idFamilleVente }) => ids.includes(idFamilleVente));

/** Of several families, the last of the table counts. */
export const familyOf = (offer: Maybe<MainOffer>) =>
  familyIds.filter(({ ids }) => belongsTo(offer, ids)).at(-1);

/** The dearest first, except that the next step up from the held price leads. */
export function inProposedOrder<Offer extends { newPrice: number }>(
  offers: Offer[],
  heldPrice: number,
): Offer[] {
  const sorted = [...offers].sort((a, b) => (b.newPrice || 0) - (a.newPrice || 0));
  const nextPrice = sorted.filter(({ newPrice }) => newPrice > heldPrice).at(-1)?.newPrice;
  const leader = sorted.find(({ newPrice }) => newPrice === nextPrice);
  return leader ? [leader, ...sorted.filter((offer) => offer !== leader)] : sorted;
}
