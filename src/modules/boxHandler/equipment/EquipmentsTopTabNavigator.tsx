import { observer } from 'mobx-react-lite';

import { TopTabs } from '@/components/screen/TopTabs';

import { useGetEquipments, useRefreshEquipments } from '../hooks/useGetEquipments';
import { EthernetViewScreen } from './EthernetViewScreen';
import { ListViewScreen } from './ListViewScreen';
import { LoadingEquipmentContext } from './LoadingEquipmentContext';
import { WifiViewScreen } from './WifiViewScreen';
import { t } from './wording.fr';

const texts = 'modules.boxHandler.equipments';

export const EquipmentsTopTabNavigator = observer(function EquipmentsTopTabNavigator() {
  const call = useRefreshEquipments(useGetEquipments());
  return (
    <LoadingEquipmentContext value={call}>
      <TopTabs
        title={t(`${texts}.title`)}
        tabs={[
          { name: 'ListView', title: t(`${texts}.list`), screen: <ListViewScreen /> },
          { name: 'WifiView', title: t(`${texts}.wifi`), screen: <WifiViewScreen /> },
          { name: 'EthernetView', title: t(`${texts}.ethernet`), screen: <EthernetViewScreen /> },
        ]}
      />
    </LoadingEquipmentContext>
  );
});
