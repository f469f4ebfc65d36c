import type { ReactNode, Ref } from 'react';
import { StyleSheet, type View } from 'react-native';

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
}

/** A choice without a frame: its mark, and its label beside it. */
export function MarkedLabel({ checked, disabled, label, mark, testId, ...rest }: ControlProps) {
  return (
    <Pressable
      aria-checked={!!checked}
      disabled={disabled}
      slop={slopFor(21)}
      testID={testIdOf(testId, label)}
      style={styles.row}
      {...rest}
    >
      {mark}
      {wrapText(label, (text) => (
        <Text typo={disabled ? 'has-text-disabled' : undefined} style={styles.label}>
          {text}
        </Text>
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 10 },
  label: { flexShrink: 1 },
});
