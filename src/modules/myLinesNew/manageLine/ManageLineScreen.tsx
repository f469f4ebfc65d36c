/*
 * Draws the page of the line selected in the store: its display name and user, then its facts,
 * then what can be done about it. LoadSwitch receives the failed, loading and empty states before
 * any of that content is shown, and the session reload serves as its retry. Only the last part is
 * handed the contract; the others take no props here.
 */
import { observer } from 'mobx-react-lite';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { View } from '@/design/app';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { DisplayNameOfLine } from '../cockpit/DisplayNameOfLine';
import { LineUser } from './LineUser';
import { ManageEquipmentAndSubscription } from './ManageEquipmentAndSubscription';
import { MyInformation } from './MyInformation';
import { manageText } from './wording.fr';

const page = {
  page: 'Gerer_ma_ligne',
  pageCategorie: 'Information',
  parcours: 'Gestion_ligne_hub',
  univers: 'Offre',
};

/** The current line's user, its facts, and all that can be done about its equipment and its subscription. */
export const ManageLineScreen = observer(function ManageLineScreen() {
  const { currentContract, hasFailed, storeStatus } = useStores().lineSelectoreStore;
  const reload = useSessionReload();
  usePageTag(page, 'focus');

  // The contract is tested again beside the switch because JSX children are evaluated before
  // LoadSwitch chooses what to show. Without that test, the last part would be created with no
  // contract.
  return (
    <Screen header="page" title={manageText('titleScreen')}>
      <LoadSwitch
        hasFailed={hasFailed}
        isLoading={storeStatus === StoreStatus.OFFLINE}
        isEmpty={!currentContract}
        errorTitle={manageText('error')}
        onRetry={reload}
      >
        <View>
          <DisplayNameOfLine />
          <LineUser />
        </View>
        <MyInformation />
        {currentContract && <ManageEquipmentAndSubscription contract={currentContract} />}
      </LoadSwitch>
    </Screen>
  );
});
