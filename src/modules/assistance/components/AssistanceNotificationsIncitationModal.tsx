/*
 * Fills the general modal for allowing notices with the chat's picture and texts; opening, closing
 * and going to the settings stay with the caller.
 */
import { AllowNoticesModal } from '@/components/notifications/AllowNoticesModal';
import { Image, Text, TextLevels } from '@/design/app';
import { useTracking610 } from '@/screenHelpers/tags/tagPlan';

import { t } from '../wording.fr';

const picture = require('@/assets/notificationsIncitation/answer_im_advicer.webp') as number;

interface IncitationProps {
  isOpen: boolean;
  /**
   * IMComponent passes a handler that closes the modal and then opens the chat, so closing it does
   * not give up the chat.
   */
  onClose: () => void;
  goToSettings: () => unknown;
}

const texts = 'modules.assistance.IM_section.notificationsIncitation';

/** Says why notices are worth allowing before a chat. */
export function AssistanceNotificationsIncitationModal(props: IncitationProps) {
  useTracking610(props.isOpen);

  return (
    <AllowNoticesModal
      {...props}
      title={t(`${texts}.title`)}
      allowLabel={t(`${texts}.firstButton`)}
      declineLabel={t(`${texts}.secondButon`)}
    >
      <Image src={picture} width="100%" height={140} />
      <Text level={TextLevels.TWO}>{t(`${texts}.subtitle`)}</Text>
    </AllowNoticesModal>
  );
}
