import { useEffect, useState } from 'react';

import { Screen } from '@/components/screen/Screen';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { ToasterProvider } from '@/design/editions/restitution';
import { PackageProviders, RouteProvider, RouteResolver, useIsWebArea, useOauth } from '@/packages/kit';
import type { PackageProps } from '@/packages/kit';

import { Failure } from './components/Errors';
import { Modal } from './components/Modal';
import { kit } from './kit';
import type { RestitutionPlatform } from './platform';
import { routes } from './routes';
import type { DueReturn } from './rules';
import { EquipmentsSkeleton } from './screens/EquipmentsScreen';
import { ReturnChoice } from './screens/ReturnChoice';
import { createStore, initStore, lookUpReturns, StoreProvider } from './stores';
import type { ReturnIds, Stores } from './stores';
import { t } from './wording.fr';

export interface AppProps extends PackageProps {
  /** Without both, what is due is looked up: of the contract, if that is given, or else of the person. */
  contractId?: string;
  brId?: string;
  platformHandler: RestitutionPlatform;
}

type Start = 'waiting' | 'failed' | { returns: DueReturn[] } | { stores: Stores; isFound: boolean };

async function startOf(ids: ReturnIds): Promise<Start> {
  if (ids.contractId && ids.brId) return { stores: await initStore(ids), isFound: true };
  const returns = await lookUpReturns(ids);
  const [only, another] = returns;
  if (another) return { returns };
  if (only) return { stores: await initStore({ ...ids, ...only }), isFound: true };
  return { stores: createStore({ ...ids, contractId: '', brId: '', folderId: '' }), isFound: false };
}

/** Looks the return up once per mounting, and again after a failure. Of several, the customer chooses one. */
function useStart(given: ReturnIds) {
  const [ids, setIds] = useState(given);
  const [start, setStart] = useState<Start>('waiting');

  async function lookUp() {
    setStart(await startOf(ids).catch(() => 'failed' as const));
  }

  function choose({ contractId, brId }: DueReturn) {
    setStart('waiting');
    setIds({ ...ids, contractId, brId });
  }

  const begin = useEffectEvent(() => void lookUp());
  useEffect(() => begin(), [ids]);
  return { start, lookUp, choose };
}

function Content(props: AppProps) {
  const { user } = useOauth();
  const isWebArea = useIsWebArea();
  const { personId = user.personId ?? '', contractId = '', brId = '' } = props;
  const { start, lookUp, choose } = useStart({ personId, contractId, brId });

  if (typeof start === 'string' || 'returns' in start) {
    return (
      <Screen
        header={isWebArea ? 'none' : 'bar'}
        title={t('routes.equipment-restitution.title')}
        background="white"
      >
        {start === 'waiting' && <EquipmentsSkeleton />}
        {start === 'failed' && <Failure onRetry={lookUp} />}
        {typeof start === 'object' && <ReturnChoice returns={start.returns} onChoose={choose} />}
      </Screen>
    );
  }
  const initialRouteName = start.isFound ? props.initialRouteName : 'RedirectScreen';
  return (
    <StoreProvider value={start.stores}>
      <RouteProvider {...props} routes={routes} initialRouteName={initialRouteName} customModal={Modal}>
        <ToasterProvider>
          <RouteResolver />
        </ToasterProvider>
      </RouteProvider>
    </StoreProvider>
  );
}

/** The return of a box and of what came with it, in four steps. */
export const App = (props: AppProps) => (
  <PackageProviders kit={kit} {...props}>
    <Content {...props} />
  </PackageProviders>
);
