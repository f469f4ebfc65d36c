/*
 * Puts a skeleton, an error with a retry, or the given amounts on view, by the flags that the
 * store keeps for each kind. A retry fetches the periods anew, for calls and videos alike.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { Skeleton } from '@/design/components/Skeleton';

interface PeriodAmountsProps {
  /**
   * Picks the flags in failed and unknown, and the skeleton's size in styles: another kind needs
   * an entry in all three.
   */
  kind: 'voip' | 'vod';
  errorTitle: string;
  children: ReactNode;
}

/** Shows the amounts of a box's calls or videos once they are known: before, they would read as nothing spent. */
export const PeriodAmounts = observer(function PeriodAmounts({
  kind,
  errorTitle,
  children,
}: PeriodAmountsProps) {
  // The fetch is taken off the store and called on its own, so it must not rely on being called as
  // a method.
  const { failed, fetchListePeriodesConsoFixe, unknown } = useStores().listePeriodesConsoFixeStore;
  const client = useProvidedGraphClient();
  return (
    <LoadSwitch
      hasFailed={failed[kind]}
      isLoading={unknown[kind]}
      isEmpty={unknown[kind]}
      errorTitle={errorTitle}
      onRetry={() => fetchListePeriodesConsoFixe(client)}
      skeleton={<Skeleton style={styles[kind]} />}
    >
      {children}
    </LoadSwitch>
  );
});

const styles = StyleSheet.create({
  voip: { height: 28, borderRadius: 6 },
  vod: { height: 130, borderRadius: 6 },
});
