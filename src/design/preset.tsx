import type { ComponentType, ReactElement } from 'react';

/** A component as an edition offers it. */
export type Edited<Props> = ((props: Props) => ReactElement) & { displayName: string };

/** The component with other defaults: how an edition says what differs. */
export function preset<Props extends object>(
  Component: ComponentType<Props>,
  defaults: Partial<Props>,
): Edited<Props> {
  const Preset = (props: Props) => <Component {...defaults} {...props} />;
  Preset.displayName = Component.displayName ?? '';
  return Preset;
}
