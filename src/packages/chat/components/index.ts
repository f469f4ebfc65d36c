export { ChatConsentAlert } from './ChatConsentAlert';
export { ChatConversation } from './ChatConversation';
export { ChatInput } from './ChatInput';
export { ChatItemDisplayed } from './ChatItemDisplayed';
export { ChatMenu } from './ChatMenu';
export { ChatRgpd } from './ChatRgpd';
export { IsTyping } from './IsTyping';
export { RootNavigator } from './RootNavigator';
export { Avatar, DateMessage, DividerInfo, NewMessage } from './surroundings';
