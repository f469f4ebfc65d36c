import { useEffect, useRef } from 'react';
import type { DependencyList } from 'react';

import { TagCoType } from '@/core/tags/enums';
import type { TagFields } from '@/core/tags/pageVariables';

import { useFocusEffect } from '../screen/useFocusEffect';
import { useTags } from './useTags';

/**
 * Sends a screen's page tag. Pass `undefined` while its fields aren't known: the tag waits for them.
 * - `focus`: each time the screen gains the focus, a web page over it closes, or one of `dependencies` changes.
 * - `mount`: once for as long as the screen is mounted.
 */
export function usePageTag(
  page: TagFields | undefined,
  when: 'focus' | 'mount',
  dependencies: DependencyList = [],
): void {
  const { sendTags } = useTags();
  const wasSent = useRef(false);

  useFocusEffect(
    (isFocused) => {
      if (when === 'focus' && isFocused && page) void sendTags(TagCoType.PAGE, page);
    },
    [!page, ...dependencies],
  );

  useEffect(() => {
    if (when !== 'mount' || !page || wasSent.current) return;
    wasSent.current = true;
    void sendTags(TagCoType.PAGE, page);
  }, [page, sendTags, when]);
}
