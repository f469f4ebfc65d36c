import { Children, isValidElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { fill } from '../helpers/fill';
import { Icon } from './Icon';
import { Text } from './Text';
import { Title } from './Title';

interface StepProps extends ViewProps {
  /** The stepper shows the name, the icon and the number of the current step; without a number, its place. */
  label?: string;
  iconName?: string;
  step?: number;
  active?: boolean;
  current?: boolean;
  done?: boolean;
  error?: boolean;
  /** Its bar takes an equal share of the row, however wide that is. */
  wide?: boolean;
}

interface StepperProps extends ViewProps {
  /** The bars stand in the middle of their row. */
  centered?: boolean;
  /** The name of the current step is a title. */
  titled?: boolean;
  /** Properties for the row of bars, after its own. */
  row?: ViewProps;
}

/** A row with a bar for each step; below it, the name of the current step and how many there are. */
export function Stepper({ children, centered, titled, row, style, ...rest }: StepperProps) {
  const steps = Children.toArray(children).filter((child) => isValidElement<StepProps>(child));
  const place = steps.findLastIndex(({ props }) => props.current);
  const { label, iconName, step } = steps[place]?.props ?? { label: steps[0]?.props.label };
  return (
    <View style={[styles.stepper, style]} {...rest}>
      <View style={[styles.bars, centered && styles.centered]} {...row}>
        {steps}
      </View>
      <View style={styles.heading}>
        {titled ? (
          !!label && (
            <Title level="THREE" style={styles.name}>
              {label}
            </Title>
          )
        ) : (
          <Text level="ONE" typo="has-text-weight-semibold" style={styles.name}>
            {label}
          </Text>
        )}
        {!!iconName && <Icon name={iconName} testId="step-icon" />}
        <Text level="THREE" typo="has-text-weight-semibold" style={styles.count}>
          {`${step ?? Math.min(Math.max(place, 0) + 1, steps.length)}/${steps.length}`}
        </Text>
      </View>
    </View>
  );
}

Stepper.displayName = 'Stepper';

export function Step({
  label: _label,
  iconName: _iconName,
  step: _step,
  children: _children,
  ...props
}: StepProps) {
  const { active, current, done, error, wide, style, ...rest } = props;
  const color = error ? 'ERROR' : active || current ? 'INFO' : done ? 'MAIN' : 'GREY20';
  return <View style={[styles.bar, !wide && styles.narrow, fill(color), style]} {...rest} />;
}

Step.displayName = 'Step';

const styles = StyleSheet.create({
  stepper: { width: '100%', gap: 10 },
  bars: { flexDirection: 'row', gap: 8 },
  centered: { justifyContent: 'center' },
  bar: { flexGrow: 1, flexShrink: 1, width: 59, height: 4, borderRadius: 4 },
  narrow: { maxWidth: 59 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  count: { alignSelf: 'center', marginLeft: 'auto' },
});
