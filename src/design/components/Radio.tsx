/*
 * A labelled radio button: `useChoice` builds the press handler from the identity and value props,
 * and the remaining props feed both the label and the drawn mark.
 */
import { useChoice, type ChoiceProps } from '../helpers/useChoice';
import { MarkedLabel, type MarkedLabelProps } from './MarkedLabel';
import { RadioMark } from './RadioMark';

interface RadioProps extends Omit<MarkedLabelProps, keyof ChoiceProps>, ChoiceProps {}

export function Radio({ id, name, value, onChange, readonly, ...rest }: RadioProps) {
  const choose = useChoice({ id, name, value, onChange, readonly });
  const mark = <RadioMark checked={rest.checked} disabled={rest.disabled} />;
  return <MarkedLabel role="radio" mark={mark} onClick={choose} testId={id} {...rest} />;
}

Radio.displayName = 'Radio';
