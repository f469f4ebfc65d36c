/*
 * Wraps a scrolling child and calls `onRefresh` once a touch or a wheel has pulled far enough down
 * from the top. `start` arms a gesture, and `refreshWhen` fires it and disarms it again. Touches
 * measure the distance from where they began, while wheel events are summed up into bursts. All of
 * this sits in one ref, as none of it affects what is drawn.
 */
import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, View, type GestureResponderEvent } from 'react-native';

import type { PullToRefreshProps } from './PullToRefresh';

const pulledFar = 70;
const wheeledFar = 250;
/** Movements of a wheel that follow within this time belong together, in milliseconds. */
const wheelPause = 200;

interface Wheel {
  deltaY: number;
  timeStamp: number;
}

/** Browsers have no pull to refresh inside a page: a finger or a wheel that pulls on from the top does it. */
export function PullToRefresh({ refreshing, onRefresh, color, style, children }: PullToRefreshProps) {
  const frame = useRef<View>(null);
  const pull = useRef({ fromTop: false, startY: 0, wheeled: 0, lastWheel: 0 }).current;

  const start = () => {
    // The first child must be the element that scrolls, since its `scrollTop` decides whether the
    // pull counts.
    const scroller = (frame.current as unknown as HTMLElement).firstElementChild;
    pull.fromTop = !refreshing && !!scroller && scroller.scrollTop <= 0;
  };
  const refreshWhen = (farEnough: boolean) => {
    if (!pull.fromTop || !farEnough) return;
    // Disarmed before the call, so further movement of the same gesture can't refresh again.
    pull.fromTop = false;
    onRefresh?.();
  };
  const onWheel = ({ deltaY, timeStamp }: Wheel) => {
    // A longer pause begins a new burst, which checks the scroll position afresh and counts from
    // zero.
    if (timeStamp - pull.lastWheel > wheelPause) {
      start();
      pull.wheeled = 0;
    }
    pull.lastWheel = timeStamp;
    // Turning upwards gives a negative `deltaY`: three events of -100 add up to 300 and pass the
    // threshold.
    pull.wheeled -= deltaY;
    refreshWhen(pull.wheeled >= wheeledFar);
  };
  return (
    <View
      ref={frame}
      style={[style, styles.frame]}
      onTouchStart={({ nativeEvent }: GestureResponderEvent) => {
        start();
        pull.startY = nativeEvent.pageY;
      }}
      onTouchMove={({ nativeEvent }: GestureResponderEvent) =>
        refreshWhen(nativeEvent.pageY - pull.startY > pulledFar)
      }
      {...{ onWheel }}
    >
      {children}
      {refreshing && (
        <View style={styles.sign}>
          <ActivityIndicator aria-label="Actualisation" color={color} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  sign: {
    position: 'absolute',
    top: 16,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '#fff',
    boxShadow: '0 1px 6px rgba(37, 70, 95, 0.3)',
  },
});
