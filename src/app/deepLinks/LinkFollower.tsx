import type { LevelProps } from '../App';
import { useDeepLink } from './useDeepLink';

/** Listens to links for as long as there are screens. */
export function LinkFollower({ children }: Pick<LevelProps, 'children'>) {
  useDeepLink();
  return children;
}
