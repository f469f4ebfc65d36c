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
import { useClickTag } from '@/screenHelpers/tags/useClickTag';

import { cardStyles } from '../components/cardStyles';
import type { RecommendedTerminal } from '../types';
import { useLinePage } from '../useLinePage';
import { detailPage } from './tags';
import { figuresOf, terminalsToShow } from './terminals';
import { text } from './wording.fr';

const imageAddress = (image: string) =>
  image.startsWith('https') ? image : getUrl({ key: 'mobileImage', data: { image } }).url;

const pageAddress = (id: string, key: Maybe<string>) =>
  key
    ? getUrl({ key: 'mobileRenewalTerminal', data: { id, key } }).url
    : getUrl({ key: isIOS ? 'mobileRenewalIos' : 'mobileRenewal', data: { id } }).url;

const SliderItemlabel = ({ terminal }: { terminal: RecommendedTerminal }) => (
  <Sticker small variant="INFO" label={terminal.etiquetteAnimCo} style={styles.centred} />
);

function Figures({ terminal }: { terminal: RecommendedTerminal }) {
  const figures = figuresOf(terminal);
  if (!figures) return null;
  const { hasRefund, instalments, price } = figures;
  const notes = [
    hasRefund && text('recommendedTerminals.afterRefund'),
    instalments &&
      text('recommendedTerminals.price', {
        amount: formatAmount(instalments.amount),
        duration: String(instalments.duration),
      }),
  ];
  return (
    <View style={styles.figures}>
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
}

function SliderItemContent({ terminal, currentContractId, index }: SliderItemContentProps) {
  const openPage = useLinePage();
  const tagClick = useClickTag(detailPage);
  const { etiquetteAnimCo, image, nom, url } = terminal;

  function open() {
    if (currentContractId) {
      const title = text('recommendedTerminals.webviewTitle');
      void openPage({ params: { title, uri: pageAddress(currentContractId, url) }, pageParams: detailPage });
    }
    tagClick({ categorieclic: 'Recommandation_telephones', nomclic: 'Selectionne_pour_moi' });
  }

  return (
    <Box flat fullheight chevron="corner" testId={`recommendedTerminal-${index}`} onClick={open}>
      <BoxContent style={[cardStyles.spread, styles.slideContent]}>
        {!!etiquetteAnimCo && <SliderItemlabel terminal={terminal} />}
        {!!nom && (
          <Title level="SIX" typo="has-text-centered">
            {nom}
          </Title>
        )}
        {!!image && <Image src={imageAddress(image)} width="100%" height={150} />}
        <Figures terminal={terminal} />
      </BoxContent>
    </Box>
  );
}

/** The phones that the operator suggests for the current line's renewal. */
export const EquipmentMobileRecommendedTerminals = observer(function EquipmentMobileRecommendedTerminals() {
  const { currentContractId, detail, isAwaited } = useStores().myLinesStore;
  const terminals = terminalsToShow(detail('phones').value ?? [], isIOS);
  if (isAwaited('phones')) return <SkeletonBoxes heights={[20, 373]} />;
  if (terminals.length === 0) return null;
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
          <View key={terminal.gencode ?? index} style={styles.slide}>
            <SliderItemContent terminal={terminal} currentContractId={currentContractId} index={index} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -pageMargin },
  row: { paddingHorizontal: pageMargin, gap: SpacerSize.THREE },
  // Two fit on a phone, and the edge of a third shows that the row scrolls.
  slide: { width: 160 },
  // Pictures and prices stay in line, whether or not a sticker stands above.
  slideContent: { justifyContent: 'flex-end' },
  figures: { alignItems: 'center', minHeight: 96 },
  centred: { alignSelf: 'center' },
});
