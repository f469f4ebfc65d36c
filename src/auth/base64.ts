export const base64 = (bytes: Uint8Array): string => btoa(String.fromCharCode(...bytes));

/** For addresses: without the signs that mean something there. */
export const base64url = (bytes: Uint8Array): string =>
  base64(bytes).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
