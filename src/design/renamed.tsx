import type { ComponentType } from 'react';

import type { Edited } from './preset';

type Renamed<Props, Names extends Record<string, keyof Props>> = Omit<Props, Names[keyof Names]> & {
  [Name in keyof Names]?: Props[Names[Name]];
};

/**
 * The component under an edition's names for its properties: `renamed(View, { color: 'backgroundColor' })` is
 * drawn as `<View color="MAIN" />`. A third argument names the component itself.
 */
export function renamed<Props extends object, const Names extends Record<string, keyof Props>>(
  Component: ComponentType<Props>,
  names: Names,
  displayName = Component.displayName ?? '',
): Edited<Renamed<Props, Names>> {
  const pairs = Object.entries(names);
  function Adapter(props: Renamed<Props, Names>) {
    const own: Record<string, unknown> = { ...props };
    for (const [name, ownName] of pairs) {
      if (!(name in props)) continue;
      delete own[name];
      own[ownName as string] = props[name as keyof typeof props];
    }
    return <Component {...(own as Props)} />;
  }
  Adapter.displayName = displayName;
  return Adapter;
}
