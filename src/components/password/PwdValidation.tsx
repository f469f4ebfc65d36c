import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { InputProps } from '@/design/editions/classic/Input';
import { AlertState, Input, Progress } from '@/design/editions/offerChange';

import { gradePassword, PasswordStrength } from './gradePassword';
import type { RuleValidation } from './gradePassword';
import { RuleInfo } from './RuleInfo';
import { t } from './wording.fr';

export interface PasswordReport {
  inputValue: string;
  ruleValidation: RuleValidation;
  isValid: boolean;
}

interface PwdValidationProps extends Pick<InputProps, 'placeholder' | 'disabled' | 'onBlur' | 'onFocus'> {
  isError?: boolean;
  onChange: (report: PasswordReport) => void;
}

const colors = {
  [PasswordStrength.NONE]: AlertState.DANGER,
  [PasswordStrength.NOT_ENOUGH]: AlertState.DANGER,
  [PasswordStrength.ENOUGH_VALID]: AlertState.WARNING,
  [PasswordStrength.ALL_VALID]: AlertState.SUCCESS,
};

/** A field for a new password, with its strength and the checklist of the rules. Its holder decides what is enough. */
export function PwdValidation({ placeholder = '', isError, onChange, ...field }: PwdValidationProps) {
  const [{ strength, ruleValidation: rules }, setGrade] = useState(() => gradePassword(''));

  function change({ inputValue }: { inputValue: string }) {
    const grade = gradePassword(inputValue);
    setGrade(grade);
    onChange({ inputValue, ruleValidation: grade.ruleValidation, isValid: grade.isValid });
  }

  return (
    <View style={styles.whole}>
      <Input
        {...field}
        hasIcon
        type="password"
        autoComplete="new-password"
        textContentType="newPassword"
        autoCapitalize="none"
        autoCorrect={false}
        status={isError ? 'danger' : 'default'}
        placeholder={placeholder}
        onChange={change}
      />
      <Progress percent={strength} alert={colors[strength]} aria-label={t('common.password.strength')} />
      <View style={styles.columns}>
        <View style={styles.left}>
          <RuleInfo description={t('common.password.length')} validated={rules.VALID_LENGTH.validate} />
          <RuleInfo
            specialChar
            description={t('common.password.specialChar')}
            validated={rules.SPECIAL_CHAR_VALIDATION.validate}
          />
          <RuleInfo description={t('common.password.digit')} validated={rules.DIGITS.validate} />
        </View>
        <View style={styles.right}>
          <RuleInfo description={t('common.password.upperCase')} validated={rules.UPPERCASE.validate} />
          <RuleInfo description={t('common.password.lowerCase')} validated={rules.LOWERCASE.validate} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { gap: 12 },
  columns: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  left: { flexGrow: 3, gap: 8 },
  right: { flexGrow: 2, gap: 8 },
});
