import { observer } from 'mobx-react-lite';
import { use, useCallback, useEffect, useState } from 'react';

import type { AvailableBiometry } from '@/auth/deviceBiometry';
import { FaceIdModal } from '@/components/FaceIdModal';
import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { biometryMode, BiometryStatePerm, Service } from '@/core/enums';
import { Fetched } from '@/core/gateway/Fetched';
import { useStores } from '@/core/stores';
import { isIOS } from '@/core/utils/device';
import { IconName, ToasterContext } from '@/design/app';

import { SwitchCard } from './SwitchCard';
import { t } from './wording.fr';

const texts = 'modules.myAccount.settings';

const displayOf = (mode: biometryMode | null) =>
  mode === biometryMode.TOUCHID
    ? {
        icon: IconName.FINGERPRINT,
        label: t(isIOS ? 'common.TouchID' : 'common.Fingerprint'),
        description: t(`${texts}.biometryDescriptionFp`),
      }
    : {
        icon: IconName.FACEID,
        label: t(isIOS ? 'common.FaceID' : 'common.androidFacialRecognition'),
        description: t(`${texts}.biometryDescription`),
      };

const BiometrySwitch = observer(function BiometrySwitch({ mode }: { mode: biometryMode | null }) {
  const { biometryStore, kaleon } = useStores();
  const toaster = use(ToasterContext);
  const [isChanging, setChanging] = useState(false);
  const [modal, setModal] = useState({ openModal: false, enrollBiometryModal: false });

  /** Whether the phone can protect the sign-in. Where its settings stand in the way, a modal leads there. */
  async function canProtect(): Promise<boolean> {
    const { biometryStatePerm: state } = await biometryStore.biometryAvailableType();
    if (state === BiometryStatePerm.ACCEPTED) return true;
    if (state === BiometryStatePerm.REQUESTABLE) return biometryStore.canRetrieveFromBiometry();
    setModal({ openModal: true, enrollBiometryModal: state === BiometryStatePerm.REFUSED });
    return false;
  }

  async function change() {
    const sayUnchanged = () =>
      toaster.show({
        title: t(`${texts}.biometryUnchanged`),
        alert: 'ERROR',
        iconName: IconName.EXCLAMATION_CIRCLE,
      });
    setChanging(true);
    try {
      if (!biometryStore.isRtkStrong && !(await canProtect())) return;
      if (!(await biometryStore.switchServiceSafety(Service.REFRESH_TOKEN))) sayUnchanged();
    } catch (error) {
      kaleon.traceError(error, 'BiometryBox');
      sayUnchanged();
    } finally {
      setChanging(false);
    }
  }

  return (
    <>
      <SwitchCard
        {...displayOf(mode)}
        descriptionTestId="biometry"
        checked={biometryStore.isRtkStrong}
        disabled={isChanging}
        onChange={() => void change()}
      />
      <FaceIdModal {...modal} onClose={() => setModal({ ...modal, openModal: false })} />
    </>
  );
});

/** Puts the kept sign-in behind the owner's finger or face, on a phone that can. */
export function BiometryBox() {
  const { biometryStore, kaleon } = useStores();
  const [biometry] = useState(() => new Fetched<AvailableBiometry>(kaleon, 'BiometryBox'));
  const load = useCallback(
    () => biometry.load(biometryStore.biometryAvailableType),
    [biometry, biometryStore],
  );
  useEffect(() => void load(), [load]);

  return (
    <LoadSwitch entry={biometry} onRetry={load} skeleton={null} errorTitle={t(`${texts}.biometryUnknown`)}>
      {({ isAvailable, biometryType }) => isAvailable && <BiometrySwitch mode={biometryType} />}
    </LoadSwitch>
  );
}
