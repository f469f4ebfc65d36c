import {
  IconName,
  Input,
  InputAutoCapitalize,
  InputAutoCompleteType,
  InputKeyboardType,
  InputTextContentType,
  InputType,
} from '@/design/app';

import { useSignInField } from '../helpers/useSignInField';

interface InputLoginProps {
  onChange: (text: string) => void;
  /** A sign-in is under way. */
  isLoading: boolean;
  showInput: boolean;
  /** The field's key, label and test id. */
  uniqKey: string;
  placeholder: string;
  /** Types every character in capitals. */
  capitalize?: boolean;
  type?: InputType;
}

/** The field for the name that a customer signs in with. Nothing draws it: the sign-on's own page asks. */
export function InputLogin(props: InputLoginProps) {
  const { onChange, isLoading, showInput, uniqKey, placeholder, capitalize, type = InputType.TEXT } = props;
  const { isError, ...field } = useSignInField({ onChange, isLoading });
  if (!showInput) return null;
  return (
    <Input
      key={uniqKey}
      testId={uniqKey}
      accessibilityLabel={uniqKey}
      placeholder={placeholder}
      type={type}
      autoCapitalize={capitalize ? InputAutoCapitalize.CHARACTERS : undefined}
      autoCompleteType={InputAutoCompleteType.NAME}
      textContentType={InputTextContentType.NAME}
      autoCorrect={false}
      keyboardType={InputKeyboardType.DEFAULT}
      iconNameLeft={isError ? IconName.EXCLAMATION_CIRCLE : undefined}
      {...field}
    />
  );
}
