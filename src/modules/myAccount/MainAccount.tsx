import { createStack } from '@/navigation/createStack';
import { lazyScreen, screenLayout } from '@/navigation/routes';

const Stack = createStack();
const MyAccountScreen = lazyScreen(async () => (await import('./screens')).MyAccountScreen);

/** The tab of the account: a stack of one screen, whose name links use. */
export function MainAccount() {
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
      <Stack.Screen name="MyAccountScreen" component={MyAccountScreen} />
    </Stack.Navigator>
  );
}
