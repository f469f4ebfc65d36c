import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';

import { reloadLines } from '../reloadLines';
import { useLineDetails } from '../useLineDetails';

/** The modal frame of a screen about the current line. Its children are shown once that line is known. */
export const LineDetailScreen = observer(function LineDetailScreen(props: {
  title: string;
  children: ReactNode;
}) {
  useLineDetails([]);
  const stores = useStores();
  const client = useProvidedGraphClient();
  const { currentContract, isError, isLoading } = stores.myLinesStore;
  return (
    <Screen header="modal" title={props.title}>
      <LoadSwitch
        hasFailed={isError}
        isLoading={isLoading}
        isEmpty={!currentContract.id}
        onRetry={() => reloadLines(stores, client)}
      >
        {props.children}
      </LoadSwitch>
    </Screen>
  );
});
