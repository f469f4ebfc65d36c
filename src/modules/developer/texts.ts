const maskCharacter = '•';

/** Shows how long a secret is, and nothing else of it. */
export const mask = (secret: string): string => maskCharacter.repeat(secret.length);

export const isMask = (text: string): boolean => text !== '' && text === mask(text);

/** Whether a text holds what a developer typed to find it, whatever the case. */
export const holds = (text: string, typed: string): boolean =>
  text.toLowerCase().includes(typed.toLowerCase());

export const failureText = (error: unknown): string =>
  error instanceof Error ? error.message : String(error);

/** A name from the code, which a narrow screen breaks after an underscore and not within a word. */
export const breakable = (name: string): string => name.replaceAll('_', '_\u200b');
