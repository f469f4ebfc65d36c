/*
 * Gathers the French texts of the offer change, namely route titles, store labels, screens and
 * components, into one createWording call under 'mobile-migration', and exports the resulting t
 * and updateI18n.
 */
import { createWording } from '@/packages/kit';

import { components } from './wording/components.fr';
import { screens } from './wording/screens.fr';

/**
 * The imported objects keep their names as keys, as in screens.CartScreen.error.
 */
export const { t, updateI18n } = createWording('mobile-migration', {
  routes: {
    'change-my-offer': { title: 'Changer de forfait' },
    'offer-detail': { title: 'Détail du forfait' },
    cart: { title: 'Mon panier' },
    confirmation: { title: 'Confirmation' },
    'order-details': { title: 'Ma commande' },
  },
  data: {
    stores: {
      OfferStore: {
        'tavex-packages': 'Forfaits Tavex',
        'n-and-vox-packages': 'Forfaits N&VOX',
        'pemquist-packages': 'Forfaits Pemquist',
        'upgradeable-packages': 'Forfaits évolutifs',
      },
    },
  },
  screens,
  components,
});
