import type { LinkFacts } from '@/core/deepLinks/deepLinkFallbackConfig';
import type { RootStore } from '@/core/stores';
import { isMobile } from '@/core/utils/lineTypes';
import { isBoxReachable } from '@/modules/boxHandler/loaders';
import { findLineWithEsim } from '@/modules/esim';
import { profileRightsOf } from '@/screenHelpers/customer/useProfileRights';

type Facts = {
  [Name in keyof LinkFacts]?: (stores: RootStore, contractId?: string) => LinkFacts[Name];
};

/**
 * What the rules for links are told about the customer, and the line that the link names. A feature adds the facts that
 * it alone knows.
 */
export const facts: Facts = {
  esimContractId: findLineWithEsim,
  isBoostDataEnabled: ({ lineSelectoreStore, myLinesStore }) =>
    isMobile(lineSelectoreStore.currentContract) &&
    !profileRightsOf(lineSelectoreStore.clientCategorySolvanta).isRestricted &&
    myLinesStore.shouldDisplayBoostCard,
  currentContractId: ({ lineSelectoreStore }) => lineSelectoreStore.currentContractId,
  isCurrentContractMobile: ({ lineSelectoreStore }) => isMobile(lineSelectoreStore.currentContract),
  isFirstLaunch: ({ appFlowStore }) => appFlowStore.isFirstLaunch,
  isHolder: ({ lineSelectoreStore }) => profileRightsOf(lineSelectoreStore.clientCategorySolvanta).isHolder,
  isKuboAvailable: isBoxReachable,
  lineSelectoreStore: ({ lineSelectoreStore }) => lineSelectoreStore,
  mayHaveKubo: (stores) =>
    stores.lineSelectoreStore.accountHasKubo || stores.lineSelectoreStore.hasFailed || isBoxReachable(stores),
  mobileContractId: ({ lineSelectoreStore }) => lineSelectoreStore.mobileContractId,
};
