/*
 * Holds the plans on sale and works out what each costs. `plan` turns short facts into a full
 * subscription, with the price after discounts and the list of what the plan brings. `discounted`
 * derives a cheaper plan from a finished one. `lineOf` reads the result: `network` tells a box
 * from a mobile line, and `offreDataMobile` on a plan without a network means that it has no
 * calls.
 */
import type { Subscription } from '@/core/types/contract';
import { addEuros } from '@/core/utils/money';

import type { Network } from './devices';

/**
 * What `plan` is given. Discounts are negative here, unlike those passed to `discounted`.
 */
interface PlanFacts extends Subscription {
  idOffre: string;
  libelle: string;
  /** What the plan costs each month, in euros with taxes. */
  tarifTTC: number;
  /** What the plan brings. */
  brings?: Record<string, string>;
  /** What makes a box's plan cheaper each month, in euros. */
  discounts?: { idOffre: string; libelle: string; remiseTTC: number }[];
  /** What a box is rented for each month, in euros. */
  rent?: number;
}

/** A plan, and by what its box is connected. */
export type Plan = Subscription & { network?: Network };

/**
 * Keeps the order in which the entries are written: { '5G': '5G incluse' } becomes [{ libelle:
 * '5G', parametre: '5G incluse' }].
 */
export const characteristics = (brings: Record<string, string>) =>
  Object.entries(brings).map(([libelle, parametre]) => ({ libelle, parametre }));

function plan({ tarifTTC, brings = {}, discounts = [], rent, ...facts }: PlanFacts & Plan): Plan {
  // Adding is right because `remiseTTC` is negative: for `adsl`, 30.99 + (-5) = 25.99.
  const paid = discounts.reduce((price, { remiseTTC }) => price + remiseTTC, tarifTTC);
  // Rounds to whole cents, as sums of decimal fractions can be off by a tiny amount.
  const montantPaye = Math.round(paid * 100) / 100;
  // `facts` is spread last, so that a plan can replace the defaults, as `dataKey` does with
  // `offreDataMobile: true`. The rent is listed but not added to the price: `fibre` has a rent of
  // 3 and `montantPaye` remains 38.99.
  return {
    offreDataMobile: false,
    offreKelmar: false,
    tarifTTC,
    montantPaye,
    detailsAbonnement: {
      tarifTTC,
      montantPaye,
      caracteristiquesCommerciales: characteristics(brings),
      avantages: discounts,
      options: rent ? [{ libelle: 'Location de la box', montantTTC: rent }] : [],
    },
    ...facts,
  };
}

/** A plan for somebody who pays less for it: each discount says by how many euros. */
export function discounted(offer: Plan, discounts: NonNullable<PlanFacts['discounts']>): Plan {
  // Callers give positive amounts, and the sign is turned here to match what `plan` stores: 5
  // becomes -5.
  const avantages = discounts.map(({ idOffre, libelle, remiseTTC }) => ({
    idOffre,
    libelle,
    remiseTTC: -remiseTTC,
  }));
  // Starts from the full price, not from what was paid before. Taking 2 off `adsl` gives 30.99 - 2
  // = 28.99, and its earlier discount of 5 is gone; pass it again to keep it.
  const montantPaye = addEuros([offer.tarifTTC ?? 0, ...avantages.map(({ remiseTTC }) => remiseTTC)]);
  // The price is stored in two places, which have to agree. Both levels are copied, so the plan in
  // `plans` isn't changed for other customers.
  return { ...offer, montantPaye, detailsAbonnement: { ...offer.detailsAbonnement, montantPaye, avantages } };
}

const boxFamily = (idFamilleOffre: string) => ({ famillesOffre: [{ idFamilleOffre }], famillesVente: [] });

/**
 * Common to three mobile plans, which add their data after it. `blocked` limits its calls and so
 * lists its own.
 */
const mobileBrings = {
  'Quota voix': 'illimités en France et en Europe',
  'Quota sms': 'SMS et MMS illimités',
  Tamsic: 'Messagerie vocale',
};

/**
 * `network` is the wording to show, such as 'ADSL', and not the plan's `network` key, which is
 * 'adsl'.
 */
const boxBrings = (network: string) => ({
  'Quota voix': 'illimités vers les fixes en France',
  'Quota Data': 'Internet illimité',
  'Complément Data': `en ${network}`,
  Tamsic: 'Messagerie vocale',
});

/** What the operator sells. */
export const plans = {
  mobile150: plan({
    idOffre: '15020',
    libelle: 'Forfait Pulsarine 150 Go 5G',
    tarifTTC: 23.99,
    brings: {
      ...mobileBrings,
      'Quota Data': '150 Go',
      'Complément Data': 'en France, dont 35 Go utilisables en Europe',
      '5G': '5G incluse',
      Stockage: '100 Go en ligne pour vos photos',
    },
  }),
  unlimited: plan({
    idOffre: '15030',
    libelle: 'Forfait Pulsarine illimité 5G',
    tarifTTC: 39.99,
    brings: {
      ...mobileBrings,
      'Quota Data': 'Illimité',
      'Complément Data': 'en France, dont 50 Go utilisables en Europe',
      '5G': '5G incluse',
    },
  }),
  mobile20: plan({
    idOffre: '15011',
    libelle: 'Forfait N&VOX 20 Go',
    tarifTTC: 10.99,
    brings: {
      ...mobileBrings,
      'Quota Data': '20 Go',
      'Complément Data': 'en France, dont 12 Go utilisables en Europe',
    },
  }),
  blocked: plan({
    idOffre: '15002',
    libelle: 'Forfait bloqué 2h 100 Mo',
    tarifTTC: 4.99,
    brings: {
      'Quota voix': 'limités à 2 heures, en France',
      'Quota sms': 'SMS illimités',
      'Quota Data': '100 Mo',
      'Complément Data': 'en France',
      Tamsic: 'Messagerie vocale',
    },
  }),
  dataKey: plan({
    idOffre: '16100',
    libelle: 'Forfait Internet 50 Go pour clé 4G',
    tarifTTC: 16.99,
    offreDataMobile: true,
    brings: {
      'Quota Data': '50 Go',
      'Complément Data': 'en France',
      Stockage: '100 Go en ligne pour vos fichiers',
    },
  }),
  fibre: plan({
    network: 'fibre',
    idOffre: '17300',
    libelle: 'Kubo Zolv Fibre',
    tarifTTC: 38.99,
    brings: boxBrings('fibre'),
    rent: 3,
    offre: boxFamily('411'),
  }),
  adsl: plan({
    network: 'adsl',
    idOffre: '17100',
    libelle: 'Kubo Corandel',
    tarifTTC: 30.99,
    brings: boxBrings('ADSL'),
    rent: 3,
    discounts: [{ idOffre: '18001', libelle: 'Remise box et mobile', remiseTTC: -5 }],
    offre: boxFamily('310'),
  }),
  box4G: plan({
    network: '4G',
    idOffre: '17400',
    libelle: 'Kubo 4G',
    tarifTTC: 32.99,
    brings: boxBrings('4G'),
    offreData: '4G',
    offreDataMobile: true,
    offreKelmar: true,
  }),
  box5G: plan({
    network: '5G',
    idOffre: '17500',
    libelle: 'Kubo 5G Pro',
    tarifTTC: 42.99,
    brings: boxBrings('5G'),
    offreData: '5G',
    offreDataMobile: true,
  }),
};
