/*
 * Sends the visitor on and draws nothing itself, unless the search for returns fails. In the web
 * area a return already known or found by the list is opened, and without one the visitor goes to
 * the notices. Elsewhere the visitor leaves at once.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { StoreStatus } from '@/core/StoreStatus';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useIsWebArea, useResolverNavigate } from '@/packages/kit';

import { Errors } from '../components/Errors';
import { useStores } from '../stores';

/** Leads whoever has no single return to the notices. The web customer area looks for one first. */
export const RedirectScreen = observer(function RedirectScreen() {
  const { equipementsStore: known, equipmentsFixListStore: list } = useStores();
  const navigate = useResolverNavigate();
  const isWebArea = useIsWebArea();

  async function lookUp() {
    // A known document id spares the request: the store itself carries the `contractId` and `brId`
    // needed below.
    const [found] = known.brId ? [known] : await list.fetch();
    if (found) {
      const { contractId, brId } = found;
      navigate({ name: 'InitRestitution', params: { contractId, brId }, replace: true });
    } else if (list.storeStatus !== StoreStatus.ERROR)
      navigate({ name: 'Notifications', path: '/dashboard?openActivity=true', replace: true });
  }

  function leave() {
    const path = '/mon-compte/dashboard?openActivity=true';
    navigate({ name: 'HomeScreen', path, replace: true });
    navigate({ name: 'Notifications', path, replace: true });
  }

  const redirect = useEffectEvent(() => (isWebArea ? void lookUp() : leave()));
  // Runs once on mount, so a later render does not navigate again. After an error, `lookUp` runs
  // again only through the retry.
  useEffect(() => redirect(), []);

  return list.storeStatus === StoreStatus.ERROR ? <Errors onRetry={lookUp} /> : null;
});
