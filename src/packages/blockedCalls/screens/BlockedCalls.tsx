/*
 * Shows the blocked calls of one line, fetched again whenever the number or the contract changes.
 * The number comes from the route in the web area and from the store elsewhere. The observed store
 * then decides between skeleton, empty notice and list, and whether the page tag is due.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { StoreStatus } from '@/core/StoreStatus';
import { useIsWebArea, useResolverParams, useTags } from '@/packages/kit';

import { BlockedCallsSkeleton } from '../components/BlockedCallsSkeleton';
import { Calls } from '../components/Calls';
import { EmptyList } from '../components/EmptyList';
import { pageTagOf } from '../rules';
import { useStore } from '../stores';

export const BlockedCalls = observer(function BlockedCalls() {
  const store = useStore('blockedCallsStore');
  const isWebArea = useIsWebArea();
  const { contractId, msisdn } = useResolverParams() ?? {};
  const number = isWebArea ? (msisdn ?? '') : store.number;

  useEffect(() => {
    if (isWebArea) store.setContractId(contractId);
    void store.fetchData(number);
  }, [store, isWebArea, contractId, number]);

  // Once per store, however often its calls are fetched.
  const isLoading = store.status === StoreStatus.OFFLINE || store.status === StoreStatus.LOADING;
  const isTagDue = !isLoading && !store.hasSendTracking;
  useTags(pageTagOf(store, msisdn), isTagDue);
  // Marking waits for an effect, so the render that hands a true isTagDue to useTags is finished
  // before the flag turns false.
  useEffect(() => {
    if (isTagDue) store.markTracked();
  }, [store, isTagDue]);

  // Calls already held stay on screen during another fetch.
  if (isLoading && !store.blockedNumbers?.length) return <BlockedCallsSkeleton />;
  return store.hasEmptyList ? <EmptyList /> : <Calls onRetry={() => store.fetchData(number)} />;
});
