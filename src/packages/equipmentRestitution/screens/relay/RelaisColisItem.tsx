import { StyleSheet, View } from 'react-native';

import {
  AccordionBody,
  AccordionHeader,
  AccordionItem,
  SpacerSize,
  Text,
} from '@/design/editions/restitution';

import { Stack } from '../../components/layout';
import { formatAddress, kilometresOf, slotsOf } from '../../rules';
import type { OpeningDay, RelayPoint } from '../../types';
import { t } from '../../wording.fr';

const texts = 'screens.DeliveryModesScreen.RelaisColis.components.item';

const OpeningHours = ({ days }: { days: OpeningDay[] }) => (
  <AccordionItem boxed>
    <AccordionHeader>
      <Text level="TWO">{t(`${texts}.times`)}</Text>
    </AccordionHeader>
    <AccordionBody>
      {days
        .filter(({ creneaux }) => creneaux)
        .map((day, index) => (
          <View key={index} style={styles.day}>
            <Text level="TWO">{day.jourSemaine}</Text>
            <Text level="TWO">{slotsOf(day).join('\n')}</Text>
          </View>
        ))}
    </AccordionBody>
  </AccordionItem>
);

export function RelaisColisItem({ relay, selected }: { relay: RelayPoint; selected: boolean }) {
  const { num, rue: street, cp: code, ville: city } = relay.adresse ?? {};
  const distance = kilometresOf(relay.distanceLocalisation);
  return (
    <Stack gap={SpacerSize.SMALLER}>
      <Text level="ONE" typo={['has-text-weight-semibold', selected && 'has-text-secondary']}>
        {relay.libelle || t(`${texts}.unnamed`)}
      </Text>
      <Text level="TWO">
        {formatAddress({ num, street, code, city })}
        {distance && `\n${t(`${texts}.distance`, { distance })}`}
      </Text>
      {relay.horairesHabituels && <OpeningHours days={relay.horairesHabituels} />}
    </Stack>
  );
}

const styles = StyleSheet.create({
  day: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: SpacerSize.SMALLER },
});
