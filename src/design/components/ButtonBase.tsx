/*
 * Draws the button itself: a pressable box holding either a spinner or an icon and a label, in the
 * colours of the `look` it is given. The children are reduced to text, which is drawn, spoken and
 * used for the test id. Two readings of `loading` run side by side: `true` and "LOADING" bring the
 * spinner, while "LOADED" shows the label again but still keeps the loading height and, by
 * default, refuses presses.
 */
import type { ReactNode, Ref } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { testIdOf, textOf } from '../helpers/content';
import { getColorStyle, type ColorToken } from '../theme';
import type { Typo } from '../typography';
import { Icon } from './Icon';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';

type LoadingState = 'LOADING' | 'LOADED';

export interface ButtonBaseProps extends Omit<PressableProps, 'children' | 'disabled'> {
  /** The label. */
  children?: ReactNode;
  onClick?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** Shows a spinner in place of the label. */
  loading?: boolean | LoadingState;
  /** Stretches the button across its parent. */
  fullwidth?: boolean;
  /** As low as a finger allows, where room is short. */
  compact?: boolean;
  iconName?: string;
  testId?: string;
  accessibilityLabel?: string;
  accessibilityActivate?: boolean;
  /** Replaces the look of the box. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

/** What the buttons of an edition decide by their variants. */
export interface ButtonLook {
  /**
   * Laid over the base box but under the compact and loading styles, so those keep the last word
   * on height.
   */
  box: StyleProp<ViewStyle>;
  /** The colour of label and icon. */
  front: ColorToken;
  spinner: ColorToken;
  typo: Typo;
}

/**
 * `pressWhileLoading` lifts the block of `loading` alone: a button that is `disabled` stays so.
 */
interface LookedAfter extends ButtonBaseProps {
  look: ButtonLook;
  /** Whether a press counts while it is loading. */
  pressWhileLoading?: boolean;
}

/**
 * `rest` is spread last on the `Pressable`. It carries `onClick`, and a `style` in it replaces the
 * whole list of styles, the loading height included.
 */
export function ButtonBase({ look, pressWhileLoading, accessibilityActivate = true, ...props }: LookedAfter) {
  const { children, disabled, loading, fullwidth, compact, iconName, testId, accessibilityLabel, ...rest } =
    props;
  // Children without text give an empty label: no `Text` is drawn, so an icon button needs
  // `accessibilityLabel` to have a name.
  const label = textOf(children);
  const busy = loading === true || loading === 'LOADING';
  const front = { color: getColorStyle(look.front) };
  return (
    <Pressable
      testID={testIdOf(testId, children)}
      accessible={accessibilityActivate}
      aria-label={accessibilityLabel ?? label}
      aria-busy={busy || undefined}
      disabled={disabled || (!!loading && !pressWhileLoading)}
      style={[
        styles.box,
        look.box,
        compact && styles.compact,
        !!loading && styles.loading,
        fullwidth && styles.fullwidth,
      ]}
      {...rest}
    >
      {busy ? (
        <ActivityIndicator
          aria-label="En cours"
          testID="activity-indicator"
          color={getColorStyle(look.spinner)}
        />
      ) : (
        <View style={[styles.content, { gap: disabled ? 12 : 8 }]}>
          {iconName && <Icon name={iconName} size="small" color={look.front} testId="button-icon" />}
          {!!label && (
            <Text level="ONE" typo={look.typo} testId="button-label" style={[styles.label, front]}>
              {label}
            </Text>
          )}
        </View>
      )}
    </Pressable>
  );
}

/**
 * While loading, the height is fixed and the vertical padding gone, so the change from spinner to
 * label does not move what stands below. `compact` cuts the vertical padding from 15 to 10, but
 * `minHeight` still holds the box at 45; when both apply, loading wins.
 */
const styles = StyleSheet.create({
  box: {
    width: '100%',
    minHeight: 45,
    padding: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
  },
  loading: { height: 52, paddingVertical: 0 },
  fullwidth: { alignSelf: 'stretch' },
  compact: { paddingVertical: 10 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, alignSelf: 'center' },
});
