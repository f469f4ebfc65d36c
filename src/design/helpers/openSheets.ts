const listeners = new Set<() => void>();
let count = 0;

function move(by: number): void {
  count += by;
  for (const listener of [...listeners]) listener();
}

/** The dialogs that are open. On a phone each is a window of its own, above everything that the application draws. */
export const openSheets = {
  areAny: (): boolean => count > 0,

  /** Returns what takes it away again. */
  add(): () => void {
    move(1);
    return () => move(-1);
  },

  onChange(listener: () => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
