import { useState } from 'react';

import { PwdValidation } from '@/components/password/PwdValidation';
import { useStores } from '@/core/stores';
import { Alert, Button, IconName, Input, StatusState } from '@/design/app';
import { goBack, navigate } from '@/navigation/navigate';
import { useTracking1504 } from '@/screenHelpers/tags/tagPlan';

import { resetPassword } from '../api/localSignIn';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { useBoxParams } from '../navigation/useBoxParams';
import { boxConnectionMethod } from '../types';
import { PasswordFrame, Warning } from './PasswordFrame';
import { t } from './wording.fr';

/** Each value is the key of its message. */
enum AdminPasswordError {
  SAME_PWD = 'modules.accountForm.newPwd.errorSamePwd',
  LENGTH = 'modules.boxHandler.emptyPassword',
  NOT_SAVED = 'modules.boxHandler.passwordNotSaved',
}

/** A new administration password, once the gate is open. The checklist advises; only equality is demanded. */
export function PasswordScreen() {
  const stores = useStores();
  const { isOnboarding, parentScreen } = useBoxParams();
  const [typed, setTyped] = useState<{ password?: string; confirmation?: string }>({});
  const [error, setError] = useState<AdminPasswordError>();
  const [isBusy, setBusy] = useState(false);
  const { password, confirmation } = typed;
  const isInvalid = !!error && error !== AdminPasswordError.NOT_SAVED;
  useTracking1504(parentScreen);

  function change(fields: typeof typed) {
    setTyped((before) => ({ ...before, ...fields }));
    setError(undefined);
  }

  async function submit() {
    if (!password) return setError(AdminPasswordError.LENGTH);
    if (password !== confirmation) return setError(AdminPasswordError.SAME_PWD);
    setBusy(true);
    stores.boxLoginStore.update({ boxConnectionMethod: boxConnectionMethod.ADMIN_PASSWORD });
    const { success } = await resetPassword(stores, password);
    setBusy(false);
    setError(success ? undefined : AdminPasswordError.NOT_SAVED);
    if (success && isOnboarding) navigate(boxHandlerScreenList.ADMIN_SUCCESS_CONNECT);
  }

  return (
    <PasswordFrame icon={IconName.LOCK} title={t('modules.boxHandler.myNewPasswordLastStep')}>
      {error ? (
        <Warning title={t(error)} />
      ) : (
        <Alert status={StatusState.INFO} title={t('modules.accountForm.newPwd.info')} />
      )}
      <PwdValidation
        placeholder={t('modules.boxHandler.myNewPassword')}
        isError={isInvalid}
        onChange={({ inputValue }) => change({ password: inputValue })}
      />
      <Input
        type="password"
        autoCapitalize="none"
        autoCorrect={false}
        placeholder={t('modules.boxHandler.myNewPasswordConfirm')}
        status={isInvalid ? 'danger' : 'default'}
        onChange={({ inputValue }) => change({ confirmation: inputValue })}
      />
      <Button
        variant="PRIMARY"
        disabled={password === undefined || !confirmation}
        loading={isBusy}
        onClick={() => void submit()}
      >
        {t('common.validate')}
      </Button>
      <Button variant="SECONDARY" onClick={goBack}>
        {t('common.cancel')}
      </Button>
    </PasswordFrame>
  );
}
