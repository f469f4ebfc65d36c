import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { PwdValidation } from '@/components/password/PwdValidation';
import { useStores } from '@/core/stores';
import { Alert, Button, IconName, Input, StatusState } from '@/design/app';
import { goBack, navigate } from '@/navigation/navigate';
import { useTracking1504 } from '@/screenHelpers/tags/tagPlan';

import { login, resetPassword } from '../api/localSignIn';
import type { ResetResult } from '../api/localSignIn';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { useBoxWrite } from '../hooks/useBoxWrite';
import { useBoxParams } from '../navigation/useBoxParams';
import { boxConnectionMethod } from '../types';
import { PasswordFrame, Warning } from './PasswordFrame';
import { t } from './wording.fr';

/** Each value is the key of its message. */
enum AdminPasswordError {
  SAME_PWD = 'modules.accountForm.newPwd.errorSamePwd',
  LENGTH = 'modules.boxHandler.emptyPassword',
  NOT_SAVED = 'modules.boxHandler.passwordNotSaved',
  LAPSED = 'modules.boxHandler.gateLapsed',
}

const fieldErrors: (AdminPasswordError | undefined)[] = [
  AdminPasswordError.SAME_PWD,
  AdminPasswordError.LENGTH,
];

function errorOf({ success, hasLapsed }: ResetResult) {
  if (success) return undefined;
  return hasLapsed ? AdminPasswordError.LAPSED : AdminPasswordError.NOT_SAVED;
}

/** A new administration password, once the gate is open. The checklist advises; only equality is demanded. */
export const PasswordScreen = observer(function PasswordScreen() {
  const stores = useStores();
  const { isOnboarding, parentScreen } = useBoxParams();
  const [typed, setTyped] = useState<{ password?: string; confirmation?: string }>({});
  const [error, setError] = useState<AdminPasswordError>();
  const { send, isBusy } = useBoxWrite('password');
  const [isSet, setIsSet] = useState(false);
  const { password, confirmation } = typed;
  const isInvalid = fieldErrors.includes(error);
  useTracking1504(parentScreen);

  function change(fields: typeof typed) {
    setTyped((before) => ({ ...before, ...fields }));
    setError(undefined);
  }

  async function submit() {
    if (!password) return setError(AdminPasswordError.LENGTH);
    if (password !== confirmation) return setError(AdminPasswordError.SAME_PWD);
    stores.boxLoginStore.update({ boxConnectionMethod: boxConnectionMethod.ADMIN_PASSWORD });
    const end = await send(async () => {
      const result: ResetResult = await (isSet ? login : resetPassword)(stores, password);
      setIsSet(isSet || !!result.isSet);
      setError(errorOf(result));
      return { ...result, success: result.success || !!result.isSet };
    });
    if (end === 'accepted' && isOnboarding && stores.boxLoginStore.isAuthenticatedAsAdmin)
      navigate(boxHandlerScreenList.ADMIN_SUCCESS_CONNECT);
  }

  if (isSet) {
    return (
      <PasswordFrame icon={IconName.LOCK} title={t('modules.boxHandler.passwordSet')}>
        <Warning
          title={t('modules.boxHandler.noResponse')}
          description={t('modules.boxHandler.signInAfterReset')}
        />
        <Button variant="PRIMARY" loading={isBusy} onClick={() => void submit()}>
          {t('modules.boxHandler.signIn')}
        </Button>
        <Button variant="SECONDARY" onClick={goBack}>
          {t('common.cancel')}
        </Button>
      </PasswordFrame>
    );
  }
  const hasLapsed = error === AdminPasswordError.LAPSED;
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
        disabled={isBusy}
        onChange={({ inputValue }) => change({ password: inputValue })}
      />
      <Input
        type="password"
        autoCapitalize="none"
        autoCorrect={false}
        placeholder={t('modules.boxHandler.myNewPasswordConfirm')}
        status={isInvalid ? 'danger' : 'default'}
        disabled={isBusy}
        onChange={({ inputValue }) => change({ confirmation: inputValue })}
      />
      <Button
        variant="PRIMARY"
        disabled={password === undefined || !confirmation}
        loading={isBusy}
        onClick={() => (hasLapsed ? navigate(boxHandlerScreenList.GATE) : void submit())}
      >
        {t(hasLapsed ? 'modules.boxHandler.openGateAgain' : 'common.validate')}
      </Button>
      <Button variant="SECONDARY" onClick={goBack}>
        {t('common.cancel')}
      </Button>
    </PasswordFrame>
  );
});
