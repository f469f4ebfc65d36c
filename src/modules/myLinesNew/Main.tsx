import { observer } from 'mobx-react-lite';

import { MyLinesCustomerCancelledScreen, useIsAllContractsCancelled } from '@/modules/cancelledCustomers';
import { createStack } from '@/navigation/createStack';
import { lazyScreen, screenLayout } from '@/navigation/routes';

const Stack = createStack();
const Cockpit = lazyScreen(async () => (await import('./screens/MyLinesNewScreen')).MyLinesNewScreen);

/** The tab of the lines: a stack of one screen, whose name links and other screens use. */
export const Main = observer(function Main() {
  // Whoever has no line any more gets a screen of their own here.
  const { isAllContractsCancelled } = useIsAllContractsCancelled();
  const Screen = isAllContractsCancelled ? MyLinesCustomerCancelledScreen : Cockpit;
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
      <Stack.Screen name="MylinesBottomNavigator" component={Screen} />
    </Stack.Navigator>
  );
});

Main.displayName = 'MainMyLinesNew';
