import type { PropsWithChildren } from 'react';

/** The chat logs nothing, since its requests carry the access token: there is no logger to provide. */
export const KaleonProvider = ({ children }: PropsWithChildren) => children;

/** Every host opens the chat by its handle, so this adds no floating button, whatever `hasFabButton` says. */
export const ChatOpener = ({ children }: PropsWithChildren) => children;
