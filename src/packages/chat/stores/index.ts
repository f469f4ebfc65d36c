export { ConversationStore } from './ConversationStore';
export type { TextMessage } from './ConversationStore';
export { RootStore } from './RootStore';
