import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Suspense, useEffect, useState } from 'react';
import type { ComponentType, ReactElement, ReactNode } from 'react';

import { flag } from '@/core/config/tables/flag';
import type { FlagName } from '@/core/flags/flagKeyNames';
import type { Stores } from '@/core/stores';
import { CoveredContext } from '@/design/helpers/CoveredContext';
import { useIsOnView } from '@/screenHelpers/screen/useFocusEffect';

import type { RouteName } from './RouteParams';
import { ScreenBoundary, ScreenCodeError } from './ScreenBoundary';
import { ScreenWait } from './ScreenWait';

type RouteOptions = NativeStackNavigationOptions;

/** One route of a stack. Features offer theirs as lists of rows, and the application puts them in order. */
export interface RouteRow {
  name: RouteName;
  screen: ComponentType;
  /** What the screen gets unless its opener says otherwise. */
  initialParams?: object;
  options?: RouteOptions | ((stores: Stores) => RouteOptions);
  /** The route exists only while this holds. */
  when?: (stores: Stores) => boolean;
}

/** Routes that exist only while a toggle is on. */
export const onlyWith = (name: FlagName, rows: RouteRow[]): RouteRow[] =>
  rows.map((row) => ({
    ...row,
    when: ({ distantConfigStore }) => distantConfigStore.isToggleActive(flag[name]),
  }));

/**
 * A screen whose code is loaded when it is opened: `lazyScreen(async () => (await import('./A')).A)`. React's own
 * `lazy` draws what has arrived last of all, and starts over whenever a store changes: the home screen would wait
 * for every loader.
 *
 * Pass null as the `wait` of what isn't a screen, such as a dialog.
 */
export function lazyScreen<Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
  wait: ReactNode = <ScreenWait />,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;
  return function LazyScreen(props) {
    const [Screen, setScreen] = useState(() => loaded);
    useEffect(() => {
      if (Screen) return;
      load().then(
        (arrived) => setScreen(() => (loaded = arrived)),
        // Code that does not come is thrown to the boundary, whose retry mounts this anew and asks again.
        (error: unknown) =>
          setScreen(() => {
            throw new ScreenCodeError(String(error), { cause: error });
          }),
      );
    }, [Screen]);
    return Screen ? <Screen {...props} /> : wait;
  };
}

interface ScreenProps {
  name: string;
  component: ComponentType;
  options: RouteOptions;
  initialParams?: object;
}

/** The rows as screens of a stack, to be placed between its own ones. */
export const drawRoutes = (
  Screen: (props: ScreenProps) => ReactNode,
  rows: readonly RouteRow[],
  stores: Stores,
): ReactElement[] =>
  rows
    .filter(({ when }) => when?.(stores) ?? true)
    .map(({ name, screen, initialParams, options = {} }) => (
      <Screen
        key={name}
        name={name}
        component={screen}
        initialParams={initialParams}
        options={typeof options === 'function' ? options(stores) : options}
      />
    ));

/** Takes a screen's dialogs away while another screen or a web page lies over it, as when a link was followed. */
function DialogCover({ children }: { children: ReactNode }) {
  return <CoveredContext value={!useIsOnView()}>{children}</CoveredContext>;
}

/** Every navigator's `screenLayout`: what a screen waits for, or throws, hides that screen alone. */
export const screenLayout = ({ children, route }: { children: ReactElement; route: { name: string } }) => (
  <ScreenBoundary name={route.name}>
    <DialogCover>
      <Suspense fallback={null}>{children}</Suspense>
    </DialogCover>
  </ScreenBoundary>
);
