import {
  Button,
  Modal,
  ModalBody,
  ModalFooter,
  Spacer,
  SpacerSize,
  Text,
  TextLevels,
  TypographyAlign,
} from '@/design/app';
import { settings } from '@/platform/settings';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';

import { t } from './wording.fr';

interface FaceIdModalProps {
  openModal: boolean;
  onClose: () => void;
  /** The owner has no biometry set up; otherwise the application may not use it. */
  enrollBiometryModal: boolean;
}

const openSettings = () => void settings.openApplicationPage();

/** Invites the customer to make signing in by biometry possible, in the system's settings. */
export function FaceIdModal({ openModal, onClose, enrollBiometryModal }: FaceIdModalProps) {
  const { localizedValue } = useLocalizedValue();
  const leaveToSettings = () => {
    onClose();
    openSettings();
  };
  return (
    <Modal
      active={openModal}
      onClose={onClose}
      title={t(`modules.connection.${enrollBiometryModal ? 'makeLoginEasyEnroll' : 'makeLoginEasy'}`)}
    >
      <ModalBody>
        <Spacer size={SpacerSize.TWO} />
        {enrollBiometryModal ? (
          localizedValue('modules.connection.paramsModalEnroll', undefined, undefined, TextLevels.TWO)
        ) : (
          <Text level={TextLevels.TWO} typo={TypographyAlign.TEXT_LEFT}>
            {t('modules.connection.paramsModal')}
          </Text>
        )}
        <Spacer size={SpacerSize.TWO} />
      </ModalBody>
      {enrollBiometryModal ? (
        <ModalFooter>
          <Button variant="PRIMARY" onClick={leaveToSettings}>
            {t('common.accessSettings')}
          </Button>
          <Spacer size={SpacerSize.TWO} />
          <Button variant="SECONDARY" onClick={onClose}>
            {t('modules.connection.maybeLater')}
          </Button>
        </ModalFooter>
      ) : (
        <ModalFooter>
          <Button onClick={openSettings}>{t('modules.connection.goToDash')}</Button>
          <Spacer size={SpacerSize.TWO} />
          <Button variant="SECONDARY" onClick={leaveToSettings}>
            {t('common.accessSettings')}
          </Button>
        </ModalFooter>
      )}
    </Modal>
  );
}
