import { createContext, useContext, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewProps } from 'react-native';

import { fill } from '../helpers/fill';
import { getColorStyle, type ColorToken } from '../theme';
import type { ImageSource } from './BackgroundImage';
import { Image } from './Image';
import { Pressable } from './Pressable';
import { Text } from './Text';
import { Title } from './Title';

interface CardLayout {
  /** The parts stand side by side. */
  horizontal?: boolean;
  /** The card has no frame, and its body no margin. */
  floating?: boolean;
  backgroundColor?: ColorToken;
}

const CardContext = createContext<CardLayout>({});

interface CardProps extends ViewProps, CardLayout {}

export function Card({ horizontal, floating, backgroundColor, style, ...rest }: CardProps) {
  return (
    <CardContext value={{ horizontal, floating, backgroundColor }}>
      <View
        style={[
          styles.card,
          !floating && styles.framed,
          horizontal && styles.horizontal,
          fill(backgroundColor ?? (floating ? undefined : 'BACKGROUND')),
          style,
        ]}
        {...rest}
      />
    </CardContext>
  );
}

Card.displayName = 'Card';

interface CardImageProps {
  src: ImageSource;
  /** Shows the whole picture instead of filling the place with it. */
  contain?: boolean;
  /** The sides of a square, in steps of 16 points; without it the picture is as wide as the card. */
  size?: number | string;
  alt?: string;
}

export function CardImage({ src, contain, size, alt }: CardImageProps) {
  const side = size ? Number(size) * 16 : undefined;
  return (
    <Image
      src={src}
      alt={alt}
      width={side ?? '100%'}
      height={side ?? 150}
      resizeMode={contain ? 'contain' : 'cover'}
    />
  );
}

CardImage.displayName = 'CardImage';

export interface CardBodyProps extends ViewProps {
  ref?: Ref<View>;
  /** Takes the place of all the parts below. */
  children?: ReactNode;
  /** Stands above the title. */
  titleSup?: string;
  title?: string;
  text?: string;
  /** Stands under the text: the button of the edition. */
  button?: ReactNode;
  /** White on a card of any colour but transparent, with no room kept under free content. */
  classic?: boolean;
  onClick?: (event: GestureResponderEvent) => void;
}

/** Its parts may be buttons themselves, so it must not be one. */
function Area({ onClick, ...rest }: Pick<CardBodyProps, 'onClick' | 'style' | 'children'>) {
  return onClick ? <Pressable role="link" onClick={onClick} {...rest} /> : <View {...rest} />;
}

/** What a card says, for the buttons that an edition gives it. */
export function CardBody({ children, onClick, ...props }: CardBodyProps) {
  const { horizontal, floating, backgroundColor } = useContext(CardContext);
  const { titleSup, title, text, button, classic, ...rest } = props;
  const look = [
    styles.body,
    classic && backgroundColor !== 'transparent' && styles.white,
    floating && styles.floating,
    horizontal && styles.filling,
  ];
  if (children && classic && !onClick) {
    return (
      <View style={look} {...rest}>
        {children}
      </View>
    );
  }
  if (children) {
    return (
      <View ref={rest.ref} style={look}>
        <Area onClick={onClick} style={styles.free}>
          {children}
        </Area>
      </View>
    );
  }
  return (
    <Area onClick={onClick} style={[styles.full, horizontal && styles.filling]}>
      <View style={look} {...rest}>
        {!!titleSup && (
          <Title suptitle testId="titleSup-id">
            {titleSup}
          </Title>
        )}
        {!!title && (
          <Title level="ONE" testId="title-id">
            {title}
          </Title>
        )}
        {!!text && (
          <Text level="THREE" style={styles.below}>
            {text}
          </Text>
        )}
        {!!button && <View style={styles.below}>{button}</View>}
      </View>
    </Area>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%' },
  framed: { borderRadius: 6, overflow: 'hidden', boxShadow: '0 1px 6px rgba(37, 70, 95, 0.16)' },
  horizontal: { flexDirection: 'row' },
  body: { padding: 16, minHeight: 10 },
  white: {
    borderBottomLeftRadius: 6,
    borderBottomRightRadius: 6,
    backgroundColor: getColorStyle('WHITE'),
  },
  floating: { padding: 0 },
  filling: { flex: 1 },
  full: { width: '100%' },
  free: { width: '100%', paddingBottom: 16 },
  below: { marginTop: 16 },
});
