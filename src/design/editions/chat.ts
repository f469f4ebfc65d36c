/** For the chat. */
export * from './classic';
