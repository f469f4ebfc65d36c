import type { PageHistory } from './types';

/** A history for where there is no page. */
export function createMemoryHistory(): PageHistory {
  let addresses = ['/'];
  const listeners = new Set<() => void>();

  function change(next: string[]) {
    if (next.length > 0) addresses = next;
    for (const listener of listeners) listener();
  }

  return {
    path: () => (addresses.at(-1) ?? '').replace(/[?#].*/, ''),
    push: (address) => change([...addresses, address]),
    replace: (address) => change([...addresses.slice(0, -1), address]),
    back: () => change(addresses.slice(0, -1)),
    subscribe(onChange) {
      listeners.add(onChange);
      return () => listeners.delete(onChange);
    },
  };
}
