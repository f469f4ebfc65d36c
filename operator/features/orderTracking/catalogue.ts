import { daysFromNow } from '../../people/dates';
import { phones, pictureOf } from '../../people/devices';
import type { Product } from './records';

export type Article = Omit<Product, 'id'>;

const price = (type: string, prixFinal: number, prixInitial = prixFinal, nature = 'PRIX') => ({
  type,
  nature,
  prixFinal,
  prixInitial,
});

const equipment = (typeEquipement: string, libelle: string, prix: Product['prix']): Article => ({
  libelle,
  typeOffre: 'OFFRE_PRODUIT',
  typeEquipement,
  prix,
});

export const mobilePlan: Article = {
  libelle: 'Forfait N&VOX 20 Go',
  typeOffre: 'OFFRE_PRINCIPALE',
  noOffre: '15011',
  dureeEngagement: 24,
  prix: [price('MOIS', 10.99)],
};

export const insurance: Article = {
  libelle: 'Assurance casse et vol',
  typeOffre: 'OFFRE_ASSURANCE',
  prix: [price('MOIS', 9.99)],
};

export const fibrePlan: Article = {
  libelle: 'Kubo Zolv Fibre',
  typeOffre: 'OFFRE_PRINCIPALE',
  noOffre: '17300',
  dureeEngagement: 24,
  prix: [price('MOIS', 38.99), price('MOIS', 3, 3, 'FRAIS_LOCATION')],
};

/** What is not paid with the order is paid in instalments. */
export const phone = (today = 79): Article => ({
  ...equipment('TERMINAL', `${phones.nova.marque} ${phones.nova.libelle}`, [
    price('AUJOURDHUI', today, phones.nova.price),
  ]),
  infosProduit: { small_image: pictureOf(phones.nova.picture) },
  financement: { _type: 'EDP', montantTotal: phones.nova.price - today - 30 },
  repriseMobile: { montantEstimeReprise: 85, datePaiementBonusAuPlusTot: daysFromNow(30) },
  promotions: [
    { type: 'AUJOURDHUI', nature: 'CODE_PROMO', libelle: 'Code promo', montant: -30 },
    { type: 'AUTRE', nature: 'BONUS_REPRISE', libelle: 'Bonus de reprise', montant: 20 },
    {
      type: 'AUTRE',
      nature: 'ODR_GENERIQUE',
      libelle: 'Offre de remboursement',
      montant: 50,
      downloadLink: 'https://www.valmorin.example/offre-de-remboursement',
    },
    {
      type: 'AUTRE',
      nature: 'ODR_PORTABILITE',
      libelle: 'Remboursement des frais de résiliation',
      montant: 25,
    },
  ],
});

export const simCard = equipment('CARTE_SIM', 'Carte SIM', [price('FACTURE', 10)]);

/** In place of one that was lost. */
export const spareSimCard = equipment('CARTE_SIM', 'Carte SIM', []);

export const eSim: Article = {
  ...equipment('ESIM', 'eSIM', [price('FACTURE', 0)]),
  typeOffre: 'OFFRE_ESIM',
  typeReference: 'ICCID',
  reference: '8933000000000000127',
};

export const box = equipment('BOX', 'Box Kubo Zolv', []);

export const accessory = (name: string, amount: number): Article =>
  equipment('ACCESSOIRE', name, [price('AUJOURDHUI', amount)]);

/** Of an order with both, only the reduced one is billed. */
const fees = { full: '72155144', reduced: '72155147' };

export const commissioning = (due: 'AUJOURDHUI' | 'FACTURE', kind: keyof typeof fees = 'full'): Article => ({
  libelle: 'Frais de mise en service',
  noOffre: fees[kind],
  typeOffre: 'OFFRE_FRAIS',
  typeEquipement: 'BOX',
  prix: [price(due, 48)],
});

export const delivery: Article = {
  libelle: 'Livraison à domicile',
  typeOffre: 'OFFRE_LIVRAISON',
  prix: [price('AUJOURDHUI', 0, 4.99)],
  promotions: [
    { type: 'AUJOURDHUI', nature: 'PROMOTION_PRODUIT', libelle: 'Livraison offerte', montant: -4.99 },
  ],
};
