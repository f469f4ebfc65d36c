/*
 * Shows the appointment alone for a repair and, for any other visit, two tabs to switch between
 * the appointment and the offer. The index of the chosen tab is held in the box and drives both
 * the tab bar and the content below it.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { useStores } from '@/core/stores';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { Tab, TabList, Tabs, Text, Title } from '@/design/app';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { isRepair } from '../../rules';
import { getPageParams } from '../../tags';
import { t } from '../../wording.fr';
import { VisitBox } from '../VisitHero';
import { MyAppointmentTab } from './MyAppointmentTab';

/**
 * The order counts: index 1 is tested below as the offer. The names are also part of the text
 * keys.
 */
const tabs = ['myAppointment', 'myOffer'];

const MyOfferTab = observer(function MyOfferTab() {
  const { lineNumber, libelleOffre } = useStores().uberizationStore.routeParams;
  // The component is mounted when its tab is chosen, so a tag bound to mounting goes with the
  // opening of the tab, not of the whole screen.
  usePageTag(getPageParams('Mon_offre', 'RAC'), 'mount');
  return (
    <View>
      {!!lineNumber && <Title level="FIVE">{nationalizeAndSpace(lineNumber)}</Title>}
      <Text>{libelleOffre}</Text>
    </View>
  );
});

/** The slot and, for a connection, the offer beside it. */
export const OverlapBottomBox = observer(function OverlapBottomBox() {
  // Tested together with the index below, so the appointment is shown if the visit turns out to be
  // a repair while the second tab is chosen.
  const hasTabs = !isRepair(useStores().uberizationStore.routeParams);
  const [activeIndex, setActiveIndex] = useState(0);
  return (
    <VisitBox>
      {hasTabs && (
        <Tabs activeIndex={activeIndex}>
          <TabList>
            {tabs.map((name, index) => (
              <Tab
                key={name}
                label={t(`modules.uberization.details.tabs.${name}.title`)}
                onClick={() => setActiveIndex(index)}
              />
            ))}
          </TabList>
        </Tabs>
      )}
      {hasTabs && activeIndex === 1 ? <MyOfferTab /> : <MyAppointmentTab />}
    </VisitBox>
  );
});
