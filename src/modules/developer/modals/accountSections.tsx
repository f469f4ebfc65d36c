import { observer } from 'mobx-react-lite';
import { use } from 'react';

import { FaceIdModal } from '@/components/FaceIdModal';
import { useStores } from '@/core/stores';
import { IconName, ToasterContext } from '@/design/app';
import { OTPModal } from '@/modules/accountForm/components/OTPModal';
import { useTimer } from '@/modules/accountForm/hooks';
import { BiometryModal } from '@/modules/login/components/BiometryModal';
import { t as loginText } from '@/modules/login/wording.fr';
import { SelectNumberModal } from '@/modules/myAccount/contactDetails/InstallAdresses';
import { t as accountText } from '@/modules/myAccount/wording.fr';
import { EndModalView } from '@/modules/uniqueID/components/EndModal';
import { SelectionModal } from '@/modules/uniqueID/components/Proposals';
import { ConfirmationModal } from '@/modules/uniqueID/screens/UniqueIdScreen';
import { t as formText } from '@/modules/uniqueID/wording.fr';

import { Fold } from '../components/pieces';
import { doNothing, entriesOf, ModalDocumentationTemplate } from './ModalDocumentationTemplate';
import type { SectionProps } from './ModalDocumentationTemplate';

const mobileNumber = '0639980001';
const selection = { title: 'Select an option', list: Array.from({ length: 5 }, () => mobileNumber) };

/** Its wait for another code runs only while its section is expanded. */
function SampleOTPModal(props: { isOpenModal: boolean; setOpenModal: (isOpen: boolean) => void }) {
  const wait = useTimer();
  return (
    <OTPModal
      {...props}
      wait={wait}
      noTel={mobileNumber}
      email="camille@mail.example"
      regenererOtpAction="toto"
    />
  );
}

export function AccountFormModalDocumentation(props: SectionProps) {
  const entry = entriesOf(props);
  const { show } = use(ToasterContext);
  const showToast = () =>
    show({
      closable: doNothing,
      title: formText('modules.accountForm.newPwd.pwdNotValid'),
      description: formText('modules.accountForm.newPwd.modalDescription'),
      duration: 3000,
      iconName: IconName.ALERT,
    });
  return (
    <Fold title="AccountForm - Modal">
      {entry('Confirmation Modal Account Form', 'confirmationModalAccountForm', (isOpen, close) => (
        <ConfirmationModal openModal={isOpen} onValidate={close} />
      ))}
      {entry('End Modal Account Form', 'endAccountFormModal', (isOpen, close) => (
        <EndModalView isOpen={isOpen} onClose={close} isAccountCreation={false} />
      ))}
      {entry('Selection Account Form Toast', 'selectionAccountFormModal', (isOpen, close) => (
        <SelectionModal openModal={isOpen} selection={selection} onSelected={close} onClose={close} />
      ))}
      <ModalDocumentationTemplate title="Invalid Password Modal Account Form" handleOpenModal={showToast} />
      {entry('OTP Modal Account Form', 'otpModal', (isOpen, close) => (
        <SampleOTPModal
          isOpenModal={isOpen}
          setOpenModal={(opens) => (opens ? props.openModal('otpModal') : close())}
        />
      ))}
    </Fold>
  );
}

export const InterstitialModalDocumentation = observer(function InterstitialModalDocumentation(
  props: SectionProps,
) {
  const entry = entriesOf(props);
  const name = useStores().homeStore.getName();
  const biometry = loginText('modules.login.biometry.android.touchId');
  return (
    <Fold title="Interstitial - Modal">
      {entry('FaceId Modal', 'faceIdModal', (isOpen, close) => (
        <FaceIdModal openModal={isOpen} onClose={close} enrollBiometryModal />
      ))}
      {entry('Biometry Modal', 'biometry', (isOpen, close) => (
        <BiometryModal
          openModal={isOpen}
          title={name}
          description={loginText('modules.connection.activateBiometry', { biometry })}
          iconName={IconName.FINGERPRINT}
          onPrimaryClick={doNothing}
          onSecondaryClick={close}
        />
      ))}
    </Fold>
  );
});

export function MyAccountModalDocumentation(props: SectionProps) {
  const entry = entriesOf(props);
  const { show, hide } = use(ToasterContext);
  const showToast = () =>
    show({
      closable: doNothing,
      title: accountText('modules.myAccount.changeContactDetails.modal.title'),
      duration: 2000,
      iconName: IconName.CHECK_CIRCLE,
      onClick: hide,
    });
  return (
    <Fold title="MyAccount - Modal">
      <ModalDocumentationTemplate title="Change contact details Toast" handleOpenModal={showToast} />
      {entry('Select Number modal', 'selectNumberModal', (isOpen, close) => (
        <SelectNumberModal isOpen={isOpen} onClose={close} numbersList={['+33639980001', '+33639980002']} />
      ))}
    </Fold>
  );
}
