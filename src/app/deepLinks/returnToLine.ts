import type { RootStore } from '@/core/stores';
import { countMoves, getRoute, navigationRef } from '@/navigation/navigate';

import { openRoutes } from './openRoutes';

/** Whether a screen is still open, in whichever navigator. */
const isOpen = (wanted: string): boolean =>
  openRoutes(navigationRef.getRootState()).some(({ key }) => key === wanted);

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
    let opened: string | undefined;
    let moves = countMoves();
    const stop = navigationRef.addListener('state', () => {
      const hasGoneBack = moves === countMoves();
      moves = countMoves();
      const route = getRoute();
      if (route?.key !== left.key) {
        opened ??= route?.key;
        if (!isOpen(left.key) || (opened && !isOpen(opened))) stop();
        return;
      }
      stop();
      // A button or a card leads there for the line that it is about, and so do new parameters. From another tab one
      // doesn't go back.
      const isBack = hasGoneBack && opened && !isOpen(opened) && route.params === left.params;
      if (isBack) lines.currentContractId = line;
    });
  };
}
