import { useState } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { castUriType } from '@/core/config/urls';
import { stateAppFlow } from '@/core/enums';
import { Button, Text, Title } from '@/design/app';
import { navigate, navigateUnchecked } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { DeveloperScreens } from '../DeveloperScreens';
import { Block, Field, Panel, RouteTile, Tile } from './pieces';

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
  <Block title="Unique ID">
    <Tile
      forSignedIn
      title="Unique Id Screen"
      text="You might need to restart the app to quit."
      onClick={() => navigate('UniqueIdScreen', {})}
    />
  </Block>
);

/** Some modals show the person's data: the title is a skeleton until that is there. */
export function ModalDocumentationMenu() {
  const { appFlowState } = useAppFlow();
  const title = 'Modal Documentation';
  return (
    <Panel aria-label={title} onClick={() => navigate(DeveloperScreens.MODAL_DOCUMENTATION)}>
      <Title level="SIX" skeleton={appFlowState !== stateAppFlow.USER_WITH_DATA}>
        {title}
      </Title>
    </Panel>
  );
}

export const UserInformation = () => (
  <RouteTile title="User information" route={DeveloperScreens.USER_INFORMATION_SCREEN} />
);

export const NotificationInformation = () => (
  <RouteTile title="Notification information" route={DeveloperScreens.NOTIFICATION_DETAIL_SCREEN} />
);

export const JsonMLValidatorMenu = () => (
  <RouteTile title="JsonML Validator" route={DeveloperScreens.JSON_ML_VALIDATOR_SCREEN} />
);

export const MenuOrderTracking = () => (
  <RouteTile
    forSignedIn
    title="OrderTracking"
    text="Environment & Mock"
    textLevel="THREE"
    route={RootScreens.ORDER_TRACKING_SCREEN}
  />
);

export const MenuUberization = () => (
  <RouteTile
    title="Uberization"
    text="Environement & Mock"
    route={DeveloperScreens.DEVELOPER_UBERIZATION_SCREEN}
  />
);

export const MenuEquipmentRestitution = () => (
  <RouteTile
    forSignedIn
    title="EquipmentRestitution"
    text="Environement & Mock"
    route={RootScreens.EQUIPMENT_RESTITUTION_SCREEN}
  />
);

/** Claire's mobile line at the local operator. */
const testContractId = '81001001';

export const MenuMobileMigration = () => (
  <Tile
    forSignedIn
    title="MobileMigration"
    text="Environement & Mock"
    onClick={() => navigate(RootScreens.MOBILE_MIGRATION_SCREEN, { contractId: testContractId })}
  />
);
