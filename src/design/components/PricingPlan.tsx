/*
 * Three pieces of a plan's card, a tab, a body and a footer, which share no state and are put
 * together by whoever uses them. Each turns an optional colour token into its background, and
 * falls back to a plain look when that gives no colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { asText } from '../helpers/asText';
import { wrapText } from '../helpers/content';
import { fonts, getColorStyle, type ColorToken } from '../theme';
import { Text } from './Text';

interface PricingPlanPieceProps {
  children?: ReactNode;
  background?: ColorToken;
}

/** The tab on top of a plan's card. */
export function PricingPlanSticker({ children, background }: PricingPlanPieceProps) {
  // Without a colour the tab sets no background and its text is not inverted; the two go together,
  // so that light text stands only on a coloured tab.
  const color = getColorStyle(background);
  return (
    <View style={[styles.sticker, !!color && { backgroundColor: color }]}>
      {wrapText(children, (text) => (
        <Text typo="has-text-centered" inverted={!!color} style={styles.stickerText}>
          {text}
        </Text>
      ))}
    </View>
  );
}

PricingPlanSticker.displayName = 'PricingPlanSticker';

/** What a plan holds. */
export function PricingPlanItems({ children, background }: PricingPlanPieceProps) {
  // A given colour also paints the top border, which then melts into the body; otherwise a pale
  // grey line parts it from what is above.
  const color = getColorStyle(background);
  return (
    <View style={[styles.items, { backgroundColor: color || '#fff', borderTopColor: color || '#f6f6f6' }]}>
      {asText(children)}
    </View>
  );
}

PricingPlanItems.displayName = 'PricingPlanItems';

/** The end of a plan's card, below a rule. */
export function PricingPlanFooter({ children, background }: PricingPlanPieceProps) {
  // The rule takes the same colour as the footer, so it shows only where no background is given,
  // though it keeps its room.
  const color = getColorStyle(background);
  return (
    <View style={[styles.footer, { backgroundColor: color || '#fff' }]}>
      <View style={[styles.rule, { backgroundColor: color || getColorStyle('GREY_LIGHT') }]} />
      {asText(children)}
    </View>
  );
}

// Spelt so in every edition.
PricingPlanFooter.displayName = 'PricingPlanfooter';

/**
 * Shared by the tab and the footer. The items have no padding of their own, so their children
 * reach the edges, while the footer's rule stops 24 short of each side.
 */
const inset = { paddingVertical: 8, paddingHorizontal: 24 };

const styles = StyleSheet.create({
  sticker: {
    ...inset,
    minHeight: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 9,
    borderTopRightRadius: 9,
  },
  stickerText: { fontFamily: fonts.bold, fontSize: 13, lineHeight: 19, textTransform: 'uppercase' },
  items: { borderTopWidth: 1 },
  footer: { ...inset, alignItems: 'flex-start' },
  rule: { width: '100%', height: 1, marginBottom: 12 },
});
