import type { ReactNode, Ref } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type View } from 'react-native';

import { testIdOf, wrapText } from '../helpers/content';
import { slopFor } from '../helpers/touch';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';

/** What check boxes and radios share. */
export interface MarkedLabelProps extends Omit<
  PressableProps,
  'children' | 'disabled' | 'onClick' | 'id' | 'role'
> {
  checked?: boolean;
  disabled?: boolean;
  /** A text, or any content. */
  label?: ReactNode;
  testId?: string;
  ref?: Ref<View>;
}

interface ControlProps extends MarkedLabelProps {
  role: 'radio' | 'checkbox';
  mark: ReactNode;
  onClick: () => void;
  /** The label stands before the mark. */
  reversed?: boolean;
  /** Mark and label stand at the two ends of the row. */
  spaced?: boolean;
  labelStyle?: StyleProp<TextStyle>;
}

/** A choice without a frame: its mark, and its label beside it. */
export function MarkedLabel({ checked, disabled, label, mark, testId, ...props }: ControlProps) {
  const { reversed, spaced, labelStyle, ...rest } = props;
  return (
    <Pressable
      aria-checked={!!checked}
      disabled={disabled}
      slop={slopFor(21)}
      testID={testIdOf(testId, label)}
      style={[styles.row, reversed && styles.reversed, spaced && styles.spaced]}
      {...rest}
    >
      {mark}
      {wrapText(label, (text) => (
        <Text typo={disabled ? 'has-text-disabled' : undefined} style={[styles.label, labelStyle]}>
          {text}
        </Text>
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 10 },
  reversed: { flexDirection: 'row-reverse' },
  spaced: { alignSelf: 'stretch', justifyContent: 'space-between' },
  label: { flexShrink: 1 },
});
