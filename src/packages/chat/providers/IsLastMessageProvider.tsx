import { createContext, use } from 'react';
import type { PropsWithChildren } from 'react';

const IsLastMessageContext = createContext(false);

export const IsLastMessageProvider = (props: PropsWithChildren<{ isLastMessage: boolean }>) => (
  <IsLastMessageContext value={props.isLastMessage}>{props.children}</IsLastMessageContext>
);

/** Only the newest item has live replies, a countdown or a waiting animation. */
export const useIsLastMessage = (): boolean => use(IsLastMessageContext);
