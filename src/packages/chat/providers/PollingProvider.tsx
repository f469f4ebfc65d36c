/*
 * Keeps the conversation's polling alive while the chat is mounted and offers its children a
 * function that polls at once. Sending a text uses that function, so the reply is not left waiting
 * for the next scheduled poll.
 */
import { observer } from 'mobx-react-lite';
import { createContext, useCallback, useEffect, useState } from 'react';
import type { PropsWithChildren } from 'react';

import { PollLoop } from './PollLoop';
import { useStores } from './StoreContext';

type RestartLoop = () => Promise<void>;

/**
 * Without a provider above, a restart does nothing and does not throw.
 */
export const PollingContext = createContext<RestartLoop>(async () => {});

/** Polls for as long as there is a conversation, and the chat is mounted. */
function usePollMessages(): RestartLoop {
  const { conversationStore } = useStores().rootStore;
  // The state initializer runs once per mount, so the loop and its poll in flight survive
  // rerenders.
  const [loop] = useState(() => new PollLoop(() => conversationStore.pollMessaging()));
  const restartLoop = useCallback(async () => {
    if (conversationStore.chatId) await loop.restart();
  }, [conversationStore, loop]);

  // A new chatId first stops the loop through the cleanup, then restarts it. The later request
  // holds, so a poll still in flight is followed by a fresh one. If the id becomes empty, the loop
  // just stops.
  useEffect(() => {
    void restartLoop();
    return () => loop.stop();
  }, [conversationStore.chatId, loop, restartLoop]);

  return restartLoop;
}

export const PollingProvider = observer(function PollingProvider({ children }: PropsWithChildren) {
  return <PollingContext value={usePollMessages()}>{children}</PollingContext>;
});
