import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { useStores } from '@/core/stores';
import { Text, Title } from '@/design/app';
import { useAppState } from '@/screenHelpers/session/useAppState';

import { dayOf, timeSlotOf } from '../../rules';
import { t } from '../../wording.fr';

const texts = 'modules.uberization.onTheWay';

export const RDVDetails = observer(function RDVDetails() {
  const { isLoading, routeParams } = useStores().uberizationStore;
  const { dateRdv, dateFinRdv } = routeParams;
  // Draws it anew for whoever comes back on another day.
  useAppState();
  const timeSlot = ` ${dateRdv ? timeSlotOf(dateRdv, dateFinRdv) : ''}`;
  // A visit that nobody has ended yet may be yesterday's.
  const isToday = !dateRdv || dayOf(dateRdv) === dayOf(new Date().toISOString());
  const time = isToday ? t(`${texts}.rdvTime`, { timeSlot }) : dayOf(dateRdv) + timeSlot;
  return (
    <>
      <Title level="TWO" testId="uberizationOnTheWayRdvDetailTitle">
        {t(`${texts}.rdvDetailTitle`)}
      </Title>
      <View>
        <Text testId="uberizationOnTheWayRdvTimeLabel">{t(`${texts}.rdvTimeLabel`)}</Text>
        <Title level="FIVE" skeleton={isLoading} testId="uberizationOnTheWayRdvTime">
          {isLoading ? t(`${texts}.rdvTimeLabel`) : time}
        </Title>
      </View>
    </>
  );
});
