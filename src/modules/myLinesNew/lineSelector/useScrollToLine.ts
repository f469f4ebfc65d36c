import { reaction } from 'mobx';
import { useCallback, useRef } from 'react';
import type { FlatList } from 'react-native';

import { useStores } from '@/core/stores';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';

/** How long a box that is far away has to be drawn, in milliseconds. */
const drawingTime = 500;
/** How long a new box, or a tab that comes back into view, takes to be measured, in milliseconds. */
const measuringTime = 150;
const mostAttempts = 3;

/** Keeps the current line in sight, also when a link or another screen chose it. */
export function useScrollToLine<Row>() {
  const { lineSelectoreStore } = useStores();
  const flatListRef = useRef<FlatList<Row>>(null);
  const failures = useRef(0);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);

  const handleSelect = useCallback((index: number) => {
    if (index >= 0) flatListRef.current?.scrollToIndex({ index, viewPosition: 0.5 });
  }, []);

  useFocusEffect(
    (isFocused) => {
      // A hidden list has no size, and can't scroll.
      if (!isFocused) return;
      const placeOnView = () => lineSelectoreStore.lineSelectorIndexAll;
      const select = () => {
        clearTimeout(retry.current);
        failures.current = 0;
        // The store knows a line that a link has added before the list has its box.
        retry.current = setTimeout(() => handleSelect(placeOnView()), measuringTime);
      };
      const stop = reaction(placeOnView, select, { fireImmediately: true });
      return () => {
        stop();
        clearTimeout(retry.current);
      };
    },
    [lineSelectoreStore, handleSelect],
  );

  /** The list can't go to a box that it hasn't drawn: it goes near it, and then there. */
  function onScrollToIndexFailed(info: { index: number; averageItemLength: number }): void {
    failures.current += 1;
    if (failures.current > mostAttempts) return;
    flatListRef.current?.scrollToOffset({ offset: info.index * info.averageItemLength });
    retry.current = setTimeout(() => handleSelect(info.index), drawingTime);
  }

  return { flatListRef, handleSelect, onScrollToIndexFailed };
}
