import { StyleSheet, View } from 'react-native';

import { useGauge, type ValidationRules } from '../helpers/useGauge';
import { IconName } from '../icons/iconNames';
import { getColorStyle } from '../theme';
import { t } from '../wording.fr';
import { Icon } from './Icon';
import { Text } from './Text';

interface InputGaugeProps {
  validationRules?: ValidationRules;
  inputValue?: string;
}

/** A bar that shows how strong a password is, and the rules that it follows or still misses. */
export function InputGauge({ validationRules = {}, inputValue }: InputGaugeProps) {
  const gauge = useGauge(validationRules, inputValue);
  const row = (rule: keyof ValidationRules, text: string, { isVerify, color }: typeof gauge.isLengthVerify) =>
    !!validationRules[rule] && (
      <View style={styles.row}>
        <Icon
          name={isVerify ? IconName.CHECK_CIRCLE : IconName.TIMES}
          size="smaller"
          color={color}
          accessibilityLabel={t(`design.password.${isVerify ? 'met' : 'missing'}`)}
        />
        <Text style={styles.text}>{text}</Text>
      </View>
    );
  return (
    <View style={styles.full}>
      <View style={styles.track}>
        <View
          testID="gauge-bar"
          style={[styles.bar, { width: gauge.widthGauge, backgroundColor: gauge.colorGauge() }]}
        />
      </View>
      <View style={styles.columns}>
        <View style={styles.column}>
          {row('length', gauge.LengthvalidationRulesText, gauge.isLengthVerify)}
          {row('specialChars', t('design.password.specialChars'), gauge.isSpecialCharsVerify)}
          {row('number', t('design.password.number'), gauge.isNumberVerify)}
        </View>
        <View style={styles.column}>
          {row('uppercase', t('design.password.uppercase'), gauge.isUppercaseVerify)}
          {row('lowercase', t('design.password.lowercase'), gauge.isLowerercaseVerify)}
        </View>
      </View>
    </View>
  );
}

InputGauge.displayName = 'InputGauge';

const styles = StyleSheet.create({
  full: { width: '100%' },
  track: {
    height: 4,
    width: '100%',
    marginVertical: 8,
    borderRadius: 4,
    backgroundColor: getColorStyle('MAIN_FADE'),
  },
  bar: { height: 4, borderRadius: 4 },
  columns: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  column: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 4 },
  text: { flexShrink: 1, marginLeft: 8 },
});
