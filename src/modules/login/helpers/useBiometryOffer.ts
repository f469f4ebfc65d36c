import { useState } from 'react';

import { useStores } from '@/core/stores';
import { IconName } from '@/design/app';
import { keychain } from '@/platform/keychain';

import { t } from '../wording.fr';
import type { BiometryWording } from './getBiometryWording';
import { useBiometryWording } from './useBiometryWording';

interface Answers {
  onOffered?: (wording: BiometryWording) => void;
  /** The phone has nothing to offer, now or later. */
  onNothing: () => void;
}

/** What `FaceIdModal` and `BiometryModal` show when a sign-in could be protected by the phone's biometry. */
export function useBiometryOffer() {
  const { biometryStore, kaleon } = useStores();
  const askWording = useBiometryWording();
  const [invitation, setInvitation] = useState({ openModal: false, enrollBiometryModal: false });
  const [offer, setOffer] = useState({
    openModal: false,
    description: '',
    iconName: IconName.FINGERPRINT as IconName,
  });

  async function invite(): Promise<boolean> {
    const mayAskForFaces = (await keychain.faceIdPermission()) !== 'unavailable';
    if (!mayAskForFaces && !(await biometryStore.isBiometricHardwareAvailable())) return false;
    setInvitation({ openModal: true, enrollBiometryModal: !mayAskForFaces });
    return true;
  }

  /** Offers the phone's biometry, or invites the customer to set it up first. */
  async function offerBiometry({ onOffered, onNothing }: Answers): Promise<void> {
    // A phone that cannot say what it has is one that has nothing.
    const nothing = (error: unknown) => {
      kaleon.traceError(error, 'useBiometryOffer');
      onNothing();
    };
    await askWording({
      onSuccess(wording) {
        const description = t('modules.connection.activateBiometry', { biometry: wording.bioString });
        setOffer({ openModal: true, description, iconName: wording.iconName });
        onOffered?.(wording);
      },
      onFailed: () => void invite().then((isInvited) => !isInvited && onNothing(), nothing),
    }).catch(nothing);
  }

  return {
    offerBiometry,
    offer,
    closeOffer: () => setOffer({ ...offer, openModal: false }),
    invitation,
    closeInvitation: () => setInvitation({ ...invitation, openModal: false }),
  };
}
