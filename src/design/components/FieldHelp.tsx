import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { wrapText } from '../helpers/content';
import { fieldStatus } from '../helpers/fieldStatus';
import { live } from '../helpers/spoken';
import type { StatusState } from '../helpers/status';
import type { TypographyColor } from '../typography';
import { Text } from './Text';

const colors: Record<StatusState, TypographyColor> = {
  SUCCESS: 'has-text-success',
  INFO: 'has-text-info',
  WARNING: 'has-text-warning-dark',
  ERROR: 'has-text-error',
};

interface FieldHelpProps {
  help?: ReactNode;
  status?: string;
  disabled?: boolean;
}

/** The line under a field; screen readers say it when it changes, so its place is always there. */
export function FieldHelp({ help, status, disabled }: FieldHelpProps) {
  const state = fieldStatus(status);
  const standard = disabled && status !== 'default' ? 'has-text-disabled' : 'has-text-main';
  return (
    <View {...live}>
      {!!help &&
        wrapText(help, (text) => (
          <Text level="THREE" typo={state ? colors[state] : standard} testId="help-id" style={styles.help}>
            {text}
          </Text>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ help: { paddingLeft: 4, paddingTop: 2 } });
