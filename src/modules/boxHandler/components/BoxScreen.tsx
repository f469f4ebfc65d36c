import { useRoute } from '@react-navigation/native';
import { createContext, use } from 'react';

import { Screen } from '@/components/screen/Screen';
import type { ScreenProps } from '@/components/screen/Screen';

/** The title of a route, which depends on the navigator that shows it. Without one it has no header. */
export const TitleContext = createContext<(routeName: string) => string | undefined>(() => '');

/** The frame of the screens that the box manager and the set-up share. */
export function BoxScreen(props: ScreenProps<never>) {
  const title = use(TitleContext)(useRoute().name);
  return <Screen header={title === undefined ? 'none' : 'bar'} title={title} {...props} />;
}
