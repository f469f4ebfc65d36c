import { useEffect, useRef } from 'react';
import type { DependencyList, RefObject } from 'react';
import type { ScrollView } from 'react-native';

import { useFocusEffect } from './useFocusEffect';

/** For a screen's scroll view: it is at its top whenever the screen gets the focus or a dependency changes. */
export function useScrollTop(dependencies: DependencyList = []): RefObject<ScrollView | null> {
  const scrollView = useRef<ScrollView>(null);
  const toTop = () => scrollView.current?.scrollTo({ y: 0, animated: false });

  useFocusEffect((isFocused) => {
    if (isFocused) toTop();
  }, []);
  // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says when
  useEffect(toTop, dependencies);

  return scrollView;
}
