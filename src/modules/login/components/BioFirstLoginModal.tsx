import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { FaceIdModal } from '@/components/FaceIdModal';
import { buildSettings } from '@/core/config/buildSettings';
import { Service } from '@/core/enums';
import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useTags } from '@/screenHelpers/tags/useTags';

import { useBiometryOffer } from '../helpers/useBiometryOffer';
import { BiometryModal } from './BiometryModal';

interface BioFirstLoginModalProps {
  /** Asks for the step; `onClose` takes note of it at once. */
  openModal: boolean;
  login: string;
  onClose: () => void;
  /** A developer tries the step, without a session. */
  fromDev?: boolean;
}

const pageParams = {
  page: 'Modal_Biometric_premiere_connexion',
  parcours: 'Authentification',
  univers: 'Authentification',
};

/**
 * The last step of a first sign-in: keeps the session in the phone's keychain, behind the owner's biometry if
 * they like. Only then the root navigator lets them in, so every way out of it keeps the session.
 */
export const BioFirstLoginModal = observer(function BioFirstLoginModal(props: BioFirstLoginModalProps) {
  const { openModal, login, onClose, fromDev = false } = props;
  const { authStore, biometryStore, homeStore, kaleon } = useStores();
  const { sendTags } = useTags();
  const { offerBiometry, offer, closeOffer, invitation, closeInvitation } = useBiometryOffer();

  const sendClick = (nomclic: string) =>
    void sendTags(
      TagCoType.CLIC,
      { actionclic: ActionClic.REDIRECTION, categorieclic: 'Authentification', nomclic },
      pageParams,
    );

  function save(isProtected: boolean) {
    const secret = fromDev ? buildSettings.STUB_REFRESH_TOKEN : authStore.refreshToken;
    void biometryStore.setValueBiometric(isProtected && !fromDev, secret, Service.REFRESH_TOKEN);
    void biometryStore.setValueBiometric(false, login, Service.LOGIN);
  }

  const start = useEffectEvent(() => {
    onClose();
    void offerBiometry({
      onOffered: ({ bioTAG }) => sendClick(`Parametrage_${bioTAG}_vrai`),
      onNothing: () => save(false),
    });
  });

  useEffect(() => {
    if (openModal) start();
  }, [openModal]);

  useEffect(() => {
    if (offer.openModal) kaleon.traceScreen('BiometricModalPopUp');
  }, [offer.openModal, kaleon]);

  async function answer(isWanted: boolean) {
    // A second press reaches the offer while it leaves.
    if (!offer.openModal) return;
    closeOffer();
    const isProtected = isWanted && (await biometryStore.canRetrieveFromBiometry());
    sendClick(isProtected ? 'J_utilise_face_id' : 'Face_id_non_merci');
    save(isProtected);
  }

  return (
    <>
      <FaceIdModal
        {...invitation}
        onClose={() => {
          closeInvitation();
          save(false);
        }}
      />
      <BiometryModal
        {...offer}
        title={homeStore.getName()}
        onPrimaryClick={() => void answer(true)}
        onSecondaryClick={() => void answer(false)}
      />
    </>
  );
});
