import {
  Input,
  InputAutoCapitalize,
  InputAutoCompleteType,
  InputTextContentType,
  InputType,
  Link,
  Spacer,
  SpacerSize,
} from '@/design/app';

import { goToPwdForgotten } from '../helpers/goToPwdForgotten';
import { useSignInField } from '../helpers/useSignInField';
import { t } from '../wording.fr';

interface PwdInputProps {
  onChange: (text: string) => void;
  /** A sign-in is under way. */
  isLoading: boolean;
  value: string;
}

/** The field for the password, and the way on for whoever forgot it. Nothing draws it, as with `InputLogin`. */
export function PwdInput({ onChange, isLoading, value }: PwdInputProps) {
  const { status, onChange: change } = useSignInField({ onChange, isLoading });
  return (
    <>
      <Input
        testId="pwdInput"
        placeholder={t('modules.connection.pwdPlaceholder')}
        type={InputType.PASSWORD}
        autoCapitalize={InputAutoCapitalize.NONE}
        autoCompleteType={InputAutoCompleteType.PASSWORD}
        textContentType={InputTextContentType.PASSWORD}
        autoCorrect={false}
        value={value}
        status={status}
        onChange={change}
      />
      <Spacer size={SpacerSize.THREE} />
      <Link testId="pwdLink" onClick={() => goToPwdForgotten(false)}>
        {t('modules.connection.pwdLink')}
      </Link>
    </>
  );
}
