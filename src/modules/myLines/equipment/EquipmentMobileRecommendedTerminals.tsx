/*
 * Draws a horizontal row of phone cards for a renewal, each leading to a web page for that phone
 * or for renewals in general. The terminals come from the lines store through `terminalsToShow`; a
 * skeleton stands in while they are awaited, and an empty list draws nothing. A card stacks an
 * optional sticker, a name, a picture and the figures from `figuresOf`. Widths and reserved
 * heights are multiplied by the text scale, so that the cards keep their proportions when the
 * reader enlarges the text.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { isIOS } from '@/core/utils/device';
import { formatAmount } from '@/core/utils/money';
import { Box, BoxContent, Image, Price, PriceLevel, SpacerSize, Sticker, Text, Title } from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { pageMargin } from '@/design/helpers/spacing';
import { useTextScale } from '@/design/helpers/useTextScale';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { cardStyles } from '../components/cardStyles';
import type { RecommendedTerminal } from '../types';
import { detailPage } from './tags';
import { figuresOf, terminalsToShow } from './terminals';
import { text } from './wording.fr';

/** Two fit on a phone, and the edge of a third shows that the row scrolls. */
const slideWidth = 160;
/**
 * Both heights hold for a text scale of 1 and are multiplied when drawn: at 1.5 the sticker's
 * place takes 34.5 and the figures 144, beside a card width of 240.
 */
const stickerHeight = 23;
const figuresHeight = 96;

/**
 * An address that starts with `https` is used as it is. Anything else, a plain `http` address
 * included, is handed to `getUrl` as the name of an image.
 */
const imageAddress = (image: string) =>
  image.startsWith('https') ? image : getUrl({ key: 'mobileImage', data: { image } }).url;

/**
 * A null, undefined or empty `key` falls back to the general renewal page, whose address on iOS
 * differs from that on other platforms.
 */
const pageAddress = (id: string, key: Maybe<string>) =>
  key
    ? getUrl({ key: 'mobileRenewalTerminal', data: { id, key } }).url
    : getUrl({ key: isIOS ? 'mobileRenewalIos' : 'mobileRenewal', data: { id } }).url;

/**
 * The View is drawn even without a label, since its minimum height is what holds the place. Being
 * a minimum, it still lets a taller sticker grow.
 */
const SliderItemlabel = ({ terminal }: { terminal: RecommendedTerminal }) => (
  <View style={{ minHeight: stickerHeight * useTextScale() }}>
    {!!terminal.etiquetteAnimCo && (
      <Sticker small variant="INFO" label={terminal.etiquetteAnimCo} style={styles.centred} />
    )}
  </View>
);

function Figures({ terminal }: { terminal: RecommendedTerminal }) {
  // Read before the return below because `useTextScale` is a hook.
  const minHeight = figuresHeight * useTextScale();
  const figures = figuresOf(terminal);
  if (!figures) return null;
  const { hasRefund, instalments, price } = figures;
  // A note that doesn't apply is false or undefined and is filtered out before the join: a refund
  // alone gives one line, a refund with instalments two. With neither, the text is empty but the
  // minimum height still holds.
  const notes = [
    hasRefund && text('recommendedTerminals.afterRefund'),
    instalments &&
      text('recommendedTerminals.price', {
        amount: formatAmount(instalments.amount),
        duration: String(instalments.duration),
      }),
  ];
  // The price is compared with undefined, as a plain truth test would hide a price of 0.
  return (
    <View style={[styles.figures, { minHeight }]}>
      {price !== undefined && <Price amount={price} level={PriceLevel.FIVE} align="ALIGNED_CENTER" />}
      <Text level="THREE" typo="has-text-centered">
        {notes.filter(Boolean).join('\n')}
      </Text>
    </View>
  );
}

interface SliderItemContentProps {
  terminal: RecommendedTerminal;
  currentContractId: Maybe<string>;
  index: number;
  /** A phone of the row has a sticker: the others keep its place free, so that all names stand in line. */
  hasStickers: boolean;
}

function SliderItemContent(props: SliderItemContentProps) {
  const { terminal, currentContractId, index, hasStickers } = props;
  const openPage = useWebView();
  const tagClick = useClickTag(detailPage);
  const { image, nom, url } = terminal;

  function open() {
    // Without a contract id there is no address to build, so no page opens, yet the click is
    // tagged all the same.
    if (currentContractId) {
      const title = text('recommendedTerminals.webviewTitle');
      void openPage({ params: { title, uri: pageAddress(currentContractId, url) }, pageParams: detailPage });
    }
    tagClick({ categorieclic: 'Recommandation_telephones', nomclic: 'Selectionne_pour_moi' });
  }

  return (
    <Box flat fullheight chevron="corner" testId={`recommendedTerminal-${index}`} onClick={open}>
      <BoxContent style={cardStyles.spread}>
        {hasStickers && <SliderItemlabel terminal={terminal} />}
        <View style={styles.name}>
          {!!nom && (
            <Title level="SIX" typo="has-text-centered">
              {nom}
            </Title>
          )}
        </View>
        {!!image && <Image src={imageAddress(image)} width="100%" height={150} />}
        <Figures terminal={terminal} />
      </BoxContent>
    </Box>
  );
}

/** The phones that the operator suggests for the current line's renewal. */
export const EquipmentMobileRecommendedTerminals = observer(function EquipmentMobileRecommendedTerminals() {
  const { currentContractId, isAwaited, recommendedTerminals } = useStores().myLinesStore;
  const width = slideWidth * useTextScale();
  const terminals = terminalsToShow(recommendedTerminals ?? [], isIOS);
  // This test must come before the one on length: a list that hasn't been answered counts as empty
  // above, and the row would vanish instead of showing its skeleton.
  if (isAwaited('recommendedTerminals')) return <SkeletonBoxes heights={[20, 373]} />;
  if (terminals.length === 0) return null;
  // An empty label counts as no sticker, the same rule as in `SliderItemlabel`.
  const hasStickers = terminals.some(({ etiquetteAnimCo }) => etiquetteAnimCo);
  // The scroll view is keyed by contract, so a change of line mounts it afresh and the new row
  // starts at its first card. A card without a `gencode` is keyed by its index.
  return (
    <View style={cardStyles.spread}>
      <Title level="FIVE">{text('recommendedTerminals.title')}</Title>
      <ScrollView
        key={currentContractId}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.edgeToEdge}
        contentContainerStyle={styles.row}
      >
        {terminals.map((terminal, index) => (
          <View key={terminal.gencode ?? index} style={{ width }}>
            <SliderItemContent {...{ terminal, currentContractId, index, hasStickers }} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
});

/**
 * The negative margin widens the row by `pageMargin` on both sides, and the equal padding inside
 * it brings the first card back in line with the title.
 */
const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -pageMargin },
  // Without room around them, the cards would lose their upper and lower edges.
  row: { paddingHorizontal: pageMargin, paddingVertical: 1, gap: SpacerSize.THREE },
  centred: { alignSelf: 'center' },
  // Pictures and prices stay in line too, below names of one line or two.
  name: { flexGrow: 1 },
  figures: { alignItems: 'center' },
});
