import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { biometryMode } from '@/core/enums';
import { useStores } from '@/core/stores';
import {
  Button,
  Icon,
  IconSize,
  Modal,
  ModalBody,
  ModalFooter,
  Spacer,
  SpacerSize,
  Text,
  Title,
} from '@/design/app';
import { device } from '@/platform/device';

import { t } from '../wording.fr';

interface BiometryModalProps {
  openModal: boolean;
  iconName: string;
  /** The customer's name. Its line is there before it is known. */
  title: string;
  description: string;
  onPrimaryClick: () => void;
  /** Also answers whoever closes the offer. */
  onSecondaryClick: () => void;
}

const words = {
  android: { [biometryMode.FACEID]: 'theFace', [biometryMode.TOUCHID]: 'theFingerprint' },
  ios: { [biometryMode.FACEID]: 'theFaceID', [biometryMode.TOUCHID]: 'theTouchID' },
};

/** What the phone recognises its owner by, as buttons name it; empty until the phone has said so. */
function useBiometryWord(): string {
  const { biometryStore } = useStores();
  const [type, setType] = useState<biometryMode | null>(null);
  useEffect(() => {
    void biometryStore.biometryAvailableType().then(({ biometryType }) => setType(biometryType));
  }, [biometryStore]);
  return type ? t(`common.${words[device.os()][type]}`) : '';
}

/** Offers to protect the sign-in by the phone's biometry. */
export const BiometryModal = observer(function BiometryModal(props: BiometryModalProps) {
  const { openModal, iconName, title, description, onPrimaryClick, onSecondaryClick } = props;
  const biometry = useBiometryWord();
  return (
    <Modal active={openModal} onClose={onSecondaryClick}>
      <ModalBody>
        <Icon name={iconName} size={IconSize.LARGE} align="ALIGNED_CENTER" />
        <Spacer size={SpacerSize.FOUR} />
        <Title level="THREE" typo="has-text-centered">
          {title || ' '}
        </Title>
        <Spacer size={SpacerSize.TWO} />
        <Text level="TWO" typo="has-text-centered">
          {description}
        </Text>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={onPrimaryClick}>
          {t('common.use', { biometry })}
        </Button>
        <Button variant="SECONDARY" onClick={onSecondaryClick}>
          {t('common.maybeLater')}
        </Button>
      </ModalFooter>
    </Modal>
  );
});
