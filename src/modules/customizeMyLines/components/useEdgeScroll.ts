import clamp from 'lodash/clamp';
import { useEffect, useRef, useState } from 'react';
import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** By how much the list moves at a time, in points, and how often, in milliseconds. */
const step = 8;
const pause = 16;

type WatchedScroll = Pick<
  ScrollViewProps,
  'scrollEventThrottle' | 'onLayout' | 'onContentSizeChange' | 'onScroll'
> & { ref: Ref<ScrollView> };

export interface EdgeScroll {
  /** The list doesn't fit on the screen. */
  isLonger: boolean;
  /** What is scrolled out of view above, in points. */
  offset: () => number;
  /** Scrolls one step while a row reaches beyond the view; then calls `follow`, which asks for the next one. */
  keepInView: (top: number, bottom: number, moved: number, follow: () => void) => void;
  stop: () => void;
}

/** For a screen whose rows are dragged: it scrolls by itself under a row that is held at its edge. */
export function useEdgeScroll(): { scroll: WatchedScroll; edges: EdgeScroll } {
  const view = useRef<ScrollView>(null);
  const offset = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const hidden = Math.max(0, contentHeight - height);
  const stop = () => clearTimeout(timer.current);

  useEffect(() => () => clearTimeout(timer.current), []);

  function keepInView(top: number, bottom: number, moved: number, follow: () => void): void {
    stop();
    // A row that was taken half out of view stays there, until it is moved.
    const isAbove = moved < 0 && top < offset.current;
    const isBelow = moved > 0 && bottom > offset.current + height;
    const next = clamp(offset.current + (isAbove ? -step : 0) + (isBelow ? step : 0), 0, hidden);
    if (next === offset.current) return;
    timer.current = setTimeout(() => {
      offset.current = next;
      view.current?.scrollTo({ y: next, animated: false });
      follow();
    }, pause);
  }

  const scroll: WatchedScroll = {
    ref: view,
    scrollEventThrottle: pause,
    onLayout: ({ nativeEvent }) => setHeight(nativeEvent.layout.height),
    onContentSizeChange: (_, size) => setContentHeight(size),
    onScroll: ({ nativeEvent }) => (offset.current = nativeEvent.contentOffset.y),
  };
  return { scroll, edges: { isLonger: hidden > 0, offset: () => offset.current, keepInView, stop } };
}
