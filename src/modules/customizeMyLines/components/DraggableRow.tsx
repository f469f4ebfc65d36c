import { useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, PanResponder, Platform, StyleSheet } from 'react-native';
import type { LayoutChangeEvent } from 'react-native';

import { useEffectEvent as useLatest } from '@/core/utils/useEffectEvent';

interface DraggableRowProps {
  children: ReactNode;
  isDragged: boolean;
  /** How far it makes way for the row that is dragged. */
  shift: number;
  /** Both get the distance from where the drag began. A drag that the system ends is dropped at 0. */
  onDrag: (distance: number) => void;
  onDrop: (distance: number) => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** Follows a finger or a mouse from the first touch on. */
export function DraggableRow({ children, isDragged, shift, onLayout, ...props }: DraggableRowProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const drag = useLatest((distance: number) => {
    offset.setValue(distance);
    props.onDrag(distance);
  });
  const drop = useLatest(props.onDrop);
  // Made once: a responder holds the distance of its gesture.
  const [responder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // The scroll view would take a vertical move.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => drag(0),
      onPanResponderMove: (_, { dy }) => drag(dy),
      onPanResponderRelease: (_, { dy }) => drop(dy),
      onPanResponderTerminate: () => drop(0),
    }),
  );

  return (
    <Animated.View
      {...responder.panHandlers}
      onLayout={onLayout}
      style={[
        inBrowser,
        isDragged && styles.lifted,
        { transform: [{ translateY: isDragged ? offset : shift }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}

/** A browser would scroll under a finger, and select the text under a mouse. */
const inBrowser = Platform.select<object>({
  web: { touchAction: 'none', userSelect: 'none', cursor: 'grab' },
});

const styles = StyleSheet.create({ lifted: { zIndex: 1, opacity: 0.9 } });
