import { observer } from 'mobx-react-lite';

import { useLineDetails } from '@/modules/myLines';
import { LinesTab } from '@/modules/soon';
import { createStack } from '@/navigation/createStack';
import { screenLayout } from '@/navigation/routes';

const Stack = createStack();

/** The tab of the lines: a stack of one screen, whose name links and other screens use. */
export const Main = observer(function Main() {
  useLineDetails();
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
      <Stack.Screen name="MylinesBottomNavigator" component={LinesTab} />
    </Stack.Navigator>
  );
});

Main.displayName = 'MainMyLinesNew';
