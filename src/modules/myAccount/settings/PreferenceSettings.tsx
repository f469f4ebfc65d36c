import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Button, IconName, Modal, ModalBody, ModalFooter, Text } from '@/design/app';
import { NotificationIncitationModal } from '@/modules/notifications';
import type { useNotificationsIncitations } from '@/modules/notifications';

import { Group, LinkCard } from '../components/Card';
import { SwitchCard } from './SwitchCard';
import { t } from './wording.fr';

export type NotificationState = ReturnType<typeof useNotificationsIncitations>;

const text = (name: string) => t(`modules.consumption.preferences.${name}`);

function PreferencesModal({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  return (
    <Modal active={isOpen} onClose={onClose} title={text('modalWithoutWidget.title')}>
      <ModalBody>
        <Text level="TWO">{text('modalWithoutWidget.description')}</Text>
      </ModalBody>
      <ModalFooter>
        <Button variant="SECONDARY" onClick={onClose}>
          {text('modalWithoutWidget.close')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

function WidgetPreferencesBox() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <LinkCard
        icon={IconName.WIDGET}
        label={text('box.title')}
        description={text('box.content')}
        onClick={() => setOpen(true)}
      />
      <PreferencesModal isOpen={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

/** The switch shows the system's permission, which only the system's settings change. */
function NotifBox({
  isOpenModal,
  onClose,
  openModal,
  isNotificationsGranted,
  goToSettings,
}: NotificationState) {
  return (
    <>
      <SwitchCard
        icon={IconName.BELL_RINGING}
        label={t('modules.myAccount.settings.notifications.subTitle')}
        labelTestId="myAccountSettingsSubTitle"
        description={t('modules.myAccount.settings.notifications.description')}
        descriptionTestId="myAccountSettingsDescription"
        checked={isNotificationsGranted}
        onChange={() => void openModal()}
      />
      <NotificationIncitationModal
        isOpen={isOpenModal}
        {...{ onClose, isNotificationsGranted, goToSettings }}
      />
    </>
  );
}

export const PreferenceSettings = observer(function PreferenceSettings(props: NotificationState) {
  const { hasMobileLines } = useStores().lineSelectoreStore;
  return (
    <Group title={text('title')}>
      {hasMobileLines && <WidgetPreferencesBox />}
      <NotifBox {...props} />
    </Group>
  );
});
