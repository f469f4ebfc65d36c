/** The client under whose name the chat pushes its messages. */
export const chatClient = 'SFDC';
export const chatLink = 'zuvep://IM';
