import type { JsonML } from '@/core/types/JsonML';
import type { Maybe } from '@/core/types/Answered';

/** What tags say of a link; its `position` tells it from the others. */
export type LinkAnalytics = { position?: string } & Record<string, unknown>;

export interface NavigableContent {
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

  function replace(node: JsonML): JsonML {
    if (!Array.isArray(node)) return node;
    const [tag, { to, analytics, ...attributes }, ...children] = node;
    if (typeof to !== 'string' || !to) return [tag, node[1], ...children.map(replace)];
    const entry = { ...(analytics as LinkAnalytics | undefined) };
    analyticsList.push(entry);
    return [tag, { ...attributes, onClick: () => onLink(to, entry) }, ...children.map(replace)];
  }

  return { jsonML: content && replace(content), analyticsList };
}
