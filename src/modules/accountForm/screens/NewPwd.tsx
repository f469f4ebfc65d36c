/*
 * Lets a customer choose a password and sends it with the id that the route brought.
 * PasswordCreationFlow hands its result to edit, the button sends it through submit, and the
 * answer either goes back to the flow as an error or opens the closing modal. The store's sending
 * state blocks the flow and the button while a request runs.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Button, IconName } from '@/design/app';
import {
  EndModal,
  FormScreen,
  PasswordCreationFlow,
  PwdForgottenHeader,
  SignInAfterOrder,
  useEndModalTag,
} from '@/modules/uniqueID';
import { useRouteParams } from '@/navigation/useRouteParams';

import { backToIdentification, useVerifiedOrder } from '../hooks';
import { t } from '../wording.fr';

export const NewPwd = observer(function NewPwd() {
  const { id = '', isAccountCreation, tag, title } = useRouteParams<'NewPwd'>() ?? {};
  const header = t('modules.accountForm.pwdForgottenHeader');
  const { submit } = useVerifiedOrder();
  const endTag = useEndModalTag(tag);
  // Null until the flow hands over a password, and again whenever it hands over null; the button
  // is disabled meanwhile.
  const [password, setPassword] = useState<string | null>(null);
  const [externalError, setExternalError] = useState('');
  // isBusy is read while rendering, so the component has to stay an observer to follow it.
  const { sending } = useStores().uniqueIdStore;
  const [isDone, setDone] = useState(false);

  // A refusal concerns the password that was sent, so it goes as soon as the flow reports another
  // value.
  function edit(accepted: string | null) {
    setExternalError('');
    setPassword(accepted);
  }

  async function onButtonClicked() {
    if (!password) return;
    const failure = await submit({ login: id, password, numero: '' });
    // Three results are told apart: undefined changes nothing on the screen, an empty string means
    // success, and any other text is the error to show. A plain falsy test here would swallow the
    // success.
    if (failure === undefined) return;
    setExternalError(failure);
    setDone(!failure);
  }

  const footer = (
    <>
      <Button
        variant="PRIMARY"
        testId="btnValidate"
        disabled={!password}
        loading={sending.isBusy}
        onClick={() => void onButtonClicked()}
      >
        {t('modules.accountForm.newPwd.validate')}
      </Button>
      <SignInAfterOrder />
    </>
  );

  return (
    <FormScreen
      // Whoever came to create an account, and gets here, has one.
      title={isAccountCreation ? header : (title ?? header)}
      onBack={backToIdentification}
      footer={footer}
    >
      <PwdForgottenHeader
        iconName={IconName.LOCK_CHECK_CIRCLE}
        title={t('modules.accountForm.newPwd.title')}
        subTitle={t('modules.accountForm.newPwd.subtitle')}
      >
        <PasswordCreationFlow externalError={externalError} disabled={sending.isBusy} setPassword={edit} />
      </PwdForgottenHeader>
      <EndModal
        isOpen={isDone}
        onClose={() => setDone(false)}
        isAccountCreation={isAccountCreation}
        tag={endTag}
        authentParams={{ id }}
      />
    </FormScreen>
  );
});
