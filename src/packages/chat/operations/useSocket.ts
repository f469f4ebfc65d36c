import { useStores } from '../providers';

/** Where the service tells that an adviser is typing. No screen connects to it: messages come by polling. */
export function useSocket(): { address: string } {
  const { setup, conversationStore } = useStores().rootStore;
  return { address: setup.CHAT_WS_URL + conversationStore.chatId };
}
