/*
 * Answers what a line has been charged beside its plan, the data refills it bought, the periods of
 * a box's counters and the carbon impact of a use. The first three find the contract through
 * ofContract and take the charges from its record, with an empty list where nothing is held. The
 * carbon field needs no contract: it converts the quantity in its arguments and adds fixed
 * averages.
 */
import type { Contract } from '@/core/types/contract';
import { CarbonImpactCode } from '@/modules/consumption/enums';
import type { BoxPeriod } from '@/modules/consumption/types';

import { totalOfSections, totalOfVideos } from '../people/charges';
import { monthsFromNow } from '../people/dates';
import { recordOf } from '../people/lines';
import { GatewayError } from './GatewayError';
import { ofContract } from './RootField';
import type { RootFields } from './RootField';

/** The periods of one of a box's counters, the oldest first. Nothing was paid for in the earlier one. */
function periodsOf(contract: Contract, type: unknown): BoxPeriod[] {
  // A contract without this follow-up gives an empty object, so it ends in the refusal below and
  // not in a TypeError.
  const { compteursConso, dateDebutConso, dateReinitialisation } = contract.suiviConsoFixe ?? {};
  const counter = compteursConso?.find(({ typeConsoFixe }) => typeConsoFixe === type);
  if (!counter) throw new GatewayError('Compteur inconnu');
  const { charges } = recordOf(contract);
  // Worked out for any type of counter, but only handed over when the type is VOD.
  const videos = { montantTotalTTC: totalOfVideos(charges), consoVOD: charges.videos ?? [] };
  return [
    { dateDebut: monthsFromNow(-2), dateFin: dateDebutConso },
    {
      dateDebut: dateDebutConso,
      dateFin: dateReinitialisation,
      consoFixeDetailleeVOIP: type === 'VOIP' ? { montantTotalTTC: counter.montantTotalTTC } : null,
      consoFixeDetailleeVOD: type === 'VOD' ? videos : null,
    },
  ];
}

/**
 * Turns grams of CO2 into kilometres by car: 1090 g make 5 km.
 */
const gramsPerKilometre = 218;

/**
 * Sent whole with each carbon answer, whatever the arguments.
 */
const averages = [
  { cle: CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_MOBILE, unite: 'g', valeur: 410 },
  { cle: CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_BOX4G, unite: 'g', valeur: 3600 },
  { cle: CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_BOX5G, unite: 'g', valeur: 4300 },
  { cle: CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_GALET, unite: 'g', valeur: 720 },
  { cle: CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_FAI, unite: 'g', valeur: 3960 },
  { cle: CarbonImpactCode.AVERAGE_MONTHLY_CUSTOMER_FAI_DATA, unite: 'Go', valeur: 220 },
];

/** What a line's use has cost: its customer beside the plan, and the climate. */
export const chargeFields: RootFields = {
  consulterDetailUsagesHorsForfait: ofContract((contract) => {
    const { charges } = recordOf(contract);
    return { montantTotalHorsForfaitTTC: totalOfSections(charges), sections: charges.sections ?? [] };
  }),
  consulterRechargesDataAchetees: ofContract((contract) => ({
    items: recordOf(contract).charges.refills ?? [],
  })),
  consulterListePeriodeConsoFixe: ofContract((contract, { args }) => ({
    periode: periodsOf(contract, args.typeConsoFixe),
  })),
  consulterImpactCarbone({ args }) {
    // Keeps three decimals: 1000 / 218 gives 4.587. toFixed returns a text, so the outer Number
    // makes it a number again. A missing quantity counts as 0.
    const valeur = Number((Number(args.equivalentGrammeCO2 ?? 0) / gramsPerKilometre).toFixed(3));
    return {
      convertisseursCarbone: [{ cle: CarbonImpactCode.CAR_DISTANCE, unite: 'km', valeur, type: 'TRANSPORT' }],
      donneesReference: averages,
    };
  },
};
