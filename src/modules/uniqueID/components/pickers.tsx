import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { space } from '@/core/utils/phoneNumbers';
import { isEmail } from '@/core/utils/texts';
// Those of the passwords, between which these stand.
import { Input } from '@/design/editions/offerChange';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import type { useLoginsPossibles } from '../hooks';
import { cleanEmail, cleanPhoneNumber, isPhoneEditable, isUniqueIDPhoneNumberValid } from '../rules';
import { t } from '../wording.fr';
import { Proposals } from './Proposals';

interface PickerProps {
  error: string;
  /** While it is being sent. */
  disabled: boolean;
  setError: (error: string) => void;
  /** Told the value while it is valid, else "". */
  setCleaned: (value: string) => void;
}

interface Rules {
  clean: (text: string) => string;
  isValid: (text: string) => boolean;
  malformed: string;
}

/** A field that cleans what it is given, and complains when it is left with something invalid. */
function usePicker(
  { error, disabled, setError, setCleaned }: PickerProps,
  { clean, isValid, malformed }: Rules,
) {
  const [text, setText] = useState('');
  // An address is completed as its field is left, before any render.
  const latest = useRef('');

  function choose(value: string) {
    if (disabled) return;
    const cleaned = clean(value);
    latest.current = cleaned;
    setText(cleaned);
    setError('');
    setCleaned(isValid(cleaned) ? cleaned : '');
  }

  const field = {
    value: text,
    disabled,
    status: error ? 'danger' : undefined,
    onChange: ({ inputValue }: { inputValue: string }) => choose(inputValue),
    onFocus: () => setError(''),
    onBlur: () => setError(latest.current && !isValid(latest.current) ? malformed : ''),
  } as const;
  return { text, choose, field };
}

export function UniqueIdMail({
  logins,
  ...props
}: PickerProps & { logins: ReturnType<typeof useLoginsPossibles> }) {
  const malformed = t('modules.uniqueID.mailMalformed');
  const { text, choose, field } = usePicker(props, { clean: cleanEmail, isValid: isEmail, malformed });
  return (
    <>
      <Input
        {...field}
        type="email"
        keyboardType="email-address"
        autoCompleteType="username"
        textContentType="username"
        testId="emailInput"
        placeholder={t('modules.uniqueID.emailPlaceHolder')}
      />
      <Proposals
        list={logins.emails}
        current={text}
        title={t('modules.uniqueID.emailProposalModalTitle')}
        variant="INFO"
        onSelected={choose}
      />
      {logins.hasFailed && (
        <ErrorNotification title={t('modules.uniqueID.emailProposalsError')} onRetry={logins.retry} />
      )}
    </>
  );
}

export const UniqueIdPhone = observer(function UniqueIdPhone(props: PickerProps) {
  const { phonesContact, numbers } = useStores().uniqueIdStore;
  const { isQuillonCCCEnabled } = useFlag('ENABLE_QUILLON_CCC');
  const reload = useSessionReload();
  const { text, choose, field } = usePicker(props, {
    clean: cleanPhoneNumber,
    isValid: isUniqueIDPhoneNumberValid,
    malformed: t('modules.uniqueID.phoneNotRecognized'),
  });
  const proposed = (phonesContact ?? []).map(({ numero }) => cleanPhoneNumber(numero)).filter(Boolean);
  // The form can't be left, so whoever has no mobile number to pick may always type one.
  const isEditable =
    isQuillonCCCEnabled || isPhoneEditable(phonesContact) || !proposed.some(isUniqueIDPhoneNumberValid);

  return (
    <>
      <Input
        {...field}
        disabled={props.disabled || !isEditable}
        keyboardType="phone-pad"
        autoCompleteType="tel"
        textContentType="telephoneNumber"
        testId="phoneInput"
        placeholder={t('modules.uniqueID.phonePlaceHolder')}
      />
      <Proposals
        list={proposed}
        current={text}
        title={t('modules.uniqueID.phoneProposalModalTitle')}
        write={space}
        onSelected={choose}
      />
      {numbers.hasFailed && (
        <ErrorNotification title={t('modules.uniqueID.phoneProposalsError')} onRetry={reload} />
      )}
    </>
  );
});
