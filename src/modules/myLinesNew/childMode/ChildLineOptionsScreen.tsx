import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { Screen } from '@/components/screen/Screen';
import { amountOf } from '@/core/gateway/failedItems';
import {
  Box,
  BoxContent,
  Icon,
  IconName,
  Price,
  PriceLevel,
  Section,
  SpacerSize,
  Tag,
  Text,
  Title,
  View,
} from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';

import { useOptionsChildMode } from './useOptionsChildMode';
import type { ChildOption } from './useOptionsChildMode';
import { childText } from './wording.fr';

const picture = require('@/assets/backgrounds/childMode.webp') as ImageSource;

const text = (name: string) => childText(`childLineOptions.${name}`);

/** What an option costs, unless that failed. */
function OptionPrice({ offer }: { offer: ChildOption }) {
  const price = amountOf(offer, 'montantPayeTTC');
  if (price === undefined) return null;
  return price ? (
    <Price amount={price} level={PriceLevel.FIVE} period="mois" />
  ) : (
    <Text level="TWO">{text('optionCard.free')}</Text>
  );
}

const ChildLineOptionCard = ({
  offer,
  onClick,
}: {
  offer: ChildOption;
  onClick: (offer: ChildOption) => void;
}) => (
  <Box onClick={() => onClick(offer)}>
    <BoxContent style={styles.card}>
      <View style={styles.row}>
        <View backgroundColor="MAIN_FADE" style={styles.mark}>
          <Icon name={IconName.SAMPLES} color="MAIN" />
        </View>
        <View flexable style={styles.start}>
          <Text level="TWO" typo="has-text-weight-semibold" numberOfLines={2}>
            {offer.libelleCommercial}
          </Text>
          <OptionPrice offer={offer} />
        </View>
      </View>
      {!!offer.short_description && (
        <Text level="THREE" numberOfLines={3}>
          {offer.short_description}
        </Text>
      )}
      {offer.isAwaited && (
        <Text skeleton level="THREE">
          {'*'.repeat(40)}
        </Text>
      )}
      {offer.statut === 'ACTIVE' && (
        <View style={styles.start}>
          <Tag
            small
            variant="SUCCESS"
            iconName={IconName.CHECK_CIRCLE}
            label={text('optionCard.optionEnabled')}
          />
        </View>
      )}
    </BoxContent>
  </Box>
);

/** Every option of a child's line, with its price and its state. */
export const ChildLineOptionsScreen = observer(function ChildLineOptionsScreen() {
  const { additionnalOfferItems, handleGoToWebview, hasFailed, retry } = useOptionsChildMode();
  return (
    <Screen title={text('title')} padded={false}>
      <Section backgroundSrc={picture} style={styles.page}>
        <Title level="FOUR">{text('subTitle')}</Title>
        {hasFailed && <ErrorNotification title={childText('masteryOfUsage.options.error')} onRetry={retry} />}
        {additionnalOfferItems.map((offer, index) => (
          <ChildLineOptionCard key={`${offer.idOffre}${index}`} offer={offer} onClick={handleGoToWebview} />
        ))}
      </Section>
    </Screen>
  );
});

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: SpacerSize.FOUR },
  card: { gap: SpacerSize.THREE },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.FOUR },
  mark: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SpacerSize.TWO,
  },
  start: { alignItems: 'flex-start' },
});
