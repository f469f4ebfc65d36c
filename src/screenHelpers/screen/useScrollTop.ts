import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import type { DependencyList, RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { useStores } from '@/core/stores';

import { useFocusEffect } from './useFocusEffect';

/**
 * For a screen's scroll view: it is at its top whenever the screen gets the focus or a dependency changes, and
 * moves there when the lines' store asks for it.
 */
export function useScrollTop(dependencies: DependencyList = []): RefObject<ScrollView | null> {
  const scrollView = useRef<ScrollView>(null);
  const { myLinesStore } = useStores();
  const toTop = () => scrollView.current?.scrollTo({ y: 0, animated: false });

  useFocusEffect((isFocused) => {
    if (!isFocused) return undefined;
    toTop();
    // Of all screens that are there, only the one on view is meant.
    return reaction(
      () => myLinesStore.scrollToTop,
      (isWanted) => {
        if (!isWanted) return;
        scrollView.current?.scrollTo({ y: 0, animated: true });
        myLinesStore.setScrollToTop(false);
      },
      { fireImmediately: true },
    );
  }, []);
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says when
  useEffect(toTop, dependencies);
  return scrollView;
}
