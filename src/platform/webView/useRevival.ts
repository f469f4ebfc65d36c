import { useCallback, useRef, useState } from 'react';

import type { WebPageSource } from './types';

interface Death {
  /** The source that the view had when it died. */
  uri: string;
  /** Where its links had led by then. */
  address: string;
  isRevived: boolean;
}

/**
 * Android may kill the process that draws a web view, and that view never works again. A new one is made only for
 * a retry or for another source: made at once, it would post a form a second time without anybody asking.
 */
export function useRevival(source: WebPageSource) {
  const [death, setDeath] = useState<Death>();
  if (death && death.uri !== source.uri) setDeath(undefined);
  const lastSeen = useRef({ uri: '', address: '' });
  const revive = useCallback(() => setDeath((last) => last && { ...last, isRevived: true }), []);

  return {
    isDead: death?.isRevived === false,
    /** A revived view goes on where the dead one was. */
    source: death && death.address !== source.uri ? { uri: death.address } : source,
    revive,
    noteAddress(address: string) {
      lastSeen.current = { uri: source.uri, address };
    },
    /** Takes the view away, and returns the address that it showed. */
    bury(): string {
      const { uri } = source;
      const address = uri && lastSeen.current.uri === uri ? lastSeen.current.address : uri;
      setDeath({ uri, address, isRevived: false });
      return address;
    },
  };
}
