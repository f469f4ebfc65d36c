import type { SwitchAreaProps } from './SwitchArea';

/** A browser hands presses on a label to what it holds. */
export function SwitchArea({ children }: SwitchAreaProps) {
  return <label style={{ alignSelf: 'flex-start', padding: 12, margin: -12 }}>{children}</label>;
}
