import { standardHeader } from '@/components/headers/standardHeader';
import { createStack } from '@/navigation/createStack';
import { goBack } from '@/navigation/navigate';
import { screenLayout } from '@/navigation/routes';

import { HeaderRight } from '../components/FilterLink';
import { InvoicesScreens } from '../routeNames';
import { t } from '../wording.fr';
import { InvoicesScreen } from './InvoicesScreen';

const Stack = createStack();

/** The list as a stack of its own. */
export function Main() {
  return (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={standardHeader(goBack, 'invoices')}>
      <Stack.Screen
        name={InvoicesScreens.INVOICES_SCREEN}
        component={InvoicesScreen}
        options={({ route }) => ({
          title: t('modules.invoices.title.invoices'),
          headerRight: () => <HeaderRight route={route} />,
        })}
      />
    </Stack.Navigator>
  );
}

Main.displayName = 'MainInvoices';
