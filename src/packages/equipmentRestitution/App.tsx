import { useEffect, useState } from 'react';

import { Screen } from '@/components/screen/Screen';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { ToasterProvider } from '@/design/editions/restitution';
import { PackageProviders, RouteProvider, RouteResolver, useIsWebArea, useOauth } from '@/packages/kit';
import type { PackageProps } from '@/packages/kit';

import { Failure } from './components/Errors';
import { Modal } from './components/Modal';
import { kit } from './kit';
import type { RestitutionPlatform } from './platform';
import { routes } from './routes';
import { createStore, initStore, StoreProvider } from './stores';
import type { ReturnIds, Stores } from './stores';
import { t } from './wording.fr';

export interface AppProps extends PackageProps {
  /** Without both, the person's only return is looked up. */
  contractId?: string;
  brId?: string;
  platformHandler: RestitutionPlatform;
}

type Start = 'waiting' | 'failed' | { stores: Stores; isFound: boolean };

/** Looks the return up once per mounting, and again after a failure. */
function useStart(ids: ReturnIds) {
  const [start, setStart] = useState<Start>('waiting');

  async function lookUp() {
    try {
      const found = await initStore(ids);
      const stores = found ?? createStore({ personId: ids.personId, contractId: '', brId: '', folderId: '' });
      setStart({ stores, isFound: !!found });
    } catch {
      setStart('failed');
    }
  }

  const begin = useEffectEvent(() => void lookUp());
  useEffect(() => begin(), []);
  return { start, lookUp };
}

function Content(props: AppProps) {
  const { user } = useOauth();
  const isWebArea = useIsWebArea();
  const { personId = user.personId ?? '', contractId = '', brId = '' } = props;
  const { start, lookUp } = useStart({ personId, contractId, brId });

  if (start === 'waiting' || start === 'failed') {
    return (
      <Screen
        header={isWebArea ? 'none' : 'bar'}
        title={t('routes.equipment-restitution.title')}
        background="white"
      >
        {start === 'failed' ? <Failure onRetry={lookUp} /> : <SkeletonBoxes heights={[96, 200, 200]} />}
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
