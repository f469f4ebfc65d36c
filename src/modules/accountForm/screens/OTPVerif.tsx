/*
 * Takes the code that the customer received, has it verified and leads on to the screen for a new
 * password or for an account. The Otp field calls sendEvent once the code is complete, and what
 * verifyOtp grants travels on in the route's parameters. A failure stays here as a warning, with
 * the field emptied for another try. A new code is asked for through the footer's button or, when
 * both an e-mail and a number are known, through OTPModal.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { IconName, Loader, Otp } from '@/design/app';
import { FormScreen, genericError, PwdForgottenHeader, TypeAction, Warning } from '@/modules/uniqueID';
import { navigate } from '@/navigation/navigate';
import { ForgottenPwdScreens } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';

import { OTPModal } from '../components/OTPModal';
import { WaitingButton } from '../components/WaitingButton';
import { useFormTags, useTimer } from '../hooks';
import { isRefusal, OTPRadioEnum, verifyOtp } from '../requests';
import { t } from '../wording.fr';

/**
 * Any other action, the empty default included, leads to account creation.
 */
const nextScreen = (typeAction: string) =>
  typeAction === TypeAction.REINIT_PASSWORD || typeAction === TypeAction.CREA_PASSWORD
    ? ForgottenPwdScreens.NEW_PWD
    : ForgottenPwdScreens.ACCOUNT_CREATION;

export const OTPVerif = observer(function OTPVerif() {
  const params = useRouteParams<'OTPVerif'>() ?? {};
  const { id = '', authentName = '', typeAction = '', email, noTel, regenererOtpAction = '' } = params;
  const { kaleon } = useStores();
  const isThere = useIsThere();
  const { isApiVerifOtpEnabled } = useFlag('ENABLE_API_VERIF_OTP');
  const { tagError } = useFormTags('Saisie_code_verification');
  // One timer serves whichever of the two ways to ask again is rendered, together with the details
  // that the request needs.
  const resend = { email, noTel, regenererOtpAction, wait: useTimer() };
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const [isChecking, setChecking] = useState(false);
  const [isOpenModal, setOpenModal] = useState(false);
  // True shows the modal that offers a choice; otherwise the footer's button uses the e-mail if
  // there is one, else SMS.
  const hasBothMeans = !!email && !!noTel;
  // Only 'SMS' picks the number: without a typeSupportEnvoiOTP the e-mail is shown, or nothing if
  // that is missing too.
  const address = (params.typeSupportEnvoiOTP === 'SMS' ? noTel : email) ?? '';

  function type(text: string) {
    setCode(text);
    setError('');
  }

  async function sendEvent(otp: string) {
    setChecking(true);
    try {
      const grant = await verifyOtp(id, otp, isApiVerifOtpEnabled);
      // The customer may have left during the request, and must not be pulled on to another screen
      // then. The grant is spread first, so the fields named after it win over its own of the same
      // name.
      if (isThere()) navigate(nextScreen(typeAction), { ...grant, authentName, id, otp, typeAction });
    } catch (cause) {
      // A refused code is an ordinary answer and shows its own text; other failures are traced and
      // show the general error.
      if (!isRefusal(cause)) kaleon.traceError(cause, 'OTPVerif');
      setError(isRefusal(cause) ? t('modules.accountForm.OTP.notification') : genericError());
      tagError('Cas_erreur_Code_verif_saisie_erreur');
    }
    setChecking(false);
    // Set directly and not through type, which would also clear the error that was just set.
    setCode('');
  }

  const footer = !hasBothMeans && (
    <WaitingButton
      {...resend}
      radio={email ? OTPRadioEnum.EMAIL : OTPRadioEnum.SMS}
      validationWording={t('modules.accountForm.OTP.resend')}
    />
  );

  return (
    <FormScreen title={params.title} footer={footer}>
      <PwdForgottenHeader
        iconName={IconName.TH}
        title={t('modules.accountForm.OTP.title')}
        subTitle={t('modules.accountForm.OTP.subtitle', { address })}
        testIds={['OTPVerifTitle', 'OTPVerifSubtitle']}
      />
      <Warning title={error} />
      <Otp
        label={t('modules.connection.otpLabel')}
        value={code}
        error={!!error}
        onChange={type}
        onCompleted={(otp) => void sendEvent(otp)}
      />
      {isChecking && <Loader />}
      {hasBothMeans && (
        <OTPModal {...resend} isOpenModal={isOpenModal} setOpenModal={setOpenModal} tag={params.tag} />
      )}
    </FormScreen>
  );
});
