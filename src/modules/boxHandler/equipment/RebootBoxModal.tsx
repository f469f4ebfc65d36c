import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { Alert, StatusState } from '@/design/app';
import { useTracking1543 } from '@/screenHelpers/tags/tagPlan';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { rebootBox } from '../api/boxData';
import { Question } from '../components/Question';
import { useBoxWrite, useWriteToasts } from '../hooks/useBoxWrite';
import { t } from './wording.fr';

const texts = 'modules.boxHandler.equipmentDetail.modal';

const page = {
  page: 'Demande_confirmation_redemarrage_kubo',
  pageCategorie: 'Information',
  parcours: 'Gerer_mes_equipements',
  univers: 'Offre',
};

interface RebootBoxModalProps {
  openModal: boolean;
  /** Closes it, also once the box has accepted. */
  onCancel: () => void;
}

export const RebootBoxModal = observer(function RebootBoxModal({ openModal, onCancel }: RebootBoxModalProps) {
  const stores = useStores();
  const { send, isBusy, hasFailed, isUnanswered, dismiss } = useBoxWrite('restart');
  const toasts = useWriteToasts();
  const tagClick = useClickTag(page);
  useTracking1543(openModal);

  async function reboot() {
    tagClick({ categorieclic: 'Gestion Kubo', nomclic: 'Confirmation_redemarrage_kubo' });
    if ((await send(() => rebootBox(stores))) !== 'accepted') return;
    onCancel();
    toasts.confirm(t(`${texts}.success`));
  }

  return (
    <Question
      isOpen={openModal}
      title={t(`${texts}.title`)}
      text={t(`${texts}.body`)}
      primary={{ label: t('common.confirm'), loading: isBusy, onClick: () => void reboot() }}
      secondary={{ label: t('common.cancel'), onClick: onCancel }}
      onClose={onCancel}
      onModalHide={dismiss}
    >
      <Alert
        display={hasFailed}
        status={StatusState.ERROR}
        title={t(`${texts}.error`)}
        description={isUnanswered && t(`${texts}.unanswered`)}
      />
    </Question>
  );
});
