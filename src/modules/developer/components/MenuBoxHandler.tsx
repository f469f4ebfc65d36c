import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { Box, BoxContent, Input, SpacerSize, Text, Title } from '@/design/app';
import { BOX_ROUTES, boxHandlerScreenList, updateBaseURL } from '@/modules/boxHandler';
import { setUpOnboarding } from '@/modules/onBoarding';
import { navigate } from '@/navigation/navigate';
import { NavigationScreens } from '@/navigation/routeNames';
import type { NestedParams } from '@/navigation/RouteParams';

import { DeveloperScreens } from '../DeveloperScreens';

function Shortcut({ title, subtitle, onClick }: { title: string; subtitle: string; onClick: () => void }) {
  return (
    <Box onClick={() => onClick()} style={styles.shortcut}>
      <BoxContent>
        <Title level="SIX">{title}</Title>
        <Text level="THREE">{subtitle}</Text>
      </BoxContent>
    </Box>
  );
}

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
      <Shortcut
        title={`Connection set to ${isDefault ? 'default' : custom || 'custom (empty URL)'}`}
        subtitle={`Click to switch to ${isDefault ? typed || 'custom' : BOX_ROUTES.BASE_URL()}`}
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
          <Shortcut title="onBoarding" subtitle="Launch it" onClick={goToOnBoarding} />
        </View>
        <View style={styles.half}>
          <Shortcut
            title="BoxHandler"
            subtitle="Reset store persist"
            onClick={() => stores.boxLoginStore.reset()}
          />
        </View>
      </View>
      <Shortcut
        title="Admin Box Connection"
        subtitle="Navigate to Admin Box Connection"
        onClick={openAsStranger}
      />
      <Shortcut
        title="oAuth"
        subtitle="Navigate to OAuth flow"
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
  shortcut: { flexGrow: 1 },
});
