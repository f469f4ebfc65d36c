import type { ComponentType } from 'react';

/** The component with other defaults: how an edition says what differs. */
export function preset<Props extends object>(
  Component: ComponentType<Props>,
  defaults: Partial<Props>,
): ComponentType<Props> {
  const Preset: ComponentType<Props> = (props) => <Component {...defaults} {...props} />;
  Preset.displayName = Component.displayName;
  return Preset;
}
