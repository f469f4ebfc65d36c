import { hasFailedField } from '@/core/gateway/failedItems';
import type { Stores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';

type Lines = Stores['myLinesStore'];

// What a screen misses of the line on view. The store, which the start loads, does without it.

/** Whether a list failed, or a part of it. The gateway puts each into a record of its own: `lignes { items }`. */
const hasLostList = <Name extends string>(
  owner: Maybe<{ readonly [name in Name]?: Maybe<object> }>,
  name: Name,
  list = 'items',
): boolean => hasFailedField(owner, name) || hasFailedField<string>(owner?.[name], list);

/** Some of its options, its own or those of partners. */
export const hasLostOptions = ({ detail, heldServices, rawContract }: Lines): boolean =>
  hasLostList(rawContract, 'offresAdditionnelles', 'offresAdditionnelles') ||
  hasLostList(rawContract, 'options') ||
  hasLostList(rawContract, 'partenairesPaiementFactureOperateur', 'offresPartenairesDetenues') ||
  (heldServices.length > 0 && detail('subscribedPartenairesProducts').hasFailed);

/** Some of the options that could be suggested for it. */
export const hasLostSuggestions = ({ detail, rawContract }: Lines): boolean =>
  detail('recommandedOptions').hasFailed ||
  hasLostList(rawContract, 'offresAdditionnellesSouscriptibles', 'offresAdditionnelles');

/** Some of what makes its plan cheaper. */
export const hasLostDiscounts = ({ rawContract }: Lines): boolean =>
  hasFailedField(rawContract?.abonnement?.detailsAbonnement, 'avantages');

/** Some of what it gets for nothing. A plain box has it in its plan, other lines among their offers. */
export const hasLostBenefits = (lines: Lines): boolean =>
  lines.currentContract.isKubo
    ? hasLostDiscounts(lines)
    : hasLostList(lines.rawContract, 'offresAdditionnelles', 'offresAdditionnelles');

/** None of the insurances that came covers its phone, but not all of them did. */
export const hasLostInsurance = ({ currentContractInsured, data }: Lines): boolean =>
  !currentContractInsured && hasLostList(data, 'assurances');

/** Some of the person's lines, among which one may have fibre. */
export const hasLostAccess = ({ data }: Lines): boolean => hasLostList(data, 'lignes');
