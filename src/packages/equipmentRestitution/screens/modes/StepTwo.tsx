import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { StoreStatus } from '@/core/StoreStatus';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { SpacerSize, Title } from '@/design/editions/restitution';
import { useIsWebArea } from '@/packages/kit';

import { Errors } from '../../components/Errors';
import { HasReturnLinkNotification, LabelFailure } from '../../components/notifications';
import { fetchModes } from '../../steps';
import { useStores } from '../../stores';
import { t } from '../../wording.fr';
import { DeliveryModes } from './DeliveryModes';

export const StepTwo = observer(function StepTwo() {
  const stores = useStores();
  const { status, deliveryModesOrdered } = stores.deliveryModesStore;
  const isWebArea = useIsWebArea();
  if (status === StoreStatus.LOADING) return <SkeletonBoxes heights={[88, 88, 88]} />;
  if (status === StoreStatus.ERROR) return <Errors onRetry={() => fetchModes(stores)} />;

  const title = <Title level="THREE">{t('screens.DeliveryModesScreen.StepTwo.title')}</Title>;
  return (
    <>
      {isWebArea && title}
      <HasReturnLinkNotification />
      <LabelFailure onRetry={stores.returnLabelStore.fetchDataReturnLabel} />
      {!isWebArea && title}
      <View style={styles.cards}>
        {deliveryModesOrdered.map((mode, index) => (
          <DeliveryModes key={index} deliveryMode={mode} />
        ))}
      </View>
    </>
  );
});

const styles = StyleSheet.create({ cards: { gap: SpacerSize.SMALL } });
