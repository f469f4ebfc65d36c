import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { Divider } from '@/design/app';
import { AppointmentTypeEnum } from '@/modules/uberization';

import { Fold } from '../components/pieces';
import { ToolPage } from '../components/ToolPage';
import { ApiConfig } from './ApiConfig';
import { Either } from './controls';
import { TestNotification } from './TestNotification';

const ToggleMock = observer(function ToggleMock() {
  const store = useStores().uberizationStore;
  return (
    <Either
      caption="Switch between Mock or API"
      labels={['MOCK', 'API']}
      isFirst={store.mockActivated}
      onPress={() => store.setMockActivated()}
    />
  );
});

const ToggleEnv = observer(function ToggleEnv() {
  const store = useStores().uberizationStore;
  return (
    <Either
      caption="Switch between Smartfix DEV or PROD"
      labels={['DEV', 'PROD']}
      isFirst={store.isApiUriDev}
      onPress={(isDev) => store.setConfigApi(isDev ? 'DEV' : 'PROD')}
    />
  );
});

const ToggleAppointmentType = observer(function ToggleAppointmentType() {
  const store = useStores().uberizationStore;
  const { CONNECTION, SAV } = AppointmentTypeEnum;
  return (
    <Either
      caption="Switch between RACC or SAV"
      labels={['RACC', 'SAV']}
      isFirst={store.mockType === CONNECTION}
      onPress={(isConnection) => store.setMockType(isConnection ? CONNECTION : SAV)}
    />
  );
});

const Notifications = () => (
  <Fold open id="ONE" title="Notifications">
    <TestNotification />
  </Fold>
);

const MockOrApi = observer(function MockOrApi() {
  const { mockActivated } = useStores().uberizationStore;
  return (
    <Fold open id="ONE" title="Mock or API">
      <ToggleMock />
      {mockActivated ? <ToggleAppointmentType /> : <ToggleEnv />}
      <Divider />
      <ApiConfig />
    </Fold>
  );
});

/** Brings about a technician's visit in any state, without booking one. */
export const DeveloperUberizationScreen = () => (
  <ToolPage>
    <Notifications />
    <MockOrApi />
  </ToolPage>
);
