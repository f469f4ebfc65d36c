import type { ReactNode } from 'react';

import { Spacer, SpacerSize } from '@/design/app';

export interface TagPlaceProps {
  /** The tag stands under the title of a line's own screen, not in a card. */
  isLineScreen?: boolean;
}

/** Keeps a tag apart from what it belongs to. */
export const TagPlace = ({ isLineScreen, children }: TagPlaceProps & { children: ReactNode }) => (
  <>
    {!isLineScreen && <Spacer size={SpacerSize.TWO} />}
    {children}
    {isLineScreen && <Spacer size={SpacerSize.FOUR} />}
  </>
);
