import type { NavigationState } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';

import { standardHeader } from '@/components/headers/standardHeader';
import { useStores } from '@/core/stores';
import { createStack } from '@/navigation/createStack';
import { drawRoutes, screenLayout } from '@/navigation/routes';
import type { RouteRow } from '@/navigation/routes';

import { TitleContext } from '../components/BoxScreen';
import type { BoxParams } from '../routes';

const Stack = createStack();

interface BoxStackProps {
  /** It opens on the first one. Screens whose route goes leave the stack. */
  routes: RouteRow[];
  params: BoxParams;
  titleOf: (routeName: string) => string | undefined;
  gestureEnabled?: boolean;
  /** Gets the stack's state when it opens and whenever it changes. */
  onChange?: (state: NavigationState) => void;
}

export const BoxStack = observer(function BoxStack({
  routes,
  params,
  titleOf,
  gestureEnabled,
  onChange,
}: BoxStackProps) {
  const stores = useStores();
  const rows = routes.map((row) => ({ ...row, initialParams: { ...params, ...row.initialParams } }));
  return (
    <TitleContext value={titleOf}>
      <Stack.Navigator
        screenLayout={screenLayout}
        screenListeners={{ state: ({ data }) => onChange?.(data.state) }}
        screenOptions={{ ...standardHeader(), headerShown: false, gestureEnabled }}
      >
        {drawRoutes(Stack.Screen, rows, stores)}
      </Stack.Navigator>
    </TitleContext>
  );
});
