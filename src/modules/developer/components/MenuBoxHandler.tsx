import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { Input, SpacerSize, Title } from '@/design/app';
import { BOX_ROUTES, boxHandlerScreenList, updateBaseURL } from '@/modules/boxHandler';
import { setUpOnboarding } from '@/modules/onBoarding';
import { navigate } from '@/navigation/navigate';
import { NavigationScreens } from '@/navigation/routeNames';
import type { NestedParams } from '@/navigation/RouteParams';

import { DeveloperScreens } from '../DeveloperScreens';
import { Tile } from './pieces';

/** Points the requests to the box at another address, which is taken as it is typed. */
function ConnectionSwitch() {
  const [typed, setTyped] = useState('');
  const [custom, setCustom] = useState<string>();
  const isDefault = custom === undefined;

  function flip() {
    updateBaseURL(isDefault ? typed : BOX_ROUTES.BASE_URL());
    setCustom(isDefault ? typed : undefined);
  }

  return (
    <>
      <Tile
        title={`Connection set to ${isDefault ? 'default' : custom || 'custom (empty URL)'}`}
        text={`Click to switch to ${isDefault ? typed || 'custom' : BOX_ROUTES.BASE_URL()}`}
        onClick={flip}
      />
      <Input
        placeholder="Custom box connection URL"
        autoCapitalize="none"
        autoCorrect={false}
        onChange={({ inputValue }) => setTyped(inputValue)}
      />
    </>
  );
}

/** The box's block among the developers' tools. */
export function MenuBoxHandler() {
  const stores = useStores();

  function goToOnBoarding() {
    setUpOnboarding(stores);
    navigate(DeveloperScreens.ONBOARDING_NAVIGATOR);
  }

  function openAsStranger(params?: NestedParams) {
    stores.dataStore.isBoxAccessible = true;
    stores.boxLoginStore.reset();
    navigate(NavigationScreens.BoxHandler, params);
  }

  return (
    <View style={styles.block}>
      <Title level="FOUR">Box handler</Title>
      <View style={styles.row}>
        <View style={styles.half}>
          <Tile forSignedIn title="onBoarding" text="Launch it" onClick={goToOnBoarding} />
        </View>
        <View style={styles.half}>
          <Tile title="BoxHandler" text="Reset store persist" onClick={() => stores.boxLoginStore.reset()} />
        </View>
      </View>
      <Tile
        forSignedIn
        title="Admin Box Connection"
        text="Navigate to Admin Box Connection"
        onClick={openAsStranger}
      />
      <Tile
        forSignedIn
        title="oAuth"
        text="Navigate to OAuth flow"
        onClick={() => openAsStranger({ screen: boxHandlerScreenList.OAUTH })}
      />
      <ConnectionSwitch />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: SpacerSize.THREE },
  row: { flexDirection: 'row', gap: SpacerSize.THREE },
  half: { flex: 1 },
});
