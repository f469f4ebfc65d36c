import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { useStores } from '@/core/stores';
import { useIgnoredBackKey } from '@/screenHelpers/screen/useBackKey';

import { useWifiRelease } from '../scan/useWifiRelease';
import { t } from '../setUp/wording.fr';
import { BoxStack } from './BoxStack';
import { setUpRoutes } from './setUpRoutes';

/** Leads from the box's label to its administration. With `handleKubo` it stands in for the box's home. */
export const SetUpNavigator = observer(function SetUpNavigator({
  handleKubo = false,
}: {
  handleKubo?: boolean;
}) {
  const { dataStore, lineSelectoreStore } = useStores();
  const isZolv = !!lineSelectoreStore.firstBoxInfoOnContract?.isZolv;

  // Only the header leads back, so that nobody drops out of a step by accident.
  useIgnoredBackKey();
  useEffect(() => dataStore.setZolvModelFromLine(isZolv), [dataStore, isZolv]);

  return (
    <BoxStack
      routes={setUpRoutes}
      params={{ handleKubo, isOnboarding: !handleKubo, parentScreen: 'Onboarding' }}
      titleOf={() => t(handleKubo ? 'modules.boxHandler.newScreen.handleKubo' : 'configureMyKubo')}
      gestureEnabled={false}
    />
  );
});

SetUpNavigator.displayName = 'OnBoardingNavigator';

export function FirstSetUpNavigator() {
  useWifiRelease();
  return <SetUpNavigator />;
}
