import type { ReactElement, ReactNode, Ref } from 'react';
import {
  StyleSheet,
  Text as NativeText,
  type GestureResponderEvent,
  type StyleProp,
  type TextProps as NativeTextProps,
  type TextStyle,
} from 'react-native';

import { Skeleton } from '../components/Skeleton';
import {
  getTypographyBoldStyle,
  selfAlign,
  setTypographyAlign,
  setTypographyColor,
  type Typo,
} from '../typography';
import { keepTogether, testIdOf } from './content';
import { pressByKeys } from './keys';

/** What `Text`, `Title` and `Headline` share. */
export interface WordsProps extends Omit<NativeTextProps, 'aria-live' | 'children' | 'style' | 'onPress'> {
  children?: ReactNode;
  /** Texts drop it on Android. A view around them can be `live`. */
  'aria-live'?: never;
  typo?: Typo;
  /** It stands on a dark background: without a colour of its own it is white. */
  inverted?: boolean;
  /** Draws a placeholder of the same size. */
  skeleton?: boolean;
  style?: StyleProp<TextStyle>;
  onClick?: (event: GestureResponderEvent) => void;
  testId?: string;
  accessibilityLabel?: string;
  accessibilityActivate?: boolean;
  ref?: Ref<NativeText>;
}

export interface Face {
  /** Without one, the weight of `typo` decides. */
  family?: string;
  size: number;
  lineHeight?: number;
  /** In place of the colour that `typo` and `inverted` give. */
  color?: string;
  underlined?: boolean;
  capitals?: boolean;
}

/**
 * Texts are drawn by the thousand in few looks: each look becomes one registered style, which a browser turns
 * into classes once.
 */
const registered = new Map<string, TextStyle>();

function register(key: string, style: TextStyle): TextStyle {
  const look = StyleSheet.create({ look: style }).look;
  registered.set(key, look);
  return look;
}

function lookOf(face: Face, typo: Typo | undefined, inverted: boolean): TextStyle {
  const { family, size, lineHeight, color, underlined, capitals } = face;
  const key = `${size}|${String(typo)}|${inverted}|${family}|${lineHeight}|${color}|${underlined}|${capitals}`;
  return (
    registered.get(key) ??
    register(key, {
      fontFamily: family ?? getTypographyBoldStyle(typo),
      fontSize: size,
      ...(lineHeight && { lineHeight }),
      color: color ?? setTypographyColor(typo, inverted),
      textAlign: setTypographyAlign(typo),
      alignSelf: selfAlign(typo),
      ...(underlined && { textDecorationLine: 'underline' }),
      ...(capitals && { textTransform: 'uppercase' }),
    })
  );
}

/** Draws a text without a component of its own between the caller and the platform. */
export function drawWords(face: Face, corner: number, props: WordsProps): ReactElement {
  const { children, typo, inverted = false, skeleton, style, testId, accessibilityActivate, ...rest } = props;
  const { onClick, ...others } = rest;
  const text = (
    <NativeText
      maxFontSizeMultiplier={1.3}
      testID={testIdOf(testId, children)}
      accessible={accessibilityActivate}
      {...(onClick && { role: 'link', onPress: onClick, ...pressByKeys(onClick, ['Enter']) })}
      {...others}
      style={[lookOf(face, typo, inverted), style, skeleton && styles.unseen]}
    >
      {keepTogether(children)}
    </NativeText>
  );
  return skeleton ? inSkeleton(text, face, corner, typo) : text;
}

function inSkeleton(text: ReactElement, { size, lineHeight = size }: Face, corner: number, typo?: Typo) {
  return (
    <Skeleton
      style={{
        minWidth: 10,
        height: size,
        // The placeholder is as high as the letters; its margins keep the place of the line.
        marginVertical: (lineHeight - size) / 2,
        alignSelf: selfAlign(typo),
        borderRadius: corner,
      }}
    >
      {text}
    </Skeleton>
  );
}

const styles = StyleSheet.create({ unseen: { color: 'transparent' } });
