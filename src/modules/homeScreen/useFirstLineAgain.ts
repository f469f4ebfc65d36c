import { useIsFocused } from '@react-navigation/native';
import { runInAction } from 'mobx';
import { useEffect, useRef } from 'react';

import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

/**
 * Whoever uses somebody else's lines sees one of them, and has no list to choose another from. A link may show them
 * another one: the next visit brings the first one back, unless a link to this very screen names a line.
 */
export function useFirstLineAgain(): void {
  const { lineSelectoreStore } = useStores();
  const { isDelegatedOrRestricted } = useProfileRights();
  const isFocused = useIsFocused();
  const params = useRouteParams<'HomeScreen'>();
  const paramsBefore = useRef(params);

  const follow = useEffectEvent((isVisit: boolean) => {
    const isLineNamed = params !== paramsBefore.current && !!params?.contractId;
    if (!isVisit) paramsBefore.current = params;
    else if (isDelegatedOrRestricted && !isLineNamed)
      runInAction(() => (lineSelectoreStore.currentContractId = undefined));
  });
  useEffect(() => follow(isFocused), [isFocused]);
}
