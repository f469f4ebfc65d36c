/*
 * Draws a banner record as one pressable card: background, title, picture, and a white card with
 * sticker, subtitle, price and mentions. The parts all read the same record and leave themselves
 * out when their fields are empty. hasContent applies similar tests without drawing, so that
 * useBanners can pass over empty records before one is chosen.
 */
import { StyleSheet, View } from 'react-native';

import {
  Box,
  BoxContent,
  getColorStyle,
  Image,
  Spacer,
  SpacerSize,
  Sticker,
  TesseraColor,
  Title,
  TitleLevels,
  TypographyAlign,
  TypographyBold,
} from '@/design/editions/shopBanner';

import type { ShopBannerRecord } from '../ShopBannerRecord';
import { backgroundColorOf, backgroundImageOf, bannerHeight, stickerVariantOf } from './looks';
import { PriceLayout } from './priceLayouts';
import { FittedImage, Mentions, RenderImageSection, RenderTitle } from './sections';
import type { SectionProps } from './sections';

/**
 * One filled field of these is enough for the white card. A struck price, a discount value or a
 * period alone does not bring it up. A new field that is drawn in the card belongs here too if it
 * can stand by itself.
 */
const cardFields = [
  'sticker_value',
  'sticker_value_mobile',
  'subtitle',
  'subtitle_logo',
  'price_value',
  'price_discount_text',
  'price_logo_src',
  'price_stamp_src',
  'price_description',
  'mentions',
] as const;

/**
 * Goes by truthiness, so an empty text or a price of 0 counts as not filled in.
 */
const hasCard = (data: ShopBannerRecord) => cardFields.some((name) => data[name]);

/** Whether there is anything to see in a banner: the content editor also hands out those that nobody filled in. */
export const hasContent = (data: ShopBannerRecord): boolean =>
  !!(data.title || data.title_logo || data.image_src || backgroundImageOf(data)) || hasCard(data);

function PriceCard({ data }: SectionProps) {
  // The picture of a banner may say everything.
  if (!hasCard(data)) return null;
  // The mobile text serves only when the general one is empty or absent.
  const sticker = data.sticker_value || data.sticker_value_mobile;
  return (
    <Box shadowless background={TesseraColor.WHITE}>
      <BoxContent background={TesseraColor.WHITE} style={styles.card}>
        {!!sticker && (
          <Sticker small variant={stickerVariantOf(data)} style={styles.sticker}>
            {sticker}
          </Sticker>
        )}
        {data.subtitle_choice_icon === 'subtitle_logo' && (
          <FittedImage stem={data.subtitle_logo} ratio={10} alt={data.subtitle} />
        )}
        {data.subtitle_choice_icon === 'subtitle_txt' && !!data.subtitle && (
          <Title
            level={TitleLevels.THREE}
            typo={[TypographyBold.TEXT_WEIGHT_BOLD, TypographyAlign.TEXT_CENTERED]}
          >
            {data.subtitle}
          </Title>
        )}
        <PriceLayout data={data} />
        <Mentions data={data} />
      </BoxContent>
    </Box>
  );
}

interface AppMobileNativeProps extends SectionProps {
  /**
   * Gets the id of the drawn record, which is undefined if the feed gave neither a text nor a
   * number.
   */
  onClickBanner: (id: ShopBannerRecord['id']) => void;
}

/** Draws a record of the content editor as one card that can be pressed. */
export function AppMobileNative({ data, onClickBanner }: AppMobileNativeProps) {
  const background = backgroundImageOf(data);
  // The picture comes first in the area so that everything after it is drawn on top. It is laid
  // out absolutely and adds nothing to the height, which follows from the content and the minimum,
  // and the area's hidden overflow cuts it at the rounded corners.
  return (
    <Box shadowless role="link" style={styles.rounded} onClick={() => onClickBanner(data.id)}>
      <View style={[styles.area, styles.rounded, { backgroundColor: backgroundColorOf(data) }]}>
        {!!background && (
          <View style={[StyleSheet.absoluteFill, data.inverted_content_mobile && styles.dark]}>
            <Image src={background} resizeMode="cover" style={styles.whole} />
          </View>
        )}
        {!!(data.title || data.title_logo) && <Spacer size={SpacerSize.MEDIUM} />}
        <RenderTitle data={data} />
        <Spacer size={SpacerSize.MEDIUM} />
        <RenderImageSection data={data} />
        <Spacer size={SpacerSize.MEDIUM} />
        <PriceCard data={data} />
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  rounded: { borderRadius: 8 },
  area: {
    minHeight: bannerHeight,
    padding: SpacerSize.MEDIUM,
    paddingTop: SpacerSize.SMALL,
    overflow: 'hidden',
  },
  // White words are readable before their picture has come.
  dark: { backgroundColor: getColorStyle('MAIN') },
  whole: { width: '100%', height: '100%' },
  card: { gap: SpacerSize.SMALL },
  sticker: { alignSelf: 'center' },
});
