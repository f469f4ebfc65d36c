import { useEffect } from 'react';

import { useStores } from '../providers';

/** The start, at each showing of the conversation. */
export function useInit(): void {
  const { rootStore } = useStores();
  useEffect(() => {
    rootStore.initConsentAlert();
    void rootStore.conversationStore.getChannelPreferences();
    void rootStore.conversationStore.startConversation();
  }, [rootStore]);
}
