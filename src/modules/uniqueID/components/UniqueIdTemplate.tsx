import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { Dispatch, ReactNode, SetStateAction } from 'react';

import type { ScreenHeaderProps } from '@/components/screen/ScreenHeader';
import { useStores } from '@/core/stores';
import { Alert, Button, IconName, StatusState, Text } from '@/design/app';
import { useBackKey } from '@/screenHelpers/screen/useBackKey';

import type { ContactEmail } from '../documents';
import { genericError, useCheckMail, useLoginsPossibles } from '../hooks';
import { mailRefusalOf } from '../rules';
import { t } from '../wording.fr';
import { FormScreen, PwdForgottenHeader, Warning } from './frame';
import { PasswordCreationFlow } from './PasswordCreationFlow';
import { UniqueIdMail, UniqueIdPhone } from './pickers';

/** Each field is empty until it holds an accepted value. */
export const noCredentials = { email: '', password: '', phoneNumber: '' };
type Credentials = typeof noCredentials;

interface UniqueIdTemplateProps extends ScreenHeaderProps {
  description: string;
  footer?: ReactNode;
  /** Sends the form, and returns how that ended as `useIdentityOrder` does. */
  submitRequest: () => Promise<string | undefined>;
  onLoadingSuccesful: () => void;
  /** Asked after a failure: whether the customer has a login all the same. */
  hasLogin?: () => Promise<boolean>;
  /** The token of a one-time code, for somebody who isn't signed in. */
  accessToken?: string;
  idPerson?: string;
  credentials: Credentials;
  setCredentials: Dispatch<SetStateAction<Credentials>>;
  contactEmail?: ContactEmail;
  /** Given as long as the contact address isn't known: one that is taken may be the customer's own. */
  readContactEmail?: (() => unknown) | undefined;
}

const Label = ({ name }: { name: string }) => (
  <Text typo="has-text-weight-semibold" testId={name}>
    {t(`modules.uniqueID.${name}`)}
  </Text>
);

function useConfirmation(props: UniqueIdTemplateProps, proposedEmails: string[]) {
  const { kaleon, uniqueIdStore } = useStores();
  const checkMail = useCheckMail(props.accessToken);
  const [isBusy, setBusy] = useState(false);
  const [error, setError] = useState('');
  const { email } = props.credentials;

  async function checkAndSubmit(): Promise<string | undefined> {
    if (!proposedEmails.includes(email)) {
      const refusal = mailRefusalOf(await checkMail(email), email, props.contactEmail?.email);
      if (refusal === 'mailIsAlreadyAssociated' && props.readContactEmail) {
        await props.readContactEmail();
        return genericError();
      }
      if (refusal) return t(`modules.uniqueID.${refusal}`);
    }
    const failure = await props.submitRequest();
    if (failure)
      kaleon.traceError(new Error(failure), 'Error while trying to update info on UniqueIdTemplate');
    return failure;
  }

  async function confirm() {
    setError('');
    setBusy(true);
    const failure = await checkAndSubmit().catch((cause: unknown) => {
      kaleon.traceError(cause, 'Error while trying to click the button confirm  on UniqueIdTemplate');
      return genericError();
    });
    const isDone = failure === '' || (!!failure && !!(await props.hasLogin?.()));
    setBusy(false);
    if (isDone) props.onLoadingSuccesful();
    else setError(failure ?? '');
  }

  return { isBusy: isBusy || uniqueIdStore.sending.isBusy, error, clearError: () => setError(''), confirm };
}

/** One form for a login, a password and a contact number. Where it has no way back, the back key does nothing. */
export const UniqueIdTemplate = observer(function UniqueIdTemplate(props: UniqueIdTemplateProps) {
  const { description, footer, credentials, setCredentials, header, title, onBack } = props;
  const logins = useLoginsPossibles(props.idPerson, props.accessToken);
  const { isBusy, error, clearError, confirm } = useConfirmation(props, logins.emails);
  const [emailError, setEmailError] = useState('');
  const [phoneError, setPhoneError] = useState('');
  useBackKey(onBack ? null : () => undefined);

  const edit = (field: keyof Credentials) => (value: string | null) => {
    clearError();
    setCredentials((before) => ({ ...before, [field]: value ?? '' }));
  };

  // A refusal stands by the button: the top of the form is out of view by then.
  const buttons = (
    <>
      <Warning title={error} />
      <Button
        variant="PRIMARY"
        testId="confirmBtn"
        disabled={isBusy || !Object.values(credentials).every(Boolean)}
        loading={isBusy}
        onClick={() => void confirm()}
      >
        {t('modules.uniqueID.confirmBtn')}
      </Button>
      {footer}
    </>
  );

  return (
    <FormScreen header={header} title={title} onBack={onBack} footer={buttons}>
      <PwdForgottenHeader
        iconName={IconName.SHIELD}
        title={t('modules.uniqueID.title')}
        subTitle={description}
        testIds={['uniqueIDTitle', 'uniqueIDDescription']}
      />
      {emailError ? (
        <Warning title={emailError} />
      ) : (
        <Alert status={StatusState.INFO} title={t('modules.uniqueID.idNotifInfo')} />
      )}
      <UniqueIdMail
        logins={logins}
        error={emailError}
        disabled={isBusy}
        setError={setEmailError}
        setCleaned={edit('email')}
      />
      <Label name="pwdText" />
      <PasswordCreationFlow disabled={isBusy} setPassword={edit('password')} />
      <Label name="numdTitle" />
      <Warning title={phoneError} />
      <UniqueIdPhone
        error={phoneError}
        disabled={isBusy}
        setError={setPhoneError}
        setCleaned={edit('phoneNumber')}
      />
    </FormScreen>
  );
});
