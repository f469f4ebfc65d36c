import { Children, isValidElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { fill } from '../helpers/fill';
import { Text } from './Text';

export interface StepProps extends ViewProps {
  /** The name of the step. The stepper shows that of the current one. */
  label?: string;
  active?: boolean;
  current?: boolean;
  done?: boolean;
}

/** A row with a bar for each step; below it, the name of the current step and how many there are. */
export function Stepper({ children, style, ...rest }: ViewProps) {
  const steps = Children.toArray(children)
    .filter((child) => isValidElement<StepProps>(child))
    .map((child) => child.props);
  const place = Math.max(
    steps.findLastIndex(({ current }) => current),
    0,
  );
  return (
    <View style={[styles.stepper, style]} {...rest}>
      <View style={styles.bars}>{children}</View>
      {steps.length > 0 && (
        <View style={styles.heading}>
          <Text level="ONE" typo="has-text-weight-semibold" style={styles.name}>
            {steps[place]?.label}
          </Text>
          <Text level="THREE" typo="has-text-weight-semibold" style={styles.count}>
            {`${place + 1}/${steps.length}`}
          </Text>
        </View>
      )}
    </View>
  );
}

Stepper.displayName = 'Stepper';

export function Step({ label: _label, active, current, done, style, ...rest }: StepProps) {
  const color = active || current ? 'INFO' : done ? 'MAIN' : 'GREY20';
  return <View style={[styles.bar, fill(color), style]} {...rest} />;
}

Step.displayName = 'Step';

const styles = StyleSheet.create({
  stepper: { width: '100%', gap: 10 },
  bars: { flexDirection: 'row', gap: 8 },
  bar: { flexGrow: 1, flexShrink: 1, width: 59, maxWidth: 59, height: 4, borderRadius: 4 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  count: { alignSelf: 'center' },
});
