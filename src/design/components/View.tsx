import type { ReactNode, Ref } from 'react';
import {
  StyleSheet,
  View as NativeView,
  type GestureResponderEvent,
  type StyleProp,
  type ViewProps as NativeViewProps,
  type ViewStyle,
} from 'react-native';

import { alignItems, justifyContent, type Alignable, type Justifiable } from '../helpers/alignment';
import { fill } from '../helpers/fill';
import type { ColorToken } from '../theme';
import { BackgroundImage, type ImageSource } from './BackgroundImage';
import { Pressable } from './Pressable';

interface ViewProps extends Omit<NativeViewProps, 'style'> {
  children?: ReactNode;
  /** Grows to fill its parent. */
  flexable?: boolean;
  fullwidth?: boolean;
  /** Stands at the bottom of its parent, above the rest. */
  bottom?: boolean;
  backgroundColor?: ColorToken;
  backgroundSrc?: ImageSource;
  /** Where the children stand from side to side. */
  align?: Alignable;
  /** Where the children stand from top to bottom; `justify` says the same. */
  verticalAlign?: Alignable;
  justify?: Justifiable;
  onClick?: (event: GestureResponderEvent) => void;
  /** Both its test id and its native id. */
  id?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<NativeView>;
}

export function View(props: ViewProps) {
  const { children, flexable, fullwidth = true, bottom, backgroundColor, backgroundSrc, ...others } = props;
  const { align, verticalAlign, justify, onClick, id, style, ...rest } = others;
  const look = [
    fullwidth && styles.fullwidth,
    flexable && styles.flexable,
    bottom && styles.bottom,
    fill(backgroundColor),
    alignItems(align),
    justifyContent(justify ?? verticalAlign),
    style,
  ];
  const content = backgroundSrc
    ? [<BackgroundImage key="background" source={backgroundSrc} />, children]
    : children;
  if (onClick) {
    return (
      <Pressable testID={id} nativeID={id} dim={1} onClick={onClick} {...rest} style={look}>
        {content}
      </Pressable>
    );
  }
  return (
    <NativeView testID={id} nativeID={id} {...rest} style={look}>
      {content}
    </NativeView>
  );
}

View.displayName = 'View';

const styles = StyleSheet.create({
  fullwidth: { width: '100%' },
  flexable: { flex: 1 },
  bottom: { position: 'absolute', bottom: 0 },
});
