/*
 * Turns the advantages that a change of plan gains or loses into lines of text with an amount.
 * Contracts and orders in progress are both reduced to holders and go through linesOf, which
 * filters by pack, merges pairs and drops repeated messages. A last step renames the messages that
 * carry their amount in the name.
 */
import type { Maybe } from '@/core/types/Answered';
import { formatAmount } from '@/core/utils/money';

import type { Advantage, ImpactedContract, OrderInProgress } from '../documents/types';
import { t } from '../wording.fr';
import { isEnding, isStarting } from './secondaryOffers';

export interface ImpactLine {
  message: string;
  remiseTTC?: Maybe<number>;
}

/** The advantages of one line, or of one plan of an order, which has no number yet. */
interface Holder {
  advantages: Maybe<Advantage[]>;
  msisdn?: string;
}

const texts = 'components.ImpactModal.line-recapitulatif';

function getMessage(kind: string, { libelle, remiseTTC }: Advantage, msisdn?: string): string {
  const parameters = {
    msisdn: msisdn ?? '',
    commercialWording: libelle ?? '',
    ttcPrice: remiseTTC == null ? '' : formatAmount(remiseTTC),
  };
  // An undefined number picks the text without a number, whereas an empty one still picks the
  // -msisdn text.
  return t(`${texts}.${kind}${msisdn === undefined ? '' : '-msisdn'}`, parameters);
}

/** Two advantages that replace each other are one change of the discount. */
function pairLine(pair: Advantage[], msisdn?: string): ImpactLine[] {
  const starting = pair.find(isStarting);
  // Two of one action, or a start without an amount, give no line at all. An amount of 0 still
  // counts.
  if (starting?.remiseTTC == null || !pair.some(isEnding)) return [];
  return [{ message: getMessage('discount', starting, msisdn) }];
}

function linesOf(holders: Holder[], packFamille: boolean): ImpactLine[] {
  // Shared by all holders, so the same loss on the same number is told once. Pairs return before
  // this check and can repeat.
  const seen = new Set<string>();
  return holders.flatMap(({ advantages, msisdn }) => {
    // The comparison is strict: an advantage whose packFamille is null is taken neither for true
    // nor for false.
    const taken = advantages?.filter((advantage) => advantage.packFamille === packFamille) ?? [];
    if (taken.length === 2) return pairLine(taken, msisdn);
    return taken.flatMap((advantage) => {
      const message = getMessage(isEnding(advantage) ? 'lose' : 'gain', advantage, msisdn);
      if (seen.has(message)) return [];
      seen.add(message);
      return [{ message, remiseTTC: advantage.remiseTTC }];
    });
  });
}

/** The back end writes the amount into the name of some advantages; the line shows it in a column of its own. */
const withoutAmount = (names: [written: string, shown: string][]) => (line: ImpactLine) => {
  // With a remiseTTC of 5, the message "Gain de Economie P.uX 5e" becomes "Gain de Economie PuX",
  // and the 5 stays in remiseTTC.
  const shown = names.find(([written]) => line.message === `${written} ${line.remiseTTC}e`)?.[1];
  return shown ? { ...line, message: shown } : line;
};

export function processContractsGeneralHelper(
  contracts: ImpactedContract[],
  packFamille: boolean,
): ImpactLine[] {
  const holders = contracts.map(({ opApplicable, msisdn, numeroVoip }) => ({
    advantages: opApplicable?.avantages,
    msisdn: msisdn || numeroVoip || '',
  }));
  return linesOf(holders, packFamille).map(
    withoutAmount([
      ['Gain de Economie P.uX', 'Gain de Economie PuX'],
      ['Perte de Economie P.uX', 'Perte de Economie PuX'],
    ]),
  );
}

export function processCommercialOrdersInProgressHelper(
  orders: OrderInProgress[],
  packFamille: boolean,
): ImpactLine[] {
  const offers = orders.flatMap(({ offresPrincipales }) => offresPrincipales ?? []);
  const names = [t('components.ImpactModal.gain-pux'), t('components.ImpactModal.loss-pux')];
  // No msisdn is given, which selects the texts about an order in progress.
  return linesOf(
    offers.map(({ avantages }) => ({ advantages: avantages })),
    packFamille,
  ).map(withoutAmount(names.map((name) => [name, name])));
}

/** Those without an amount come last. */
export const sortImpactResults = (lines: ImpactLine[]): ImpactLine[] => [
  ...lines.filter(({ remiseTTC }) => remiseTTC != null),
  ...lines.filter(({ remiseTTC }) => remiseTTC == null),
];
