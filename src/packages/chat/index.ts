export { Chat } from './Chat';
export type { ChatHandle } from './Chat';
export { ChannelId, DefaultTokenClient } from './setup';
export type { ChatSetup } from './setup';
