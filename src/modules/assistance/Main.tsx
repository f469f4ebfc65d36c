import { useState } from 'react';

import { useStores } from '@/core/stores';
import { createStack } from '@/navigation/createStack';
import { screenLayout } from '@/navigation/routes';

import { getTypeLinesData } from './contents';
import { assistanceNavigationScreenList } from './routeNames';
import { AssistanceItemScreen } from './screens/AssistanceItemScreen';
import { AssistanceScreen } from './screens/AssistanceScreen';

const Stack = createStack();
const { ASSISTANCE_SCREEN, ASSISTANCE_ITEM_SCREEN } = assistanceNavigationScreenList;

/** The customer's contents when a stack is created, and the first of them as its topic screen's parameters. */
function useFirstContents() {
  const { lineSelectoreStore } = useStores();
  const [contents] = useState(() => getTypeLinesData(lineSelectoreStore.contracts));
  const [first] = contents;
  return { contents, firstTopic: first && { data: first.data, type: first.type } };
}

/** The help tab. Who has one kind of line finds its topic at once; that is decided when the tab is first opened. */
export function Main() {
  const { contents, firstTopic } = useFirstContents();
  return (
    <Stack.Navigator
      initialRouteName={contents.length === 1 ? ASSISTANCE_ITEM_SCREEN : ASSISTANCE_SCREEN}
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen name={ASSISTANCE_SCREEN} component={AssistanceScreen} />
      <Stack.Screen
        name={ASSISTANCE_ITEM_SCREEN}
        component={AssistanceItemScreen}
        initialParams={firstTopic}
      />
    </Stack.Navigator>
  );
}

/** For a host that shows the first topic in a stack of its own. */
export function SasAssistanceNavigator() {
  const { firstTopic } = useFirstContents();
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name={ASSISTANCE_ITEM_SCREEN}
        component={AssistanceItemScreen}
        initialParams={firstTopic}
      />
    </Stack.Navigator>
  );
}
