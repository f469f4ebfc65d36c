import { createStack } from '@/navigation/createStack';
import { screenLayout } from '@/navigation/routes';

import { HomeShopScreen } from './screens/HomeShopScreen';
import { t } from './wording.fr';

const Stack = createStack();

const HomeInTab = () => <HomeShopScreen isInTab />;

/** The shop tab. */
export function Main() {
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
      <Stack.Screen name="HomeShopScreen" component={HomeInTab} options={{ title: t('myNewStore') }} />
    </Stack.Navigator>
  );
}
