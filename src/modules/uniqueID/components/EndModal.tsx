import { useEffect } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { Service } from '@/core/enums';
import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Alert, Button, Modal, ModalBody, ModalFooter, StatusState } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { LoginScreens } from '@/navigation/routeNames';
import { useTags } from '@/screenHelpers/tags/useTags';

import { t } from '../wording.fr';

export function useEndModalTag(tag: Record<string, string> | undefined) {
  const { sendTags } = useTags();
  if (!tag) return undefined;
  const page = { ...tag, page: 'Confirmation_modification_mdp' };
  const click = {
    actionclic: ActionClic.AFFICHAGE,
    categorieclic: tag.parcours,
    nomclic: 'Jaccede_a_mon_EC',
    parcours: tag.pageVariante ?? '',
  };
  return {
    onOpen: () => void sendTags(TagCoType.PAGE, page),
    onClick: () => void sendTags(TagCoType.CLIC, click, page),
  };
}

/** Leads on from forms that are done: to the sign-in or, for somebody signed in, back to their credentials. */
export function useLeaveForms(): () => void {
  const { isAuthent } = useAppFlow();
  return () =>
    isAuthent
      ? navigate('MyCredentialsScreen')
      : navigate(LoginScreens.INTERSTITIAL_SCREEN, { hasToOpenInappBrowser: true });
}

interface EndModalProps {
  isOpen: boolean;
  onClose: () => void;
  isAccountCreation?: boolean;
  tag: ReturnType<typeof useEndModalTag>;
  authentParams: { id: string };
}

/** Says that the password is set. However it is closed, it leads on. */
export function EndModal({ isOpen, onClose, isAccountCreation, tag, authentParams }: EndModalProps) {
  const { biometryStore, uniqueIdStore } = useStores();
  const leave = useLeaveForms();
  const tagOpening = useEffectEvent(() => tag?.onOpen());
  useEffect(() => {
    if (isOpen) tagOpening();
  }, [isOpen]);

  function finish() {
    tag?.onClick();
    onClose();
    uniqueIdStore.setSkipOnboarding(true);
    // Beside a kept sign-in, that entry says whose it is, and this password may be somebody else's.
    if (biometryStore.biometricValuesInfos[Service.REFRESH_TOKEN]?.stored) return;
    void biometryStore.setValueBiometric(false, authentParams.id, Service.LOGIN);
  }

  return <EndModalView {...{ isOpen, isAccountCreation }} onClose={finish} onModalHide={leave} />;
}

interface EndModalViewProps extends Pick<EndModalProps, 'isOpen' | 'onClose' | 'isAccountCreation'> {
  onModalHide?: () => void;
}

/** What it looks like, without touching the stored sign-in. */
export function EndModalView({ isOpen, isAccountCreation, onClose, onModalHide }: EndModalViewProps) {
  const title = t(`modules.uniqueID.endModal.${isAccountCreation ? 'title' : 'titlePwd'}`);
  return (
    <Modal active={isOpen} title={title} onClose={onClose} onModalHide={onModalHide}>
      <ModalBody>
        <Alert
          status={StatusState.INFO}
          title={t('modules.uniqueID.endModal.notification')}
          description={t('modules.uniqueID.endModal.notificationNew')}
        />
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" testId="firstButton" onClick={() => onClose()}>
          {t('modules.uniqueID.endModal.button')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
