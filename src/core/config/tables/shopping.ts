import type { FeatureSections, ShoppingAccess } from '../featureSections';

const phones: ShoppingAccess = { title: 'Téléphones', icon: 'tsr-mobile', uriKey: 'phones' };
const plans: ShoppingAccess = { title: 'Forfaits mobiles', icon: 'tsr-sim-card', uriKey: 'mobilePlans' };
const boxes: ShoppingAccess = { title: 'Offres box', icon: 'tsr-box', uriKey: 'boxOffers' };
const television: ShoppingAccess = { title: 'Bouquets TV', icon: 'tsr-tv-qtv', uriKey: 'tvOffers' };
const accessories: ShoppingAccess = { title: 'Accessoires', icon: 'tsr-headphones', uriKey: 'accessories' };
/** The shop knows this entry by its title, and gives it the page that fits the account. */
const options: ShoppingAccess = { title: 'Options', icon: 'tsr-plus-circle', uriKey: 'mobileOptions' };

/** The entries at the top of the shop, by kind of account. */
export const shopping: FeatureSections['shopping'] = {
  header: {
    convergentOrder: [phones, options, television, plans, accessories],
    fixeOrder: [options, television, plans, phones, accessories],
    mobileOrder: [phones, options, boxes, plans, accessories],
  },
};
