import { standardHeader } from '@/components/headers/standardHeader';
import { createStack } from '@/navigation/createStack';
import { goBack } from '@/navigation/navigate';
import { screenLayout } from '@/navigation/routes';

import { t } from './components/wording.fr';
import { ConsumptionScreen } from './screens';

const Stack = createStack();

/** The consumption screen as a stack of its own. */
export function Main() {
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={standardHeader(goBack, 'consumption')}>
      <Stack.Screen
        name="ConsumptionScreen"
        component={ConsumptionScreen}
        options={{ title: t('consumption') }}
      />
    </Stack.Navigator>
  );
}

Main.displayName = 'MainConsumption';
