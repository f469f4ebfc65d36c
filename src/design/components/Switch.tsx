import type { Ref } from 'react';
import { Switch as NativeSwitch, type SwitchProps as NativeSwitchProps } from 'react-native';

import { getColorStyle } from '../theme';
import { SwitchArea } from './SwitchArea';

interface SwitchChange {
  /** The position that was asked for. */
  switchState: boolean;
  switchName: string;
}

export interface SwitchProps extends Omit<NativeSwitchProps, 'onChange' | 'value' | 'onValueChange'> {
  /** Its position: presses only ask the screen for another one. */
  checked?: boolean;
  onChange?: (change: SwitchChange) => void;
  name?: string;
  ref?: Ref<NativeSwitch>;
}

const track = { false: getColorStyle('GREY60'), true: getColorStyle('MAIN') };
const disabledTrack = { false: getColorStyle('NEUTRAL'), true: getColorStyle('NEUTRAL') };
const thumb = getColorStyle('WHITE');

/** Browsers colour the thumb of a switch that is on by a property of their own. */
const thumbWhenOn: object = { activeThumbColor: thumb };

export function Switch({ checked = false, onChange, name = '', disabled, ...rest }: SwitchProps) {
  const ask = (switchState: boolean) => onChange?.({ switchState, switchName: name });
  return (
    <SwitchArea disabled={disabled} toggle={() => ask(!checked)}>
      <NativeSwitch
        testID="switch-id"
        value={checked}
        onValueChange={ask}
        disabled={disabled}
        trackColor={disabled ? disabledTrack : track}
        thumbColor={thumb}
        {...thumbWhenOn}
        {...rest}
      />
    </SwitchArea>
  );
}

Switch.displayName = 'Switch';
