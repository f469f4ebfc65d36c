import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { LayoutChangeEvent } from 'react-native';

import { useStores } from '@/core/stores';

interface KeptPlaceProps {
  /** What the height is kept under, from one start to the next. */
  name: string;
  /** What belongs here is not known yet. */
  isAwaited: boolean;
  /** Stands in the place meanwhile. */
  placeholder?: ReactNode;
  children: ReactNode;
}

/**
 * While something is awaited, its place is as high as it was the last time, so that what stands below seldom moves
 * when it comes. Only the height is kept: what was said there may not be true any more.
 */
export const KeptPlace = observer(function KeptPlace(props: KeptPlaceProps) {
  const { name, isAwaited, placeholder, children } = props;
  const { homeStore } = useStores();

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A screen that lies under another has no size in a browser.
    if (layout.width > 0) homeStore.keepHeight(name, layout.height);
  }

  if (!isAwaited) {
    return (
      <View key="known" onLayout={measure}>
        {children}
      </View>
    );
  }
  const height = homeStore.keptHeights[name];
  return height ? <View style={{ height }}>{placeholder}</View> : children;
});
