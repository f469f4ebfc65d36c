import { useId, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { RadioMark } from '../../components/RadioMark';
import { fill } from '../../helpers/fill';
import { useFollowed } from '../../helpers/useFollowed';
import { Choice, markEdge, type ChoiceProps } from './Choice';

interface RadioChange {
  radioId: string;
  radioValue: string | false;
  radioName: string;
  /** Whether it was unchecked before the press. */
  radioChecked: boolean;
}

interface RadioProps extends ChoiceProps<RadioChange> {
  /** A press checks the radio only if it has one; the screen unchecks the others. */
  value?: string;
  /** A horizontal tile is only as wide as its content. */
  narrow?: boolean;
  /** What a horizontal tile holds in place of icon, label and description. */
  children?: ReactNode;
}

export function Radio(props: RadioProps) {
  const { id, name = '', value, disabled, inverted, tile, horizontalTile } = props;
  const ownId = useId();
  const [checked, setChecked] = useFollowed(!!props.checked);

  function press() {
    if (props.readonly) return;
    setChecked(!!value);
    const change: RadioChange = {
      radioId: id ?? ownId,
      radioValue: value || false,
      radioName: name,
      radioChecked: !checked,
    };
    props.onClick?.(change);
    props.onChange?.(change);
  }

  const mark = (
    <RadioMark
      checked={checked && !(disabled && (tile || horizontalTile))}
      style={[styles.ring, markEdge(props)]}
      dotStyle={[styles.dot, fill(inverted ? 'WHITE' : 'INFO')]}
    />
  );
  return <Choice {...props} role="radio" checked={checked} mark={mark} press={press} />;
}

Radio.displayName = 'Radio';

const styles = StyleSheet.create({
  ring: { width: 19, height: 19, borderRadius: 10 },
  dot: { width: 13, height: 13, borderRadius: 7 },
});
