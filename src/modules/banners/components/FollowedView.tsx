import type { ReactNode } from 'react';

import { useInView } from '@/components/inView/InViewProvider';
import { View } from '@/design/app';

import type { keyBanner } from '../keyBanner';

export interface FollowedViewProps {
  BannerView: ReactNode;
  bannerKey: keyBanner;
}

/** A banner of which the application knows whether it can be seen. */
export function FollowedView({ BannerView, bannerKey }: FollowedViewProps) {
  const { checkAllInView, getRef } = useInView();
  return (
    <View ref={getRef(bannerKey)} id={bannerKey} collapsable={false} onLayout={checkAllInView}>
      {BannerView}
    </View>
  );
}
