import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { Icon, IconColor, IconName, IconSize, SpacerSize, Text, View } from '@/design/app';

import { BoxInternationalPrice } from '../components/BoxInternationalPrice';
import { ButtonWantMoreOptions } from '../components/ButtonWantMoreOptions';
import { useLineDetails } from '../useLineDetails';
import { useMyLinesPageTag } from '../useMyLinesPageTag';
import { allLibelleOtherOffer, getIncludedItem } from './includedItems';
import { t } from './wording.fr';

const texts = 'modules.myLines.mobileDetailsPackage.modalContent';

const CommercialCharacteristicItem = ({ item, isAwaited }: { item: string; isAwaited?: boolean }) => (
  <View style={styles.row}>
    <Icon name={IconName.CHECK} color={IconColor.INFO} size={IconSize.MEDIUM} />
    <View flexable>
      <Text skeleton={isAwaited} level="THREE">
        {item}
      </Text>
    </View>
  </View>
);

const drawItems = (items: string[], isAwaited?: boolean) =>
  items.map((item, index) => (
    <CommercialCharacteristicItem key={`${item}${index}`} item={item} isAwaited={isAwaited} />
  ));

/** What the current line's plan includes. */
export const PackageDetails = observer(function PackageDetails() {
  const { currentContract, currentOffers = [], detail, isAwaited } = useStores().myLinesStore;
  const { commercialCharacteristic, id, typeLine } = currentContract;
  const retry = useLineDetails(['offers']);
  useMyLinesPageTag('Details_de_mon_offre', typeLine);

  return (
    <>
      {detail('offers').hasFailed && <ErrorNotification title={t(`${texts}.error`)} onRetry={retry} />}
      {/* What options add stands among the plan's own allowances: these wait for it, and don't move later. */}
      {commercialCharacteristic &&
        drawItems(getIncludedItem([...commercialCharacteristic, ...currentOffers]), isAwaited('offers'))}
      <Text level="TWO" typo="has-text-weight-semibold">
        {t(`${texts}.mostOftheOfferTitle`)}
      </Text>
      {drawItems(allLibelleOtherOffer(commercialCharacteristic ?? []))}
      <View>
        <BoxInternationalPrice idContract={id} />
        {!!id && <ButtonWantMoreOptions idContract={id} typeLine={typeLine} />}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
});
