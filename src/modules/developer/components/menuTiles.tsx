import { useState } from 'react';

import { castUriType } from '@/core/config/urls';
import { Button, Text, Title } from '@/design/app';
import { navigate, navigateUnchecked } from '@/navigation/navigate';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { DeveloperScreens } from '../DeveloperScreens';
import { Field, Panel, RouteTile } from './pieces';

/** Opens any route by its name. */
export function NavigateToScreen() {
  const [name, setName] = useState('');
  return (
    <Panel>
      <Text level="ONE" typo="has-text-weight-semibold">
        Navigate to screen
      </Text>
      <Field placeholder="Enter screen" value={name} onType={setName} />
      <Button variant="PRIMARY" onClick={() => navigateUnchecked(name)}>
        Navigate to screen
      </Button>
    </Panel>
  );
}

export const AppConfigOveriderMenu = () => (
  <RouteTile title="AppConfig Override" route={DeveloperScreens.APP_CONFIG_OVERRIDER_SCREEN} />
);

export const FlagComparisonMenu = () => (
  <RouteTile title="Flag Comparison List" route={DeveloperScreens.FLAG_COMPARISON_LIST} />
);

export const TogvaneOveriderMenu = () => (
  <RouteTile title="Togvane Override" route={DeveloperScreens.TOGVANE_OVERRIDER_SCREEN} />
);

export function MenuRedirectToStore() {
  const openPage = useWebView();
  const openStore = () => void openPage({ params: { uriKey: castUriType('redirectToStore') } });
  return (
    <Panel>
      <Title level="FOUR">Link to redirect to store</Title>
      <Button variant="SECONDARY" onClick={openStore}>
        Redirect to PlayStore/AppStore
      </Button>
    </Panel>
  );
}

export const MenuUniqueID = () => (
  <>
    <Title level="FOUR">Unique ID</Title>
    <Panel onClick={() => navigate('UniqueIdScreen', {})}>
      <Title level="SIX">Unique Id Screen</Title>
      <Text level="FOUR">You might need to restart the app to quit.</Text>
    </Panel>
  </>
);
