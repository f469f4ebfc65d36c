/** The file of the texts that the application shares with what a push starts in the background. */
export const preferences = { filename: 'ardex' };

/** There, the chat client whose messages need no notice, since its screen is in front; empty for none. */
export const silentClientKey = 'forbiddenForegroundNotifIdClient';
