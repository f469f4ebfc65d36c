import type { ReactNode, Ref } from 'react';
import {
  StyleSheet,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { wrapText } from '../helpers/content';
import { fill } from '../helpers/fill';
import { getColorStyle, type ColorToken } from '../theme';
import { BackgroundImage, type ImageSource } from './BackgroundImage';
import { Pressable } from './Pressable';
import { Text } from './Text';

export interface BoxProps extends Omit<ViewProps, 'style'> {
  children?: ReactNode;
  onClick?: (event: GestureResponderEvent) => void;
  testId?: string;
  /** Either of the two draws the box without its shadow. */
  shadowless?: boolean;
  flat?: boolean;
  /** Fills the height that its parent leaves. */
  fullheight?: boolean;
  backgroundColor?: ColorToken;
  backgroundSrc?: ImageSource;
  /** Marks the box as the chosen one. */
  active?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

export function Box({ children, onClick, testId, shadowless, flat, fullheight, ...props }: BoxProps) {
  const { backgroundColor = 'BACKGROUND', backgroundSrc, active, style, ...rest } = props;
  const look = [
    styles.box,
    fill(backgroundColor),
    active ? styles.active : !shadowless && !flat && styles.shadow,
    fullheight && styles.growing,
    style,
  ];
  const content = (
    <>
      {backgroundSrc && <BackgroundImage source={backgroundSrc} />}
      {children}
    </>
  );
  if (!onClick) {
    return (
      <View testID={testId} {...rest} style={look}>
        {content}
      </View>
    );
  }
  return (
    <Pressable testID={testId} onClick={onClick} {...rest} style={look}>
      {content}
    </Pressable>
  );
}

Box.displayName = 'Box';

export interface BoxContentProps extends ViewProps {
  backgroundColor?: ColorToken;
  backgroundSrc?: ImageSource;
}

export function BoxContent({ backgroundColor, backgroundSrc, children, style, ...rest }: BoxContentProps) {
  return (
    <View style={[styles.content, styles.growing, fill(backgroundColor), style]} {...rest}>
      {backgroundSrc && <BackgroundImage source={backgroundSrc} />}
      {wrapText(children, (text) => (
        <Text>{text}</Text>
      ))}
    </View>
  );
}

BoxContent.displayName = 'BoxContent';

export interface BoxFooterProps extends ViewProps {
  backgroundColor?: ColorToken;
}

export function BoxFooter({ backgroundColor, children, style, ...rest }: BoxFooterProps) {
  return (
    <View style={[styles.footer, fill(backgroundColor), style]} {...rest}>
      {wrapText(children, (text) => (
        <Text>{text}</Text>
      ))}
    </View>
  );
}

BoxFooter.displayName = 'BoxFooter';

const corner = 6;

const styles = StyleSheet.create({
  box: { width: '100%', borderRadius: corner },
  shadow: { boxShadow: '0 1px 6px rgba(37, 70, 95, 0.16)' },
  // A border would take room, and move the content of the chosen box.
  active: { boxShadow: `0 0 0 2px ${getColorStyle('MAIN')}` },
  growing: { flexGrow: 1 },
  content: { padding: 16, borderRadius: corner, overflow: 'hidden' },
  footer: {
    padding: 12,
    justifyContent: 'center',
    borderBottomLeftRadius: corner,
    borderBottomRightRadius: corner,
  },
});
