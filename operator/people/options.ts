import type { AdditionalOffer } from '@/core/types/contract';

interface Option extends AdditionalOffer {
  idOffre: string;
  /** What the catalogue says of it. */
  description: string;
}

/** What can be added to a mobile plan. Those with a category suit a child's line. */
export const options = {
  blockedPlan: {
    idOffre: '12782',
    libelleCommercial: 'Forfait bloqué',
    montantTTC: 0,
    description: 'Une fois le forfait consommé, les appels et Internet sont bloqués jusqu’au mois suivant.',
  },
  parentalControl: {
    idOffre: '12790',
    libelleCommercial: 'Contrôle parental',
    montantTTC: 0,
    categorie: 'CONTROLE_PARENTAL',
    description: 'Filtre les sites et les contenus réservés aux adultes.',
  },
  purchaseLock: {
    idOffre: '12791',
    libelleCommercial: 'Blocage des achats',
    montantTTC: 0,
    categorie: 'ACHATS',
    description: 'Empêche les achats et les abonnements facturés avec le forfait.',
  },
} satisfies Record<string, Option>;

/** An option as a contract lists it. */
export const listed = ({ description: _, ...offer }: Option, statut?: string): AdditionalOffer => ({
  typeOffre: 'OPTION',
  montantPayeTTC: offer.montantTTC ?? null,
  ...(statut ? { statut } : {}),
  ...offer,
});
