import type { RootStore } from '@/core/stores';
import { countMoves, getRoute, navigationRef } from '@/navigation/navigate';

import { openRoutes } from './openRoutes';
import type { Route } from './openRoutes';

/** Whether a screen lies below others of a stack: whoever goes back gets there. From another tab one doesn't go back. */
function isBelow(wanted: string, state: Route['state'] = navigationRef.getRootState()): boolean {
  const { routes = [], type } = state ?? {};
  const place = routes.findIndex((route) =>
    openRoutes({ routes: [route] }).some(({ key }) => key === wanted),
  );
  const isCovered = type === 'stack' && place < routes.length - 1;
  const inside = routes[place]?.state;
  return place >= 0 && (isCovered || (!!inside && isBelow(wanted, inside)));
}

/**
 * A link can lead from a screen about one line to a screen about another. Whoever goes back finds the first line
 * again, and so does whoever stays there, since the link leads nowhere. Call it before the link is followed, and what
 * it gives afterwards.
 */
export function returnToLine({
  deepLinkStore,
  lineSelectoreStore: lines,
}: RootStore): (hasLeft: boolean) => void {
  const left = getRoute();

  return (hasLeft) => {
    // They may have picked another one while the link was prepared.
    const line = deepLinkStore.lineBefore;
    if (!left || !line || line === lines.currentContractId) return;
    if (!hasLeft) {
      lines.currentContractId = line;
      return;
    }
    let hasOpened = false;
    let moves = countMoves();
    const stop = navigationRef.addListener('state', () => {
      const hasGoneBack = moves === countMoves();
      moves = countMoves();
      const route = getRoute();
      if (route?.key !== left.key) {
        hasOpened = true;
        if (!isBelow(left.key)) stop();
        return;
      }
      stop();
      // A button or a card leads there for the line that it is about, and so do new parameters.
      const isBack = hasGoneBack && hasOpened && route.params === left.params;
      if (isBack) lines.currentContractId = line;
    });
  };
}
