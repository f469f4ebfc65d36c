import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { UserRightSolvanta } from '@/core/UserRight';

/** Exactly one of them holds. */
interface ProfileFlags {
  isHolder: boolean;
  isDelegated: boolean;
  isRestricted: boolean;
  /** The person's right is not known. */
  isOther: boolean;
}

export interface ProfileRights extends Omit<ProfileFlags, 'isOther'> {
  isDelegatedOrRestricted: boolean;
  isHolderOrDelegated: boolean;
  profileRights: ProfileFlags;
}

/** What a right allows. Its case doesn't matter. */
export function profileRightsOf(right: Maybe<string>): ProfileRights {
  const is = (wanted: UserRightSolvanta) => right?.toUpperCase() === wanted.toUpperCase();
  const isHolder = is(UserRightSolvanta.HOLDER);
  const isDelegated = is(UserRightSolvanta.DELEGATED);
  const isRestricted = is(UserRightSolvanta.RESTRICTED);
  const isDelegatedOrRestricted = isDelegated || isRestricted;
  return {
    isHolder,
    isDelegated,
    isRestricted,
    isDelegatedOrRestricted,
    isHolderOrDelegated: isHolder || isDelegated,
    profileRights: {
      isHolder,
      isDelegated,
      isRestricted,
      isOther: !isHolder && !isDelegatedOrRestricted,
    },
  };
}

/** What the person may do on the account or, as asked, on the current line. */
export function useProfileRights(forCurrentLine = false): ProfileRights {
  const { lineSelectoreStore, myLinesStore } = useStores();
  return profileRightsOf(
    forCurrentLine
      ? myLinesStore.currentContract.profileRightsSolvanta
      : lineSelectoreStore.clientCategorySolvanta,
  );
}
