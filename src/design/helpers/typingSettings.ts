import type { TextInputProps } from 'react-native';

import type * as enums from './inputEnums';

/** How a field's keyboard and the system's help with typing behave. */
export interface TypingSettings {
  keyboardStyle?: enums.InputKeyboardAppearance;
  autoCapitalize?: enums.InputAutoCapitalize;
  autoCorrect?: boolean;
  textContentType?: enums.InputTextContentType;
  keyboardType?: enums.InputKeyboardType;
}

/** The same in the platform's words: without settings, it changes nothing of what is typed. */
export const typingSettings = <Rest extends TextInputProps>({
  keyboardStyle = 'default',
  autoCapitalize = 'none',
  autoCorrect = false,
  textContentType = 'none',
  keyboardType = 'default',
  ...rest
}: Rest & TypingSettings) => ({
  keyboardAppearance: keyboardStyle,
  autoCapitalize,
  autoCorrect,
  textContentType,
  keyboardType,
  ...rest,
});
