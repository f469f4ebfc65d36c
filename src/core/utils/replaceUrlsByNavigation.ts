import { isRecord } from '@/core/persistence/readRecord';
import type { Maybe } from '@/core/types/Answered';
import type { JsonML } from '@/core/types/JsonML';

import { readElement } from './remoteContent';
import type { ContentNode } from './remoteContent';

/** What tags say of a link; its `position` tells it from the others. */
export type LinkAnalytics = { position?: string } & Record<string, unknown>;

interface NavigableContent {
  jsonML: Maybe<JsonML>;
  /** Of each link, in their order. Whoever sends tags may complete the entries. */
  analyticsList: LinkAnalytics[];
}

/**
 * Remote content names a link's address in `to`, and what tags say of it in `analytics`. In their place, the
 * link gets what happens when it is pressed.
 */
export function replaceUrlsByNavigation(
  content: Maybe<JsonML>,
  onLink: (url: string, analytics: LinkAnalytics) => void,
): NavigableContent {
  const analyticsList: LinkAnalytics[] = [];

  function replace(node: ContentNode): JsonML {
    if (typeof node === 'string') return node;
    const { tag, attributes, children } = readElement(node);
    const { to, analytics, ...others } = attributes;
    if (typeof to !== 'string' || !to) return [tag, attributes, ...children.map(replace)];
    const entry: LinkAnalytics = isRecord(analytics) ? { ...analytics } : {};
    analyticsList.push(entry);
    return [tag, { ...others, onClick: () => onLink(to, entry) }, ...children.map(replace)];
  }

  return { jsonML: content && replace(content), analyticsList };
}
