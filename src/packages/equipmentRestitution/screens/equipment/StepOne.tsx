import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { SpacerSize, Text, Title } from '@/design/editions/restitution';
import { useIsWebArea, useTags, useWindowDimensions } from '@/packages/kit';

import { LabelFailure, NotificationInfo } from '../../components/notifications';
import { resumeFromLabel } from '../../steps';
import { useStores } from '../../stores';
import { pageTag } from '../../tags';
import { t } from '../../wording.fr';
import { EquipmentInfos } from './EquipmentInfos';

const texts = 'screens.EquipmentsScreen.StepOne.Steps.step-one';

export const StepOne = observer(function StepOne() {
  const stores = useStores();
  const { mobile } = useWindowDimensions().is;
  const inColumns = useIsWebArea();
  useTags(pageTag('Liste_equipement_a_restituer'));

  return (
    <>
      {!mobile && <Title level="THREE">{t(`${texts}.title`)}</Title>}
      <LabelFailure onRetry={() => resumeFromLabel(stores)} />
      <NotificationInfo />
      <Text level="ONE">{t(`${texts}.subtitle`)}</Text>
      <View style={[styles.cards, inColumns && styles.columns]}>
        {stores.equipementsStore.equipments.map((equipment, index) => (
          <View key={index} style={inColumns && styles.column}>
            <EquipmentInfos equipment={equipment} />
          </View>
        ))}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  cards: { gap: SpacerSize.MEDIUM },
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  column: { flexBasis: 280, flexGrow: 1 },
});
