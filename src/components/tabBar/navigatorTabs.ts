export interface TabRoute {
  key: string;
  name: string;
}

interface TabOptions {
  tabBarLabel?: unknown;
  title?: string;
}

/** What a tab navigator hands its bar, as far as ours need it. */
export interface NavigatorTabs {
  state: { index: number; routes: readonly TabRoute[] };
  descriptors: Record<string, { options: TabOptions } | undefined>;
  navigation: {
    emit(event: { type: 'tabPress'; target: string; canPreventDefault: true }): {
      defaultPrevented: boolean;
    };
    navigate(name: string): void;
  };
}

export const optionsOf = ({ descriptors }: NavigatorTabs, { key }: TabRoute): TabOptions =>
  descriptors[key]?.options ?? {};

/** Opens a tab, unless one of its screens keeps the press for itself. Answers whether another tab opened. */
export function openTab({ state, navigation }: NavigatorTabs, { key, name }: TabRoute): boolean {
  const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
  if (state.routes[state.index]?.key === key || event.defaultPrevented) return false;
  navigation.navigate(name);
  return true;
}
