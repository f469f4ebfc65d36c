/*
 * Joins the ticking state of `useTick` with the layout of `Choice`, which draws the mark made
 * here.
 */
import { CheckMark } from '../../components/CheckMark';
import { fill } from '../../helpers/fill';
import { useTick, type CheckboxChange } from '../../helpers/useTick';
import { Choice, markEdge, type ChoiceProps } from './Choice';

type CheckboxProps = ChoiceProps<CheckboxChange>;

export function Checkbox(props: CheckboxProps) {
  const [checked, press] = useTick({
    ...props,
    // Stands after the spread so that it replaces the caller's `onChange`; `onClick` hears first.
    onChange(change) {
      props.onClick?.(change);
      props.onChange?.(change);
    },
  });
  const mark = <CheckMark checked={checked} style={[markEdge(props), fillOf(checked, props)]} />;
  return <Choice {...props} role="checkbox" checked={checked} mark={mark} press={press} />;
}

Checkbox.displayName = 'Checkbox';

const dark = { backgroundColor: '#4f4f4f' };

/**
 * The order matters: a disabled tile that is also fine gets GREY_DISABLED, not the dark fill.
 */
function fillOf(checked: boolean, { disabled, fine, tile }: CheckboxProps) {
  if (disabled && fine) return fill('GREY_DISABLED');
  if (disabled && tile) return dark;
  return fill(checked ? 'SECONDARY' : 'transparent');
}
