declare global {
  var onMissingKey: ((key: string) => void) | undefined;
}

/** A key without a text or an address gives "", which tells a customer nothing. The walks listen, and fail. */
export function reportMissingKey(key: string): void {
  globalThis.onMissingKey?.(key);
}
