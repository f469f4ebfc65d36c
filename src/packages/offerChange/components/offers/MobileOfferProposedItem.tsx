/*
 * Draws the card of one proposed plan, with its name, prices, benefits, a link to the details and
 * a button to choose it. The card reads the shared offer store to know whether a choice is under
 * way, and hands the chosen plan to its caller through onSelect. The band and the sticker slot can
 * be kept empty so that neighbouring cards line up.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import {
  Box,
  BoxContent,
  BoxItem,
  BoxItemSize,
  Button,
  Divider,
  getColorStyle,
  Link,
  SpacerSize,
  Sticker,
} from '@/design/editions/offerChange';

import { useSolvantaTag } from '../../hooks/useFlags';
import { useJourney } from '../../hooks/useJourney';
import { useStore } from '../../stores';
import type { OfferProposedStore } from '../../stores/OfferProposedStore';
import { t } from '../../wording.fr';
import { MonthlyPrice, Panel, Strong, TextSkeleton } from '../layout';
import { Benefits } from './Benefits';

const texts = 'components.MobileOfferProposedCards.MobileOfferProposedItem';

interface ItemProps {
  offer: OfferProposedStore;
  /** It is the recommended one. */
  isMain?: boolean;
  /** No other card stands beside it, so it keeps no room for what only those have. */
  isAlone?: boolean;
  /**
   * The card only reports the plan; what choosing means is left to the caller.
   */
  onSelect: (offer: OfferProposedStore) => unknown;
}

/**
 * The lengths also serve as keys, so they must stay distinct.
 */
export const MobileOfferProposedItemSkeleton = () => (
  <Panel style={styles.placeholder}>
    {[40, 24, 16, 48, 32].map((length) => (
      <TextSkeleton key={length} length={length} typo="has-text-centered" />
    ))}
  </Panel>
);

/**
 * The struck price appears only when it differs from the new one: 20 then 15 shows both, 15 and 15
 * shows a single price. A price of 0 or a missing one shows nothing.
 */
const Prices = ({ newPrice, oldPrice }: Pick<OfferProposedStore, 'newPrice' | 'oldPrice'>) => (
  <View style={styles.prices}>
    {!!oldPrice && oldPrice !== newPrice && (
      <MonthlyPrice amount={oldPrice} level={7} striked align="ALIGNED_CENTER" />
    )}
    {!!newPrice && <MonthlyPrice amount={newPrice} level={4} />}
  </View>
);

export const MobileOfferProposedItem = observer(function MobileOfferProposedItem({
  offer,
  isMain,
  isAlone,
  onSelect,
}: ItemProps) {
  // The button shows its loading state only on the card whose id matches the selected plan while a
  // choice is running, so the other cards stay still.
  const offerStore = useStore('offerStore');
  const { goTo } = useJourney();
  const { showSolvantaTag } = useSolvantaTag(offer.id);

  // The plan is selected in the store before the move, so the selection is already set when the
  // details screen opens. The slug identifies it in both places.
  function seeDetails() {
    offerStore.setSelectedOffer(offer.slug);
    goTo('OfferDetailScreen', { offerSlug: offer.slug });
  }

  // A card with neighbours renders the band and the sticker slot even when they are empty; a lone
  // card renders them only when they have content. A lone card that is the main one therefore
  // still gets its band.
  return (
    <Box testId={`offer-${offer.id}`}>
      {(isMain || !isAlone) && (
        <View style={[styles.band, isMain && styles.mainBand]}>
          {isMain && (
            <Strong level="THREE" centered inverted>
              {t(`${texts}.package-title`).toUpperCase()}
            </Strong>
          )}
        </View>
      )}
      <BoxContent style={styles.content}>
        <BoxItem size={BoxItemSize.MEDIUM}>
          <Strong level="ONE" centered role="heading">
            {offer.name.toUpperCase()}
          </Strong>
        </BoxItem>
        {(showSolvantaTag || !isAlone) && (
          <View style={styles.sticker}>
            <View>
              {showSolvantaTag && <Sticker small>{t('screens.OfferDetailScreen.solvanta')}</Sticker>}
            </View>
          </View>
        )}
        <Divider />
        <Prices newPrice={offer.newPrice} oldPrice={offer.oldPrice} />
        <View style={styles.benefits}>
          <Benefits benefits={offer.listOfBenefits} fromProposedOfferScreen />
        </View>
        <Link typo="has-text-centered" onClick={seeDetails}>
          {t(`${texts}.see-more-details`)}
        </Link>
        <Button
          variant="SECONDARY"
          loading={offerStore.isChoosing && offerStore.selectedOffer?.id === offer.id}
          onClick={() => onSelect(offer)}
        >
          {t(`${texts}.choose-package`)}
        </Button>
      </BoxContent>
    </Box>
  );
});

/**
 * The minimum heights of the band and the sticker keep their room when nothing is inside. The
 * benefits grow to take the spare height, which pushes the link and button to the bottom of the
 * card.
 */
const styles = StyleSheet.create({
  placeholder: { minHeight: 300 },
  band: { minHeight: 28, justifyContent: 'center', borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  mainBand: { backgroundColor: getColorStyle('TERTIARY') },
  content: { gap: 14, paddingTop: SpacerSize.SMALL },
  sticker: { minHeight: 24, alignItems: 'center' },
  prices: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: SpacerSize.MEDIUM },
  benefits: { flexGrow: 1, justifyContent: 'center' },
});
