import type { Accessory, Promotion } from '@/modules/shopping/types';

const promotion = (montant: number, estSousReserve: boolean): Promotion => ({
  type: estSousReserve ? 'ODR' : 'REMISE',
  montant,
  identifiant: `${estSousReserve ? 'odr' : 'remise'}-${montant}`,
  code: null,
  estDemandee: false,
  remiseCalculee: { montant, remise: { type: 'MONTANT', duree: 0, estSousReserve } },
});

const discount = (amount: number) => promotion(amount, false);
const refund = (amount: number) => promotion(amount, true);

interface Listing {
  url: string;
  marque: string;
  nom: string;
  initial: number;
  final?: number;
  promotions?: Promotion[];
  hasCoupon?: boolean;
}

const listed = ({ initial, final = initial, promotions = [], hasCoupon, ...names }: Listing): Accessory => ({
  ...names,
  image: `static/wbm/media/accessories/${names.url}.webp`,
  couleurs: [],
  urlDocumentOdr: hasCoupon
    ? `https://www.valmorin.example/coupons/${names.url}/offre-de-remboursement.pdf`
    : null,
  prix: { initial, final, pourToujours: final, subventionne: final },
  promotionsCalculees: { promotionsAppliquees: promotions },
});

/** Those that sell best come first. */
export const accessories = [
  listed({
    url: 'casque-onde',
    marque: 'Solvel',
    nom: 'Casque Onde',
    initial: 79.99,
    final: 59.99,
    promotions: [discount(20)],
  }),
  listed({
    url: 'enceinte-galet',
    marque: 'Solvel',
    nom: 'Enceinte Galet',
    initial: 69.99,
    promotions: [refund(30)],
    hasCoupon: true,
  }),
  listed({
    url: 'chargeur-rapide',
    marque: 'Voltine',
    nom: 'Chargeur rapide',
    initial: 34.99,
    final: 29.99,
    promotions: [discount(5), refund(10)],
  }),
  listed({ url: 'coque-souple', marque: 'Voltine', nom: 'Coque souple', initial: 9.99 }),
];
