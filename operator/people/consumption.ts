import type {
  BoxConsumption,
  BoxCounter,
  DataCounter,
  MobileConsumption,
  VoiceCounter,
} from '@/core/types/consumption';
import type { Contract } from '@/core/types/contract';

import { daysFromNow, midnightIn } from './dates';
import { plans } from './plans';
import type { Plan } from './plans';

export const gigabytes = (count: number): number => Math.round(count * 1024 ** 3);
export const minutes = (count: number): number => Math.round(count * 60);

export const zones = (...codes: string[]) => codes.map((codeZoneGeographique) => ({ codeZoneGeographique }));

/** Every line is in the middle of its period. */
const period = () => ({
  dateDebutConso: midnightIn(-18),
  dateReleve: daysFromNow(0),
  dateReinitialisation: midnightIn(12),
});

/** A counter of data in France, in gigabytes. Without a total it is unlimited. */
export const dataCounter = (used: number, total?: number, facts?: DataCounter): DataCounter => ({
  type: 'PRINCIPALE',
  libelleCompteur: 'Internet en France',
  quantiteConsommee: gigabytes(used),
  quantiteTotale: total ? gigabytes(total) : -1,
  typeBlocage: total ? 'BLOCAGE' : 'ILLIMITE_AFFICHE',
  unite: 'OCTET',
  modeValorisation: 'DECOMPTE',
  priorite: 1,
  zonesGeographiques: zones('FR'),
  ...facts,
});

/** The part of the main counter that may be used abroad. */
export const roamingCounter = (used: number, total: number): DataCounter =>
  dataCounter(used, total, {
    type: 'ADDITIONNELLE',
    libelleCompteur: "Internet depuis l'Europe et les DOM",
    modeValorisation: 'LIE_AU_COMPTEUR_PRINCIPAL',
    zonesGeographiques: zones('EUR', 'DOM'),
  });

/** A counter of calls, in minutes. Without a total it is unlimited. */
export const voiceCounter = (used: number, total?: number, facts?: VoiceCounter): VoiceCounter => ({
  type: 'PRINCIPALE',
  libelleCompteur: 'Appels en France',
  quantiteConsommee: minutes(used),
  quantiteTotale: total ? minutes(total) : -1,
  typeBlocage: total ? 'BLOCAGE' : 'ILLIMITE',
  unite: 'SECONDE',
  ...facts,
});

export function mobileUse(data: DataCounter[], calls: VoiceCounter[], outOfPlan = 0): MobileConsumption {
  const used = (data[0]?.quantiteConsommee ?? 0) / gigabytes(1);
  return {
    ...period(),
    impactCarbone: { equivalentGrammeCO2: Math.round(used * 24) },
    compteursConsoDATA: data,
    compteursConsoVOIX: calls,
    horsForfait: { montantTotalHorsForfaitTTC: outOfPlan },
  };
}

/** A box through which nothing was paid for. */
const freeOfCharge = (): BoxCounter[] => [
  {
    typeConsoFixe: 'VOIP',
    montantTotalTTC: 0,
    compteursConsoOptionnelVOIP: [
      { libelle: 'Appels vers les fixes', illimite: true, quantiteConsommee: minutes(47), quantiteTotal: 0 },
    ],
  },
  { typeConsoFixe: 'VOD', montantTotalTTC: 0 },
];

/** A box's data, in gigabytes, and its other counters. A plan may also leave open what it allows. */
export function boxUse(used: number, counters = freeOfCharge(), illimite = true): BoxConsumption {
  const data = { libelle: 'Internet', illimite, quantiteConsommee: gigabytes(used), quantiteTotal: 0 };
  return {
    ...period(),
    impactCarbone: { equivalentGrammeCO2: Math.round(used * 18) },
    compteursConso: [
      { typeConsoFixe: 'DATA', montantTotalTTC: 0, compteursConsoOptionnelVOIP: [data] },
      ...counters,
    ],
  };
}

/** In gigabytes: what a plan brings in all, and of that abroad. A plan without a total is unlimited. */
const allowances = new Map<Plan['idOffre'], { total?: number; abroad?: number }>([
  [plans.mobile150.idOffre, { total: 150, abroad: 35 }],
  [plans.mobile20.idOffre, { total: 20, abroad: 12 }],
  [plans.unlimited.idOffre, { abroad: 50 }],
  [plans.blocked.idOffre, { total: 100 / 1024 }],
  [plans.dataKey.idOffre, { total: 50 }],
  [plans.box4G.idOffre, { total: 200 }],
]);

/** What a line in service has used when nothing else is said of it; no two of a customer's have used the same. */
export function ordinaryUse(id: string, plan: Plan): Contract {
  const share = 0.2 + (Number(id) % 9) * 0.06;
  if (plan.network === 'fibre' || plan.network === 'adsl') return { suiviConsoFixe: boxUse(share * 500) };

  const { total, abroad } = allowances.get(plan.idOffre) ?? {};
  const used = share * (total ?? 200);
  const data = [dataCounter(used, total), ...(abroad ? [roamingCounter(used / 10, abroad)] : [])];
  const isPhone = !plan.network && !plan.offreDataMobile;
  const suiviConsoMobile = mobileUse(data, isPhone ? [voiceCounter(share * 600)] : []);
  if (!plan.network) return { suiviConsoMobile };
  // A box on the mobile network counts its data as a phone does, and the rest as a box.
  return { suiviConsoMobile, suiviConsoFixe: { ...period(), compteursConso: freeOfCharge() } };
}
