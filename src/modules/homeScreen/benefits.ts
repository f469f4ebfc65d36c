import type { Maybe } from '@/core/types/Answered';
import type { Benefit, SubscriptionBenefits } from '@/core/types/benefits';

/** What a contract costs less; nothing for one that has no benefits. */
export const benefitsOf = (benefits: SubscriptionBenefits | null, contractId: string): Maybe<Benefit[]> =>
  benefits?.contrats?.find(({ noReference }) => noReference === contractId)?.avantages;

/** What it costs less for having several lines. */
export const familyBenefitOf = (
  benefits: SubscriptionBenefits | null,
  contractId: string,
): Benefit | undefined =>
  contractId ? benefitsOf(benefits, contractId)?.find(({ packFamille }) => packFamille) : undefined;
