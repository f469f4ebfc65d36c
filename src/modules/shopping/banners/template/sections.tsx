/*
 * Draws the parts of a banner around its prices: title, picture with badge, and mentions.
 * FittedImage and Markup are the common ground, used by the price layouts as well: one turns a
 * file stem into a picture, the other turns inline markup into text. Missing fields lead to
 * nothing being drawn, except in the picture section, which keeps its space.
 */
import { StyleSheet, View } from 'react-native';

import {
  getColorStyle,
  Headline,
  Icon,
  IconColor,
  Image,
  Text,
  TextLevels,
  TypographyAlign,
  TypographyBold,
} from '@/design/editions/shopBanner';

import type { ShopBannerRecord } from '../ShopBannerRecord';
import { mediaFile } from './looks';
import { parseMarkdownText } from './parseMarkdownText';

export interface SectionProps {
  data: ShopBannerRecord;
}

interface FittedImageProps {
  /**
   * The file name without its suffix. If it is empty or absent, nothing is drawn and no space is
   * kept.
   */
  stem: string | undefined;
  /** How many times as wide as high its box is. */
  ratio: number;
  suffix?: string;
  /** The words that it shows. */
  alt?: string;
}

/** A picture of the media folder, whole and in the middle of its row. */
export function FittedImage({ stem, ratio, suffix = '-image_app@2x.webp', alt }: FittedImageProps) {
  if (!stem) return null;
  // Width and ratio alone fix the height, so the box does not wait for the picture: 300 wide at a
  // ratio of 2 is 150 high.
  return (
    <View style={[styles.wide, { aspectRatio: ratio }]}>
      <Image src={mediaFile(stem + suffix)} alt={alt} style={styles.whole} />
    </View>
  );
}

interface MarkupProps {
  text: string | undefined;
  level: TextLevels;
  centered?: boolean;
}

/**
 * Bold runs are nested in the outer Text so that they flow in the same line as the plain ones. The
 * index will do as key, since the runs hold no state.
 */
export function Markup({ text, level, centered }: MarkupProps) {
  if (!text) return null;
  return (
    <Text level={level} typo={centered ? TypographyAlign.TEXT_CENTERED : undefined}>
      {parseMarkdownText(text).map((run, index) =>
        run.isBold ? (
          <Text key={index} level={level} typo={TypographyBold.TEXT_WEIGHT_BOLD}>
            {run.text}
          </Text>
        ) : (
          run.text
        ),
      )}
    </Text>
  );
}

export const Mentions = ({ data }: SectionProps) => (
  <Markup text={data.mentions} level={TextLevels.FOUR} centered />
);

/**
 * title_choice_icon decides between words and logo. A choice whose field is empty draws nothing,
 * and so does any other choice.
 */
export function RenderTitle({ data }: SectionProps) {
  if (data.title && data.title_choice_icon === 'title_txt') {
    return (
      <Headline
        level="5"
        inverted={data.inverted_content_mobile}
        typo={[TypographyBold.TEXT_WEIGHT_BOLD, TypographyAlign.TEXT_CENTERED]}
      >
        {data.title}
      </Headline>
    );
  }
  return data.title_choice_icon === 'title_logo' ? (
    <FittedImage stem={data.title_logo} ratio={6} alt={data.title} />
  ) : null;
}

/** Without a picture of its own, a transparent one keeps the card's shape. */
export function RenderImageSection({ data }: SectionProps) {
  // The record's picture is used only if image_location contains 'app'. The badge lies over the
  // corner and takes no space.
  return (
    <View style={styles.picture}>
      {data.image_src && data.image_location?.includes('app') ? (
        <FittedImage stem={data.image_src} ratio={2} />
      ) : (
        <Image src={mediaFile('image-transparente.webp')} width={179} height={140} />
      )}
      {!!data.icon && (
        <View style={styles.badge}>
          <Icon name={data.icon} color={IconColor.TERTIARY} />
        </View>
      )}
    </View>
  );
}

const badgeSize = 30;

const styles = StyleSheet.create({
  wide: { width: '100%' },
  whole: { width: '100%', height: '100%' },
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: badgeSize,
    height: badgeSize,
    borderRadius: badgeSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: getColorStyle('WHITE'),
  },
});
