import { CustomSection } from '@/components/layout/CustomSection';
import { Spacer, SpacerSize } from '@/design/app';

import { FollowedView } from './FollowedView';
import type { FollowedViewProps } from './FollowedView';

export interface BannerLayout {
  disabledPadding?: boolean;
  /** The sides on which `spacerSize` is kept free. */
  edges?: readonly ('top' | 'bottom')[];
  spacerSize?: SpacerSize;
}

/** The plain frame of a banner, on the background of its screen. */
export function Banner({
  disabledPadding,
  edges = [],
  spacerSize = SpacerSize.ZERO,
  ...banner
}: BannerLayout & FollowedViewProps) {
  return (
    <CustomSection
      backgroundColor="transparent"
      paddingless={disabledPadding ? ['HORIZONTAL', 'VERTICAL'] : []}
    >
      {edges.includes('top') && <Spacer size={spacerSize} />}
      <FollowedView {...banner} />
      {edges.includes('bottom') && <Spacer size={spacerSize} />}
    </CustomSection>
  );
}
