export const base64 = (bytes: Uint8Array): string => btoa(String.fromCharCode(...bytes));

/** For addresses: without the signs that mean something there. */
export const base64url = (bytes: Uint8Array): string =>
  base64(bytes).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');

/** Reads both forms. Throws for a text in neither. */
export const readBase64 = (text: string): Uint8Array =>
  Uint8Array.from(atob(text.replaceAll('-', '+').replaceAll('_', '/')), (letter) => letter.charCodeAt(0));
