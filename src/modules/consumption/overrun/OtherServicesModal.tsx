import { getUrl } from '@/core/config/urls';
import { Button, ButtonVariant, Link, Modal, ModalBody, ModalFooter, Text } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { stack } from '../components/stack';
import { t } from './wording.fr';

/** Says whose services these are, and where to find out more. */
export function OtherServicesModal({ openModal, onClose }: { openModal: boolean; onClose: () => void }) {
  const openPage = useWebView();

  function findOut() {
    onClose();
    void openPage({ params: { uriKey: 'infoConsu', title: t('modules.consumption.consuInfo') } });
  }

  return (
    <Modal active={openModal} onClose={onClose} title={t('modules.consumption.myOtherServices')}>
      <ModalBody style={stack.apart}>
        <Text>{t('modules.consumption.otherServiceModalDesc1')}</Text>
        <Link onClick={findOut}>{getUrl({ key: 'infoConsu' }).url}</Link>
        <Text>{t('modules.consumption.otherServiceModalDesc2')}</Text>
      </ModalBody>
      <ModalFooter>
        <Button variant={ButtonVariant.PRIMARY} onClick={onClose}>
          {t('common.close')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
