import type { RootStore } from '@/core/stores';
import { handOn } from '@/core/utils/handOn';

import { LineBoosts } from './LineBoosts';
import { LineOptions } from './LineOptions';
import { LinePhone } from './LinePhone';
import { LineRights } from './LineRights';
import { LineUser } from './LineUser';
import { MyLinesStore } from './MyLinesStore';

declare module '@/core/stores' {
  interface Stores {
    myLinesStore: ReturnType<typeof createMyLinesStore>;
  }
}

/** The store of the person's lines, which offers what its parts know as its own. */
export function createMyLinesStore(rootStore: RootStore) {
  const store = new MyLinesStore(rootStore);
  const withBoosts = handOn(store, new LineBoosts(rootStore, store.details.rechargesDataAchetables), [
    'alerteBoostData',
    'availableBoostDuration',
    'availableBoostRemaining',
    'availableBoostVolume',
    'availableBoostVolumeUnit',
    'boostOrders',
    'boostSuccess',
    'createOrder',
    'gencodeId',
    'hasLostCredit',
    'hasOnGoingBoost',
    'includedBoostNumber',
    'isOnGoingBoostData',
    'shouldDisplayBoostCard',
    'unitDurationValidity',
  ]);
  const withOptions = handOn(withBoosts, new LineOptions(store), [
    'allSubscribedContract',
    'heldServices',
    'partenairesOptionsContracts',
  ]);
  const withPhone = handOn(withOptions, new LinePhone(store, rootStore.kaleon), [
    'currentContractAssuranceItem',
    'currentContractInsured',
    'currentContractInsuranceType',
    'currentIccid',
    'currentSimListItem',
    'insurancePersonEligibility',
    'insurances',
    'profileOrders',
    'recommendedTerminals',
    'simList',
  ]);
  const withRights = handOn(withPhone, new LineRights(store), [
    'currentContractChangeEligibility',
    'hasEligibilityError',
    'hasFibre',
    'isElligibleToFiber',
    'isEligibilityLoaded',
    'isEligibleToChangeUser',
    'notPackageChangeEligibileList',
    'packageChangeEligibileList',
    'packageChangeEligibilityArray',
  ]);
  return handOn(withRights, new LineUser(store), ['address', 'fullName', 'kuboEmail', 'userLine']);
}
