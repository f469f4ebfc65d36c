import { hasFailedField, hasFailedIn } from '@/core/gateway/failedItems';
import type { Stores } from '@/core/stores';

type Lines = Stores['myLinesStore'];

// What a screen misses of the line on view. The store, which the start loads, does without it.

/** Some of its options, its own or those of partners. */
export const hasLostOptions = ({ detail, heldServices, rawContract }: Lines): boolean =>
  hasFailedIn(rawContract, 'offresAdditionnelles', 'offresAdditionnelles') ||
  hasFailedIn(rawContract, 'options', 'items') ||
  hasFailedIn(rawContract, 'partenairesPaiementFactureOperateur', 'offresPartenairesDetenues') ||
  (heldServices.length > 0 && detail('subscribedPartenairesProducts').hasFailed);

/** Some of the options that could be suggested for it. */
export const hasLostSuggestions = ({ detail, rawContract }: Lines): boolean =>
  detail('recommandedOptions').hasFailed ||
  hasFailedIn(rawContract, 'offresAdditionnellesSouscriptibles', 'offresAdditionnelles');

/** Some of what makes its plan cheaper. */
export const hasLostDiscounts = ({ rawContract }: Lines): boolean =>
  hasFailedField(rawContract?.abonnement?.detailsAbonnement, 'avantages');

/** Some of what it gets for nothing. A plain box has it in its plan, other lines among their offers. */
export const hasLostBenefits = (lines: Lines): boolean =>
  lines.currentContract.isKubo
    ? hasLostDiscounts(lines)
    : hasFailedIn(lines.rawContract, 'offresAdditionnelles', 'offresAdditionnelles');

/** None of the insurances that came covers its phone, but not all of them did. */
export const hasLostInsurance = ({ currentContractInsured, data }: Lines): boolean =>
  !currentContractInsured && hasFailedIn(data, 'assurances', 'items');

/** Some of the person's lines, among which one may have fibre. */
export const hasLostAccess = ({ data }: Lines): boolean => hasFailedIn(data, 'lignes', 'items');
