import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { useStores } from '@/core/stores';
import { Button } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { LoginScreens } from '@/navigation/routeNames';

import { useBiometryWording } from '../helpers/useBiometryWording';
import { t } from '../wording.fr';
import { BioModal } from './BioModal';

interface BiometryBoxProps {
  userName: string;
  /** The last attempt failed. */
  isError: boolean;
  biometryError?: (isError: boolean) => void;
  /** Told true when a sign-in succeeded, whatever the name says, and false when one starts. */
  biometryFailed: (isSignedIn: boolean) => void;
}

/** The button by which a returning customer signs in; after a failure it leads to the browser's sign-in. */
export const BiometryBox = observer(function BiometryBox(props: BiometryBoxProps) {
  const { userName, isError, biometryError, biometryFailed } = props;
  const { appFlowStore, biometryStore, kaleon } = useStores();
  const askWording = useBiometryWording();
  const [hasHardware, setHasHardware] = useState(true);
  const [isOpen, setOpen] = useState(false);
  const [label, setLabel] = useState('');

  useEffect(() => {
    void biometryStore.isBiometricHardwareAvailable().then(setHasHardware);
    void askWording({
      onSuccess: ({ bioString }) => setLabel(bioString),
      onFailed: () => setLabel(t('modules.login.biometry.default')),
    });
  }, [biometryStore, askWording]);

  if (!hasHardware) return null;

  function press() {
    if (isError) return navigate(LoginScreens.INTERSTITIAL_SCREEN, { hasToOpenInappBrowser: true });
    biometryFailed(false);
    setOpen(!isOpen);
  }

  return (
    <>
      <BioModal
        name={userName}
        openModal={isOpen}
        onClose={() => setOpen(false)}
        onBioFailed={() => biometryFailed(true)}
        onBioError={() => {
          biometryError?.(true);
          kaleon.traceError({ message: 'Error biometry', name: 'Error biometry' }, 'BiometryBox');
        }}
      />
      <Button variant="PRIMARY" loading={appFlowStore.isSecuringAuthStart} onClick={press}>
        {isError
          ? t('modules.connection.loginRetry')
          : t('modules.connection.useBiometrics', { biometry: label })}
      </Button>
    </>
  );
});
