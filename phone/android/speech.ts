import { labelOf, textOf } from './screen';
import type { View } from './Views';

const isLive = ({ props }: View) => ['polite', 'assertive'].includes(String(props.accessibilityLiveRegion));

/** The first that a screen reader finds in a view. */
const beginningOf = (view: View): string =>
  view.name === 'RCTText' || view.props.accessibilityLabel
    ? labelOf(view)
    : view.children.reduce((found, child) => found || beginningOf(child), '');

/** What is said of a view without being asked for: a live region as a whole, and where a new window begins. */
export function wordsOf(view: View): string {
  if (view.name === 'RCTModalHostView') return beginningOf(view);
  return isLive(view) && view.props.importantForAccessibility !== 'no-hide-descendants' ? textOf(view) : '';
}

const looks = ['nativeID', 'testID', 'backgroundColor', 'borderWidth', 'boxShadow', 'transform', 'elevation'];

/** Only its label says what it shows. */
const isPicture = (view: View) => ['img', 'progressbar'].includes(String(view.props.role)) && !textOf(view);

/**
 * Android gets no view for what only lays out its children: React Native's `ViewShadowNode.cpp` decides that. Nothing is
 * said then of a live region, or of a picture's label.
 */
export function isMergedAway(view: View): boolean {
  const { accessible, collapsable, importantForAccessibility = 'auto', overflow } = view.props;
  const isKept = collapsable === false || accessible === true || overflow === 'hidden';
  const isDrawn = looks.some((key) => view.props[key] != null) || importantForAccessibility !== 'auto';
  return view.name === 'RCTView' && (isLive(view) || isPicture(view)) && !isKept && !isDrawn;
}
