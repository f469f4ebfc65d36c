import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackgroundImage } from '@/design/components/BackgroundImage';
import { getColorStyle, Icon, nerioBackground, SpacerSize, Text, Title } from '@/design/app';
import { spoken } from '@/design/helpers/spoken';
import { pageMargin } from '@/design/helpers/spacing';

import { BackgroundHeight } from './BackgroundHeight';

interface HeroCardsProps {
  iconName?: string;
  /** In place of an icon. */
  picture?: ReactNode;
  title?: string;
  text?: string;
  /** The words tell how something ended: a screen reader says them by itself. */
  isSpoken?: boolean;
  height?: BackgroundHeight;
  children: ReactNode;
}

/**
 * The body of a screen that is not padded: a dark band with a few words, and cards that ride over its lower half.
 * Unlike `Hero`, the band grows with its words, which the cards therefore never hide.
 */
export function HeroCards({ iconName, picture, title, text, isSpoken, children, ...band }: HeroCardsProps) {
  const { height = BackgroundHeight.HUGE } = band;
  return (
    <>
      <View style={[styles.band, { paddingBottom: height / 2 + pageMargin }]}>
        <BackgroundImage source={nerioBackground} />
        <View>
          {iconName ? <Icon name={iconName} size="huge" color="WHITE" align="ALIGNED_CENTER" /> : picture}
        </View>
        {!!(title || text) && (
          <View {...(isSpoken && spoken)} style={styles.words}>
            {!!title && (
              <Title level="THREE" inverted typo="has-text-centered">
                {title}
              </Title>
            )}
            {!!text && (
              <Text inverted typo="has-text-centered">
                {text}
              </Text>
            )}
          </View>
        )}
      </View>
      <View style={[styles.cards, { marginTop: -height / 2 }]}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({
  // The words are white, and the picture may come after them.
  band: { padding: pageMargin, gap: SpacerSize.TWO, backgroundColor: getColorStyle('MAIN') },
  words: { gap: SpacerSize.TWO },
  cards: { padding: pageMargin, paddingTop: 0, gap: SpacerSize.FOUR },
});
