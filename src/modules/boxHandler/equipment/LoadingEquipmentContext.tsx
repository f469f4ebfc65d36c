import { observer } from 'mobx-react-lite';
import { createContext, use } from 'react';
import type { ReactNode } from 'react';

import { useStores } from '@/core/stores';

import { ReadSwitch } from '../components/ReadSwitch';
import type { ApiCall } from '../hooks/useApiCall';

/** The reads of the devices, which the tabs share. */
export const LoadingEquipmentContext = createContext<ApiCall | undefined>(undefined);

/** Shows its children once the box has listed its devices. */
export const EquipmentSwitch = observer(function EquipmentSwitch(props: {
  skeleton?: ReactNode;
  children: ReactNode;
}) {
  const call = use(LoadingEquipmentContext)!;
  return <ReadSwitch call={call} isKnown={useStores().dataStore.areHostsKnown} {...props} />;
});
