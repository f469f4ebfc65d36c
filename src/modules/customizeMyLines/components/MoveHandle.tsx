/*
 * Turns key presses and screen reader actions into a request to move a card, and passes the drag
 * handlers it is given to the same view. It keeps no order itself: `onMove` receives the wanted
 * index and the parent rearranges the list.
 */
import { StyleSheet, View } from 'react-native';
import type { ViewProps } from 'react-native';

import { Icon, IconName, IconSize } from '@/design/app';

import { t } from '../wording.fr';

interface MoveHandleProps {
  name: string;
  /**
   * Counted from 0, but announced from 1: index 0 of 3 is read as position 1 of 3.
   */
  index: number;
  count: number;
  /** Lets it be dragged. */
  grip: ViewProps;
  /**
   * Gets a target index that isn't limited here: ArrowUp at index 0 asks for -1.
   */
  onMove: (to: number) => void;
}

const texts = 'modules.customizeMyLines.renameAllLines.orderLines';
const actions = [{ name: 'increment' }, { name: 'decrement' }];
const stepsByKey: Record<string, number> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 };

/** Shows that a card can be dragged, and moves it without dragging: by the arrow keys, or a screen reader's swipes. */
export function MoveHandle({ name, index, count, grip, onMove }: MoveHandleProps) {
  // React Native's types don't know the browser's keys.
  const keys: object = {
    onKeyDown(event: { key: string; preventDefault(): void }) {
      // Other keys have no step and return before `preventDefault`, so Tab still moves the focus.
      const step = stepsByKey[event.key];
      if (!step) return;
      event.preventDefault();
      onMove(index + step);
    },
  };
  return (
    <View
      accessible
      tabIndex={0}
      role="slider"
      aria-label={t(`${texts}.move`, { name })}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={index + 1}
      aria-valuetext={t(`${texts}.position`, { position: String(index + 1), count: String(count) })}
      accessibilityActions={actions}
      onAccessibilityAction={({ nativeEvent }) =>
        onMove(index + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      {...keys}
      {...grip}
      style={[styles.handle, grip.style]}
    >
      <Icon name={IconName.MENU} size={IconSize.SMALL} />
    </View>
  );
}

/**
 * The negative margin lets a 44-point target take only 20 points of the row: 44 - 2 × 12.
 */
const styles = StyleSheet.create({
  handle: { width: 44, height: 44, margin: -12, alignItems: 'center', justifyContent: 'center' },
});
