import { use, useState } from 'react';

import { PwdValidation } from '@/components/password/PwdValidation';
import type { PasswordReport } from '@/components/password/PwdValidation';
import { displayError, PasswordError } from '@/core/utils/passwordErrors';
import { Alert, IconName, Link, StatusState, ToasterContext } from '@/design/app';
import { Input } from '@/design/editions/offerChange';

import { passwordErrorOf } from '../rules';
import { t } from '../wording.fr';
import { Warning } from './frame';

interface PasswordCreationFlowProps {
  /** An error of the host, such as a refused order. */
  externalError?: string;
  notificationTitle?: string;
  /** While it is being sent. */
  disabled: boolean;
  /** Told at each edit: the password once it is acceptable and confirmed, else null. */
  setPassword: (password: string | null) => void;
}

function KnowMore() {
  const { show, hide } = use(ToasterContext);
  const explain = () =>
    show({
      title: t('modules.accountForm.newPwd.pwdNotValid'),
      description: t('modules.accountForm.newPwd.modalDescription'),
      iconName: IconName.INFOS_CIRCLE,
      duration: 3000,
      onClick: hide,
      closable: hide,
    });
  return (
    <Link testId="knowMore" onClick={explain}>
      {t('modules.accountForm.newPwd.knowMore')}
    </Link>
  );
}

/** A new password, typed twice. */
export function PasswordCreationFlow({
  externalError,
  notificationTitle,
  disabled,
  setPassword,
}: PasswordCreationFlowProps) {
  const [report, setReport] = useState<PasswordReport>();
  const [confirmation, setConfirmation] = useState('');
  const [kind, setKind] = useState(PasswordError.NONE);
  const error = externalError || displayError(kind);

  function edit(first: PasswordReport | undefined, second: string) {
    const nextKind = passwordErrorOf(first, second);
    setReport(first);
    setConfirmation(second);
    setKind(nextKind);
    const isAccepted = nextKind === PasswordError.NONE && first?.isValid && first.inputValue === second;
    setPassword(isAccepted ? second : null);
  }

  return (
    <>
      <Warning title={error} description={kind === PasswordError.SPECIAL_CHAR ? <KnowMore /> : undefined} />
      {!error && !!notificationTitle && (
        <Alert status={StatusState.INFO} iconName={IconName.EXCLAMATION_CIRCLE} title={notificationTitle} />
      )}
      <PwdValidation
        placeholder={t('modules.accountForm.newPwd.firstPassword')}
        isError={!!error}
        disabled={disabled}
        onChange={(next) => edit(next, confirmation)}
        onFocus={() => setKind(PasswordError.NONE)}
        onBlur={() => setKind(passwordErrorOf(report, confirmation))}
      />
      <Input
        type="password"
        autoComplete="new-password"
        textContentType="newPassword"
        testId="secondaryInput"
        placeholder={t('modules.uniqueID.secondaryPwdInputPlaceholder')}
        value={confirmation}
        disabled={disabled}
        onChange={({ inputValue }) => edit(report, inputValue)}
      />
    </>
  );
}
