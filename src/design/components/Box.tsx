import { createContext, use } from 'react';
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
import { IconName } from '../icons/iconNames';
import { getColorStyle, type ColorToken } from '../theme';
import { BackgroundImage, type ImageSource } from './BackgroundImage';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text } from './Text';

export interface BoxProps extends Omit<ViewProps, 'style'> {
  children?: ReactNode;
  /** Makes the box one that leads somewhere, which a chevron says. */
  onClick?: (event: GestureResponderEvent) => void;
  /**
   * False for a box that holds buttons, or has another sign of what a press does. A narrow one has it in its corner,
   * where it takes no width.
   */
  chevron?: boolean | 'corner';
  testId?: string;
  /** Either of the two draws the box with its hairline alone. */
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

/** Whether the content that is drawn leads somewhere, and where it says so. */
const LeadsContext = createContext<BoxProps['chevron']>(false);

/** What is chosen has its own mark. */
const chosen = ['checkbox', 'radio', 'switch', 'tab'];

/**
 * The one surface of the application. A card at rest has a hairline and a soft shadow; one that leads somewhere draws a
 * chevron beside its content, and a tint while it is pressed.
 */
export function Box({ children, onClick, testId, shadowless, flat, fullheight, ...props }: BoxProps) {
  const { backgroundColor = 'BACKGROUND', backgroundSrc, active, chevron = true, style, ...rest } = props;
  const leads = !!onClick && !chosen.includes(rest.role ?? '') && chevron;
  const look = [
    styles.box,
    fill(backgroundColor),
    active ? styles.active : shadowless || flat ? styles.hairline : styles.shadow,
    fullheight && styles.growing,
    style,
  ];
  const content = (
    <>
      {backgroundSrc && <BackgroundImage source={backgroundSrc} />}
      <LeadsContext value={leads}>{children}</LeadsContext>
    </>
  );
  const pressedStyle = backgroundColor === 'BACKGROUND' ? styles.pressed : undefined;
  if (!onClick) {
    return (
      <View testID={testId} {...rest} style={look}>
        {content}
      </View>
    );
  }
  return (
    <Pressable testID={testId} onClick={onClick} {...rest} style={look} pressedStyle={pressedStyle}>
      {content}
    </Pressable>
  );
}

Box.displayName = 'Box';

interface BoxContentProps extends ViewProps {
  /** It ends with a row that is pressed: such a row has room of its own below its text. */
  endsInRow?: boolean;
  backgroundColor?: ColorToken;
  backgroundSrc?: ImageSource;
}

export function BoxContent({ endsInRow, backgroundColor, backgroundSrc, ...props }: BoxContentProps) {
  const { children, style, ...rest } = props;
  const leads = use(LeadsContext);
  return (
    <View
      style={[
        styles.content,
        styles.growing,
        endsInRow && styles.rowed,
        fill(backgroundColor),
        style,
        leads === true && styles.leading,
      ]}
      {...rest}
    >
      {backgroundSrc && <BackgroundImage source={backgroundSrc} />}
      {wrapText(children, (text) => (
        <Text>{text}</Text>
      ))}
      {leads && (
        <View style={[styles.chevron, leads === 'corner' ? styles.corner : styles.middle]}>
          <Icon name={IconName.ARROW_RIGHT} size="smaller" />
        </View>
      )}
    </View>
  );
}

BoxContent.displayName = 'BoxContent';

interface BoxFooterProps extends ViewProps {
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
const hairline = '0 0 0 1px rgba(37, 70, 95, 0.10)';
/** What the chevron takes of the content's width, with the space before it. */
const chevronRoom = 32;

const styles = StyleSheet.create({
  box: { width: '100%', borderRadius: corner },
  // Drawn as a shadow too: a border would take room.
  hairline: { boxShadow: hairline },
  shadow: { boxShadow: `${hairline}, 0 1px 6px rgba(37, 70, 95, 0.12)` },
  pressed: { backgroundColor: getColorStyle('INFO_FADE') },
  // A border would take room, and move the content of the chosen box.
  active: { boxShadow: `0 0 0 2px ${getColorStyle('MAIN')}` },
  growing: { flexGrow: 1 },
  content: { padding: 16, borderRadius: corner, overflow: 'hidden' },
  rowed: { paddingBottom: 4 },
  leading: { paddingRight: chevronRoom },
  chevron: { position: 'absolute', right: 8 },
  middle: { top: 0, bottom: 0, justifyContent: 'center' },
  corner: { top: 8 },
  footer: {
    padding: 12,
    justifyContent: 'center',
    borderBottomLeftRadius: corner,
    borderBottomRightRadius: corner,
  },
});
