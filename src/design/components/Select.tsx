import { Picker } from '@react-native-picker/picker';
import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { callable } from '../helpers/callable';
import { textOf } from '../helpers/content';
import { useFollowed } from '../helpers/useFollowed';
import { fonts, getColorStyle } from '../theme';
import type { SelectOptionProps } from './SelectOption';

export interface SelectProps {
  /** `SelectOption` elements. */
  children?: ReactNode;
  /** The value of the chosen option; a later change of it replaces what was chosen. */
  selected?: string | number;
  onChange?: (value: string | number) => void;
  /** What is read while nothing is chosen. */
  placeholder?: string;
  /** What the choice is about; it is spoken only. */
  label?: string;
  disabled?: boolean;
  /** How the phone offers the options. */
  mode?: 'dropdown' | 'dialog';
  /** An edition's look of the frame, over its own. */
  frameStyle?: StyleProp<ViewStyle>;
  testId?: string;
  accessibilityLabel?: string;
}

/** The platform's drop-down list, in our frame. */
export function Select({ children, selected, onChange, placeholder = '', disabled, ...props }: SelectProps) {
  const options = Children.toArray(children)
    .filter((child) => isValidElement<SelectOptionProps>(child))
    .map((child) => child.props);
  const [chosen, setChosen] = useFollowed(selected ?? options.find((option) => option.selected)?.value);
  const place = options.findIndex((option) => option.value === chosen);

  function choose(next: string) {
    const option = options[Number(next)];
    if (!option) return;
    setChosen(option.value);
    callable(option.onClick)?.();
    onChange?.(option.value);
  }

  return (
    <View style={[styles.box, props.frameStyle]}>
      <Picker
        mode={props.mode ?? 'dropdown'}
        // Browsers turn every value into a text, so options go by their places.
        selectedValue={String(place)}
        onValueChange={choose}
        enabled={!disabled}
        dropdownIconColor={getColorStyle('MAIN')}
        testID={props.testId ?? 'NotSpecified'}
        accessibilityLabel={props.accessibilityLabel ?? props.label ?? (placeholder || undefined)}
        style={[styles.picker, disabled && styles.disabled]}
      >
        {place < 0 && <Picker.Item label={placeholder} value="-1" enabled={false} />}
        {options.map((option, index) => (
          <Picker.Item
            key={index}
            label={textOf(option.label) ?? textOf(option.children) ?? ''}
            value={String(index)}
            style={styles.option}
          />
        ))}
      </Picker>
    </View>
  );
}

Select.displayName = 'Select';

const styles = StyleSheet.create({
  box: {
    width: '100%',
    height: 45,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'rgba(37, 70, 95, 0.4)',
    borderRadius: 4,
    backgroundColor: getColorStyle('BACKGROUND'),
  },
  picker: {
    width: '100%',
    // Reaches over the border of the box, to be high enough for a finger.
    height: 44,
    flexGrow: 1,
    marginVertical: -1,
    paddingHorizontal: 8,
    borderWidth: 0,
    // Browsers draw the arrow at the very edge, and the sign of the focus outside of it.
    borderRightWidth: 8,
    borderColor: 'transparent',
    outlineOffset: -2,
    backgroundColor: 'transparent',
    fontFamily: fonts.regular,
    fontSize: 14,
    color: getColorStyle('MAIN'),
  },
  disabled: { color: getColorStyle('DISABLED') },
  option: { fontFamily: fonts.regular, fontSize: 14, color: getColorStyle('MAIN') },
});
