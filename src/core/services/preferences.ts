/**
 * The file of the texts that the application shares with what a push starts in the background. It is the one
 * that the shared storage begins with, so that whoever reads before the start-up is done finds the same texts.
 */
export const preferences = { filename: 'shared' };

/** There, the chat client whose messages need no notice, since its screen is in front; empty for none. */
export const silentClientKey = 'forbiddenForegroundNotifIdClient';
