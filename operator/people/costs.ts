import type { Contract } from '@/core/types/contract';
import type { Maybe } from '@/core/types/Answered';
import { addEuros } from '@/core/utils/money';

import { totalOfVideos } from './charges';
import type { Charges } from './charges';
import { partnerServices } from './options';

/**
 * What a line costs, read from its contract as it stands. The price of an offer and the rows of a bill both come
 * from here, so whatever changes a contract changes both.
 */

/** A row of a bill, in euros with taxes. */
export interface Cost {
  /** The plan with what belongs to it, calls and data beside it, services of others, or anything else. */
  type: 'ABONN' | 'COMM' | 'TIERS' | 'AUTRE';
  libelle: string;
  montant: number;
}

/** A row, unless it costs nothing. */
const cost = (type: Cost['type'], libelle: Maybe<string>, montant: Maybe<number>): Cost[] =>
  montant ? [{ type, libelle: libelle ?? '', montant }] : [];

const isRunning = ({ statut }: { statut?: Maybe<string> }) =>
  statut !== 'RESILIEE' && statut !== 'EN_COURS_SOUSCRIPTION';

export const totalOf = (costs: Cost[]): number => addEuros(costs.map(({ montant }) => montant));

/** The offer, each month: the plan less its discounts, the rent of a box, and the options. */
export function offerCostsOf({ abonnement, offresAdditionnelles, options }: Contract): Cost[] {
  const details = abonnement?.detailsAbonnement;
  const mobileOptions = (offresAdditionnelles?.offresAdditionnelles ?? []).filter(isRunning);
  const boxOptions = [...(details?.options ?? []), ...(options?.items ?? []).filter(isRunning)];
  return [
    ...cost('ABONN', abonnement?.libelle, abonnement?.tarifTTC),
    ...(details?.avantages ?? []).flatMap(({ libelle, remiseTTC }) => cost('ABONN', libelle, remiseTTC)),
    ...boxOptions.flatMap(({ libelle, montantTTC }) => cost('ABONN', libelle, montantTTC)),
    ...mobileOptions.flatMap((option) => cost('ABONN', option.libelleCommercial, option.montantPayeTTC)),
  ];
}

function serviceCostsOf({ partenairesPaiementFactureOperateur: services }: Contract): Cost[] {
  const held = (services?.offresPartenairesDetenues ?? []).filter(isRunning).map(({ idOffre }) => idOffre);
  return Object.values(partnerServices)
    .filter(({ sku }) => held.includes(sku))
    .flatMap(({ name, price }) => cost('TIERS', name, price));
}

/** The section of the out-of-plan charges that holds the operator's own. */
const communications = '0';

/** A bill has one row for all that was bought from others. */
const thirdPartyTotalOf = ({ sections }: Charges): number =>
  addEuros(
    (sections ?? []).map(({ codeSection, montantTotalSectionTTC }) =>
      codeSection === communications ? 0 : (montantTotalSectionTTC ?? 0),
    ),
  );

const chargeCostsOf = (charges: Charges): Cost[] => [
  ...(charges.sections ?? []).flatMap(({ codeSection, libelle, montantTotalSectionTTC }) =>
    codeSection === communications ? cost('COMM', libelle, montantTotalSectionTTC) : [],
  ),
  ...cost('TIERS', 'Vos services fournis par des tiers', thirdPartyTotalOf(charges)),
  // A boost that the plan includes has its row too, at no price.
  ...(charges.refills ?? []).map(({ libelle, prixAchat }): Cost => ({
    type: 'AUTRE',
    libelle: libelle ?? '',
    montant: prixAchat ?? 0,
  })),
  ...cost('COMM', 'Appels hors forfait', charges.calls),
  ...cost('AUTRE', 'Vidéo à la demande', totalOfVideos(charges)),
  ...cost('TIERS', 'Achats de contenus', charges.contents),
];

/** All that a bill says of a line, for a period in which it had these charges. */
export const costsOf = (contract: Contract, charges: Charges = {}): Cost[] => [
  ...offerCostsOf(contract),
  ...serviceCostsOf(contract),
  ...chargeCostsOf(charges),
];
