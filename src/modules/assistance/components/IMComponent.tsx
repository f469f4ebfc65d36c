import { ActionClic } from '@/core/tags/enums';
import { useNotificationsIncitations } from '@/modules/notifications';
import { navigate } from '@/navigation/navigate';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import type { ContentType } from '../contents';
import { topicPage } from '../rules';
import { AssistanceNotificationsIncitationModal } from './AssistanceNotificationsIncitationModal';
import { AssistanceSectionFooter } from './AssistanceSectionFooter';

interface IMComponentProps {
  /** The host screen's toggle. */
  enabled: boolean;
  /** The topic on whose page a press is counted. */
  type?: ContentType;
  /** Asks the customer to allow notices first, so that an adviser's answer reaches them. */
  shouldOptIn?: boolean;
  showlabel: boolean;
  isPrimary?: boolean;
}

const chatClick = {
  actionclic: ActionClic.AFFICHAGE,
  categorieclic: 'Tchat',
  nomclic: 'Discuter_avec_l_assistant_virtuel_tevrin',
};

function ChatEntry({ type, shouldOptIn, showlabel, isPrimary }: IMComponentProps) {
  const { isNotificationsGranted, isOpenModal, openModal, onClose, goToSettings } =
    useNotificationsIncitations();
  const tagClick = useClickTag(type && topicPage(type));

  function openChat() {
    if (type) tagClick(chatClick);
    navigate('ChatScreen');
  }

  function closeModal() {
    onClose();
    openChat();
  }

  const press = () => (shouldOptIn && !isNotificationsGranted ? void openModal() : openChat());

  return (
    <>
      <AssistanceSectionFooter showlabel={showlabel} isPrimary={isPrimary} handleClickGoToChat={press} />
      <AssistanceNotificationsIncitationModal
        isOpen={isOpenModal}
        onClose={closeModal}
        goToSettings={goToSettings}
      />
    </>
  );
}

/** The way to the chat with the virtual assistant. */
export const IMComponent = (props: IMComponentProps) => (props.enabled ? <ChatEntry {...props} /> : null);
