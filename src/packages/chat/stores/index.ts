export type { TextMessage } from './ConversationStore';
export { RootStore } from './RootStore';
