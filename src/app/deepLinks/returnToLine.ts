import type { RootStore } from '@/core/stores';
import { countMoves, navigationRef } from '@/navigation/navigate';

interface State {
  routes: readonly { key?: string; state?: object }[];
}

/** Whether a screen is still open, in whichever navigator. */
const isOpen = (key: string, state: State | undefined): boolean =>
  !!state?.routes.some((route) => route.key === key || isOpen(key, route.state as State | undefined));

/**
 * A link can lead from a screen about one line to a screen about another. Whoever goes back finds the first line
 * again. Call it before the link is followed, and what it gives afterwards.
 */
export function returnToLine({ lineSelectoreStore: lines }: RootStore): () => void {
  const left = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  const line = lines.currentContractId;

  return () => {
    if (!left || !line || line === lines.currentContractId) return;
    let opened: string | undefined;
    let moves = countMoves();
    const stop = navigationRef.addListener('state', () => {
      const hasGoneBack = moves === countMoves();
      moves = countMoves();
      const state = navigationRef.getRootState();
      const route = navigationRef.getCurrentRoute();
      if (route?.key !== left.key) {
        opened ??= route?.key;
        if (!isOpen(left.key, state) || (opened && !isOpen(opened, state))) stop();
        return;
      }
      stop();
      // A button or a card leads there for the line that it is about, and so do new parameters. From another tab one
      // doesn't go back.
      const isBack = hasGoneBack && opened && !isOpen(opened, state) && route.params === left.params;
      if (isBack) lines.currentContractId = line;
    });
  };
}
