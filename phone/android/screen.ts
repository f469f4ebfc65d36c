import type { View } from './Views';

export type Name = string | RegExp;

const isHidden = ({ name, props }: View) =>
  props.display === 'none' ||
  props.activityState === 0 ||
  // Out of reach of fingers and of screen readers, as a window that has slid away.
  (props.pointerEvents === 'none' && props.importantForAccessibility === 'no-hide-descendants') ||
  (name === 'RNSScreenStackHeaderConfig' && props.hidden === true);

/** A stack shows its last screen only. */
const shownChildren = ({ name, children }: View) => (name === 'RNSScreenStack' ? children.slice(-1) : children);

/** These views and all inside them, in the order of drawing, without what Android hides. */
export const shownIn = (views: View[]): View[] =>
  views.flatMap((view) => (isHidden(view) ? [] : [view, ...shownIn(shownChildren(view))]));

export const textOf = (view: View): string =>
  view.name === 'RCTRawText'
    ? String(view.props.text).replaceAll('\ufeff', '')
    : view.children.map(textOf).join('');

/** What a screen reader says of a view. */
export const labelOf = (view: View) => (view.props.accessibilityLabel as string | undefined) ?? textOf(view);

export function isNamed(view: View, name: Name): boolean {
  if (view.name !== 'RCTText' && !view.props.accessibilityLabel) return false;
  return typeof name === 'string' ? labelOf(view) === name : name.test(labelOf(view));
}

/** React Native makes focusable what listens for presses. */
export const isPressable = ({ name, props }: View) =>
  (name === 'RCTView' && props.focusable === true) || props.isPressable === true;
