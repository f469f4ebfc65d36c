/*
 * Draws a checkbox with its label: useTick supplies the shown state and the press handler, and the
 * same state goes to the drawn mark and to the label's `checked`.
 */
import { useTick, type TickProps } from '../helpers/useTick';
import { CheckMark } from './CheckMark';
import { MarkedLabel, type MarkedLabelProps } from './MarkedLabel';

interface CheckboxProps extends Omit<MarkedLabelProps, keyof TickProps>, TickProps {
  /** Forms may give one; reports never hold it. */
  value?: string;
}

/**
 * `value` is taken out here so that it does not travel on to MarkedLabel within `rest`.
 */
export function Checkbox({ checked, id, name, value: _value, onChange, readonly, ...rest }: CheckboxProps) {
  const [ticked, press] = useTick({ checked, id, name, onChange, readonly });
  const mark = <CheckMark checked={ticked} disabled={rest.disabled} />;
  return <MarkedLabel role="checkbox" checked={ticked} mark={mark} onClick={press} testId={id} {...rest} />;
}

Checkbox.displayName = 'Checkbox';
