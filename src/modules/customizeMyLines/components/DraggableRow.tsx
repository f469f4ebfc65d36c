import { useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, PanResponder, Platform, StyleSheet } from 'react-native';
import type { LayoutChangeEvent, ViewProps } from 'react-native';

import { useEffectEvent as useLatest } from '@/core/utils/useEffectEvent';

interface DraggableRowProps {
  /** Gets what a part of the row needs to be dragged by. Without `hasGrip`, all of the row is. */
  children: (grip: ViewProps) => ReactNode;
  hasGrip: boolean;
  /** Where it is while it is dragged, from its own place. */
  position: Animated.Value | undefined;
  /** How far it makes way for the row that is dragged. */
  shift: number;
  onTake: () => void;
  /** Both get the distance from where the finger began. A drag that the system ends is dropped without one. */
  onDrag: (moved: number) => void;
  onDrop: (moved?: number) => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

/** Follows a finger or a mouse from the first touch on. */
export function DraggableRow({ children, hasGrip, position, shift, onLayout, ...props }: DraggableRowProps) {
  const take = useLatest(props.onTake);
  const drag = useLatest(props.onDrag);
  const drop = useLatest(props.onDrop);
  // Made once: a responder holds the distance of its gesture.
  const [responder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // The scroll view would take a vertical move.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => take(),
      onPanResponderMove: (_, { dy }) => drag(dy),
      onPanResponderRelease: (_, { dy }) => drop(dy),
      onPanResponderTerminate: () => drop(),
    }),
  );
  const grip = { ...responder.panHandlers, style: inBrowser };
  return (
    <Animated.View
      {...(!hasGrip && responder.panHandlers)}
      onLayout={onLayout}
      style={[
        !hasGrip && inBrowser,
        position && styles.lifted,
        { transform: [{ translateY: position ?? shift }] },
      ]}
    >
      {children(hasGrip ? grip : {})}
    </Animated.View>
  );
}

/** A browser would scroll under a finger, and select the text under a mouse. */
const inBrowser = Platform.select<object>({
  web: { touchAction: 'none', userSelect: 'none', cursor: 'grab' },
});

const styles = StyleSheet.create({ lifted: { zIndex: 1, opacity: 0.9 } });
