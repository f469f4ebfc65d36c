import type { Contract } from '@/core/types/contract';
import { addEuros } from '@/core/utils/money';

import { GatewayError } from '../../gateway/GatewayError';
import { plans } from '../../people/plans';

/** What comes with a plan. A discount has a negative price. */
interface Extra {
  idOffre: string;
  typeOffre: string;
  libelleCommercial: string;
  tarifTTC: number;
  /** For how many months, if it ends. */
  months?: number;
}

export interface PlanOnSale {
  id: string;
  name: string;
  price: number;
  /** The id of its sales family. */
  family: string;
  data: string;
  dataAbroad: string;
  extras?: Extra[];
  /** In months. */
  commitment?: number;
}

/** Only a plan of this family gives the customer's other lines their family discounts. */
export const mainFamily = '770';

const known = (plan: (typeof plans)[keyof typeof plans]) => ({
  id: plan.idOffre ?? '',
  name: plan.libelle ?? '',
  price: plan.tarifTTC ?? 0,
});

const roaming: Extra = {
  idOffre: '12830',
  typeOffre: 'OPTION',
  libelleCommercial: 'Europe et DOM',
  tarifTTC: 0,
};

export const plansOnSale: PlanOnSale[] = [
  {
    id: '15015',
    name: 'Forfait Pulsarine 50 Go',
    price: 17.99,
    family: mainFamily,
    data: '50 Go',
    dataAbroad: '20 Go',
  },
  { ...known(plans.mobile150), family: mainFamily, data: '150 Go', dataAbroad: '35 Go' },
  {
    id: '15025',
    name: 'Forfait Pulsarine 250 Go 5G',
    price: 34.99,
    family: mainFamily,
    data: '250 Go',
    dataAbroad: '40 Go',
    commitment: 12,
    extras: [
      {
        idOffre: '18010',
        typeOffre: 'AVANTAGE',
        libelleCommercial: 'Remise fidélité',
        tarifTTC: -3,
        months: 12,
      },
      { idOffre: '12901', typeOffre: 'BONUS', libelleCommercial: 'Bonus cinéma', tarifTTC: 0 },
      roaming,
    ],
  },
  { ...known(plans.unlimited), family: mainFamily, data: 'Internet illimité', dataAbroad: '50 Go' },
  { ...known(plans.mobile20), family: '772', data: '20 Go', dataAbroad: '12 Go' },
  {
    id: '15012',
    name: 'Forfait N&VOX 100 Go',
    price: 14.99,
    family: '772',
    data: '100 Go',
    dataAbroad: '18 Go',
    extras: [roaming],
  },
  { ...known(plans.blocked), family: '774', data: '100 Mo', dataAbroad: '100 Mo' },
  {
    id: '15040',
    name: 'Forfait évolutif 20 à 80 Go',
    price: 12.99,
    family: '775',
    data: '20 à 80 Go',
    dataAbroad: '15 Go',
  },
];

export const findPlan = (id: unknown): PlanOnSale | undefined => plansOnSale.find((plan) => plan.id === id);

export function planOf(id: unknown): PlanOnSale {
  const plan = findPlan(id);
  if (!plan) throw new GatewayError('Offre inconnue');
  return plan;
}

export const heldPlanOf = (contract: Contract): PlanOnSale => planOf(contract.abonnement?.idOffre);

/** Each month, with its discounts. */
export const monthlyPriceOf = ({ price, extras = [] }: PlanOnSale): number =>
  addEuros([price, ...extras.map(({ tarifTTC }) => tarifTTC)]);

export const describePlan = ({ id, name, data, dataAbroad }: PlanOnSale) => ({
  gencode: id,
  sku: `FORFAIT-${id}`,
  name,
  data_envelope: `<b>${data}</b>`,
  from_abroad: `en France, dont ${dataAbroad} utilisables en Europe`,
  sms_mms: '<p>Appels, SMS et MMS illimités</p>',
  international_call: "<p>Appels illimités depuis l'Europe et les DOM</p>",
  description: `<p>${data} en France, dont ${dataAbroad} utilisables en Europe. Appels, SMS et MMS illimités.</p>`,
});
