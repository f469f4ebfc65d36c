import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { FaceIdModal } from '@/components/FaceIdModal';
import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { Service } from '@/core/enums';
import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useTags } from '@/screenHelpers/tags/useTags';

import { useBiometryOffer } from '../helpers/useBiometryOffer';
import { BiometryModal } from './BiometryModal';

interface BioModalProps {
  openModal: boolean;
  name?: string;
  /** `openModal` has done its work. */
  onClose?: () => void;
  /** The sign-in succeeded, whatever the name says. */
  onBioFailed?: () => void;
  onBioError?: () => void;
}

const pageParams = { page: 'Modal_Biometric', parcours: 'Authentification', univers: 'Authentification' };

/** Signs in by the session that the owner's biometry protects, or offers to protect it first. */
export const BioModal = observer(function BioModal(props: BioModalProps) {
  const { openModal, name = '', onClose, onBioFailed, onBioError } = props;
  const { biometryStore, kaleon } = useStores();
  const { getUserSecuringAuthAndData } = useAppFlow();
  const { sendTags } = useTags();
  const { offerBiometry, offer, closeOffer, invitation, closeInvitation } = useBiometryOffer();

  async function signIn() {
    onClose?.();
    const isSignedIn = await getUserSecuringAuthAndData({ codes: [], tryRtk: true }).catch((error: unknown) =>
      kaleon.traceError(error, 'BioModal'),
    );
    if (isSignedIn) onBioFailed?.();
    else onBioError?.();
  }

  const start = useEffectEvent(() => {
    if (biometryStore.isRtkStrong) void signIn();
    else void offerBiometry({ onNothing: () => onClose?.() });
  });

  useEffect(() => {
    if (openModal) start();
  }, [openModal]);

  function leave() {
    closeOffer();
    onClose?.();
  }

  async function protect() {
    if (!offer.openModal) return;
    leave();
    if (!(await biometryStore.canRetrieveFromBiometry())) return;
    void sendTags(
      TagCoType.CLIC,
      {
        actionclic: ActionClic.REDIRECTION,
        categorieclic: 'Authentification',
        nomclic: 'J_utilise_face_id',
      },
      pageParams,
    );
    await biometryStore.switchServiceSafety(Service.REFRESH_TOKEN);
  }

  return (
    <>
      <FaceIdModal
        {...invitation}
        onClose={() => {
          onClose?.();
          closeInvitation();
        }}
      />
      <BiometryModal {...offer} title={name} onPrimaryClick={() => void protect()} onSecondaryClick={leave} />
    </>
  );
});
