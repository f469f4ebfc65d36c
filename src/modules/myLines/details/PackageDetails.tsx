import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { getXBenchValue } from '@/core/config/environments';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { Icon, IconColor, IconName, IconSize, SpacerSize, Text, View } from '@/design/app';

import { BoxInternationalPrice } from '../components/BoxInternationalPrice';
import { ButtonWantMoreOptions } from '../components/ButtonWantMoreOptions';
import { useMyLinesPageTag } from '../useMyLinesPageTag';
import { allLibelleOtherOffer, getIncludedItem } from './includedItems';
import { t } from './wording.fr';

const texts = 'modules.myLines.mobileDetailsPackage.modalContent';

const CommercialCharacteristicItem = ({ item }: { item: string }) => (
  <View style={styles.row}>
    <Icon name={IconName.CHECK} color={IconColor.INFO} size={IconSize.MEDIUM} />
    <View flexable>
      <Text level="THREE">{item}</Text>
    </View>
  </View>
);

const drawItems = (items: string[]) =>
  items.map((item, index) => <CommercialCharacteristicItem key={`${item}${index}`} item={item} />);

/** Says that what the line's options add to the plan is missing. */
function MissingOffers() {
  const { authStore, benchStore, kaleon, myLinesStore } = useStores();
  const client = useProvidedGraphClient();
  const retry = () =>
    myLinesStore
      .fetchProductsAndRecommendedOptions(client, kaleon, getXBenchValue(benchStore), authStore.idPerson)
      .catch((error: unknown) => kaleon.traceError(error, 'PackageDetails'));
  return <ErrorNotification title={t(`${texts}.error`)} onRetry={retry} />;
}

/** What the current line's plan includes. */
export const PackageDetails = observer(function PackageDetails() {
  const { currentContract, currentOffers = [], failedDetails } = useStores().myLinesStore;
  const { commercialCharacteristic, id, typeLine } = currentContract;
  useMyLinesPageTag('Details_de_mon_offre', typeLine);

  return (
    <>
      {failedDetails.includes('offers') && <MissingOffers />}
      {commercialCharacteristic &&
        drawItems(getIncludedItem([...commercialCharacteristic, ...currentOffers]))}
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
