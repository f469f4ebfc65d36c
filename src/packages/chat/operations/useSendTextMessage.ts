import { use } from 'react';

import { MessageType } from '../model';
import type { ChatItem } from '../model';
import { PollingContext, useStores } from '../providers';
import type { TextMessage } from '../stores';

/** Every send polls at once, which also starts a loop that had ended. */
export function useSendTextMessage(): (message: TextMessage) => void {
  const { conversationStore } = useStores().rootStore;
  const restartLoop = use(PollingContext);
  return (message) => {
    void restartLoop();
    conversationStore.sendText(message);
  };
}

/** Sends a failed message again, in its own bubble. */
export function useResend(): (item: ChatItem) => void {
  const { conversationStore } = useStores().rootStore;
  const restartLoop = use(PollingContext);
  return ({ awaitedEcho, message }) => {
    void restartLoop();
    conversationStore.sendMessage({ content: awaitedEcho, type: MessageType.TEXT }, message.id);
  };
}
