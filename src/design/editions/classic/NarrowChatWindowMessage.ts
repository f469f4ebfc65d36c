/*
 * Fixes the shared chat message to its narrow form.
 */
import { ChatWindowMessage } from '../../components/ChatWindowMessage';
import { preset } from '../../preset';

export const NarrowChatWindowMessage = preset(ChatWindowMessage, { narrow: true });
