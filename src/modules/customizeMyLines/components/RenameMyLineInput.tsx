/*
 * Shows the field for a line's name, with a count of its characters below. The parent owns the
 * text: each edit is handed up and appears once it comes back as `lineName`.
 */
import { StyleSheet, View } from 'react-native';

import { isIOS } from '@/core/utils/device';
import { Input, InputKeyboardType, SpacerSize, Text, Title } from '@/design/app';

import { t } from '../wording.fr';

interface RenameMyLineInputProps {
  lineName: string;
  /**
   * Shown only while `lineName` is empty.
   */
  placeHolder: string;
  disabled: boolean;
  handleChangeName: (name: string) => void;
}

/**
 * Both limits the field and ends the count, so the two agree: `Maison` shows `6/64`.
 */
const maxLength = 64;

export function RenameMyLineInput({
  lineName,
  placeHolder,
  disabled,
  handleChangeName,
}: RenameMyLineInputProps) {
  // Used twice, as the visible heading and as the field's accessible name.
  const title = t('modules.customizeMyLines.renameMyLine.input.title');
  return (
    <View style={styles.field}>
      <Title level="FIVE">{title}</Title>
      <Input
        testId="renameLineInput"
        aria-label={title}
        value={lineName}
        placeholder={lineName ? undefined : placeHolder}
        maxLength={maxLength}
        disabled={disabled}
        keyType="done"
        // These keyboards offer no emoji.
        keyboardType={isIOS ? InputKeyboardType.ASCII_CAPABLE : InputKeyboardType.VISIBLE_PASSWORD}
        onChange={({ inputValue }) => handleChangeName(inputValue)}
      />
      <Text level="THREE" typo="has-text-right">{`${lineName.length}/${maxLength}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: SpacerSize.TWO } });
