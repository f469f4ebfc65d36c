/*
 * Mounts a chat session: one root store, shared through context with the providers and the
 * navigator nested below it. The parent opens and closes the chat through the ref, which only
 * changes that store.
 */
import { useEffect, useImperativeHandle, useState } from 'react';
import type { Ref } from 'react';

import { TesseraProvider } from '@/design/editions/chat';

import { RootNavigator } from './components';
import { ChatOpener, KaleonProvider, NavigationProvider, PollingProvider, StoreContext } from './providers';
import { completeSetup } from './setup';
import type { ChatSetup } from './setup';
import { RootStore } from './stores';

export interface ChatHandle {
  open(): void;
  close(): void;
}

interface ChatProps {
  setup: ChatSetup;
  ref?: Ref<ChatHandle>;
}

/** The conversation with the virtual assistant and the advisers. Another `setup.key` starts it anew. */
export const Chat = (props: ChatProps) => <ChatSession key={props.setup.key} {...props} />;

function ChatSession({ setup, ref }: ChatProps) {
  // The initialiser runs on the first render only, so later changes to setup are ignored unless
  // its key changes and remounts the session. The stable object also spares the context's readers
  // needless renders.
  const [stores] = useState(() => ({ rootStore: new RootStore(completeSetup(setup)) }));
  const { rootStore } = stores;

  useImperativeHandle(
    ref,
    () => ({ open: () => rootStore.setOpen(true), close: () => rootStore.setOpen(false) }),
    [rootStore],
  );
  // Runs on unmount, so the conversation's timers don't outlive the session.
  useEffect(() => () => rootStore.conversationStore.clearTimers(), [rootStore]);

  // Polling sits above the navigator, so moving between screens doesn't unmount it.
  const chat = (
    <StoreContext value={stores}>
      <NavigationProvider>
        <KaleonProvider>
          <PollingProvider>
            <ChatOpener>
              <RootNavigator title={rootStore.setup.title} goBack={rootStore.setup.goBack} />
            </ChatOpener>
          </PollingProvider>
        </KaleonProvider>
      </NavigationProvider>
    </StoreContext>
  );
  return rootStore.isMobile ? chat : <TesseraProvider>{chat}</TesseraProvider>;
}
