/*
 * Describes the eligibility answer for duplicates and turns its parts into values for display: the
 * modes on offer, the billing address and the collector. The fields may be missing, so the mappers
 * leave out what is not there. `DuplicatesStore` calls them from its getters.
 */
import type { Answered } from '@/core/types/Answered';

import type { RestAction } from '../billing/links';
import { getDisplayMode } from '../billing/receptionModes';
import { format } from '../priceFormat';

type OfferedMode = Answered<{ typeModeReception: string; montantTTC: number }>;
type Collector = Answered<{ nom: string; email: string }>;
type BillingAddress = Answered<
  Record<'numero' | 'rue' | 'complementAdresse1' | 'complementAdresse2' | 'codePostal' | 'ville', string>
>;

export type Eligibility = Answered<{
  modesReception: OfferedMode[];
  adresseFacturation: BillingAddress;
  emailContact: string;
  agenceRecouvrement: Collector;
  _actions: Answered<{ posterDemandeDuplicata: RestAction }>;
}>;

export type EligibilityAnswer = Answered<{ duplicataDocument: Answered<{ eligibilite: Eligibility }> }>;

/**
 * Missing parts leave no stray space: '3', undefined and 'rue Haute' give '3 rue Haute'.
 */
const lineOf = (...parts: unknown[]) => parts.filter(Boolean).join(' ');

/**
 * A price of 0 is formatted and marked free, while a missing price gives no amount and is not
 * called free.
 */
export const mapReceptionMode = ({ typeModeReception, montantTTC }: OfferedMode) => ({
  type: getDisplayMode(typeModeReception),
  amount: typeof montantTTC === 'number' ? format(montantTTC) : '',
  free: montantTTC === 0,
});

export function mapAddress(address: BillingAddress) {
  // The key is left out when both complements are missing, so a view need not check for a blank
  // line.
  const secondLine = lineOf(address.complementAdresse1, address.complementAdresse2);
  return {
    firstLine: lineOf(address.numero, address.rue),
    ...(secondLine && { secondLine }),
    lastLine: lineOf(address.codePostal, address.ville),
  };
}

export const mapCollector = ({ nom, email }: Collector) => ({ name: nom, email });
