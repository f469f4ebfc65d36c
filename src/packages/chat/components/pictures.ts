/**
 * The require runs when the function is called, not when this module loads.
 */
export const getBotImageSender = () => require('@/assets/chat/assistant.webp') as number;
export const getIsTyping = () => require('@/assets/chat/typing.webp') as number;
