/*
 * Draws the main card of a line: its plan, commitment, price, address if it is a box, and the
 * buttons that suit its kind. Nearly everything comes from the `contract` prop; the stores serve
 * only to find the reconstructed data label. The card picks a button list by kind of line and
 * hands it the id, while each list decides for itself what the user's rights allow.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { InstallationAddress } from '@/core/types/person';
import { isMobile } from '@/core/utils/lineTypes';
import {
  Box,
  BoxContent,
  Link,
  Price,
  PriceLevel,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  TypographyBold,
} from '@/design/app';
import { navigate } from '@/navigation/navigate';

import type { Contract } from '../models/Contract';
import { EnumPricePackage, myLineNavigationScreenList } from '../routeNames';
import { t } from '../wording.fr';
import { ButtonListBox4G5G } from './ButtonListBox4G5G';
import { ButtonListKubo } from './ButtonListKubo';
import { ButtonListMobilePlan } from './ButtonListMobilePlan';
import { cardStyles } from './cardStyles';

const texts = 'modules.myLines.offer';

interface CardDetailsProps {
  contract: Contract;
  /** Where the line is, if it is at one place. */
  address: Maybe<InstallationAddress>;
  isElligibleToFiber: boolean;
}

/** What a line's price includes already; empty when there is nothing to say. */
function inclusionsOf({ hasDiscounts, discountSum, discountSumFormatted, kuboDeviceSubscription }: Contract) {
  // Stays falsy without a device subscription, so that the filter below drops it.
  const device =
    kuboDeviceSubscription && t(`${texts}.price.include-kubo`, { included: kuboDeviceSubscription.label });
  // The number is tested and the formatted text is shown; a sum of 0 gives no sentence even if
  // `hasDiscounts` is true.
  const discount =
    hasDiscounts && discountSum > 0 && t(`${texts}.price.include`, { included: discountSumFormatted });
  // Filtering before joining avoids stray spaces: "A" and "B" give "A B", "B" alone gives "B", and
  // nothing gives an empty string, which hides the text on the card.
  return [device, discount].filter(Boolean).join(' ');
}

/**
 * Opens the price modal on its price segment. The line type goes along, which
 * `ButtonListMobilePlan` does not send when it opens the package segment.
 */
function showPrice({ typeLine }: Contract) {
  const activeIndex = EnumPricePackage.SEGMENT_PRICE;
  navigate(myLineNavigationScreenList.MODAL_PRICE_SCREEN, { activeIndex, typeLine });
}

/** A line's plan, what it costs, and what can be changed about it. */
export const CardDetails = observer(function CardDetails(props: CardDetailsProps) {
  const { contract, address, isElligibleToFiber } = props;
  const { lineSelectoreStore, myLinesStore } = useStores();
  const { contractEndDate, id, is4Gor5GKey, isBox4G5G, isContractEnded, isKubo, typeLine } = contract;
  // Whether the line is a mobile one is judged on the line selector's current contract, not on the
  // `contract` prop. For other lines, or when the store has no label, the title falls back to
  // `offerLabel`.
  const reconstructed = isMobile(lineSelectoreStore.currentContract)
    ? myLinesStore.calculateReconstructedDataLabel
    : undefined;
  // Computed before the markup because it is used twice there: to decide whether the text is
  // drawn, and as the text. The price block around it depends on `offerTotalPrice` being defined,
  // so a price of 0 is still shown.
  const inclusions = inclusionsOf(contract);
  return (
    <Box>
      <BoxContent style={cardStyles.apart}>
        <View style={cardStyles.close}>
          {is4Gor5GKey && <Text level={TextLevels.TWO}>{contract.phoneNumber}</Text>}
          <Title level={TitleLevels.FOUR}>{reconstructed ?? contract.offerLabel}</Title>
          <Text level={TextLevels.TWO}>
            {isContractEnded
              ? t(`${texts}.contract.notCommitted`)
              : t(`${texts}.contract.committed`, { date: contractEndDate })}
          </Text>
        </View>
        {contract.offerTotalPrice !== undefined && (
          <View style={cardStyles.close}>
            <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
              {t(`${texts}.price.at`)}
            </Text>
            <View style={cardStyles.price}>
              <Price amount={contract.offerTotalPrice} level={PriceLevel.FOUR} period="mois" />
            </View>
            {!!inclusions && <Text level={TextLevels.TWO}>{inclusions}</Text>}
          </View>
        )}
        <Link onClick={() => showPrice(contract)}>{t(`${texts}.cta.showDetailOfPrice`)}</Link>
        {(isKubo || isBox4G5G) && address && (
          <View>
            <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
              {t(`${texts}.address.title`)}
            </Text>
            <Text level={TextLevels.TWO}>{address.adresse1}</Text>
            <Text level={TextLevels.TWO}>{`${address.codePostal ?? ''} ${address.ville ?? ''}`}</Text>
          </View>
        )}
        {contract.isMobile && (
          <ButtonListMobilePlan contractId={id} typeLine={typeLine} isKey4Gor5G={is4Gor5GKey} />
        )}
        {isKubo && (
          <ButtonListKubo contractId={id} typeLine={typeLine} isElligibleToFiber={isElligibleToFiber} />
        )}
        {isBox4G5G && <ButtonListBox4G5G contractId={id} />}
      </BoxContent>
    </Box>
  );
});
