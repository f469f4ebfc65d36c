import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { getPuk } from '../helpers/getPuk';
import { useMyLinesPageTag } from '../useMyLinesPageTag';
import { LineDetailScreen } from './LineDetailScreen';
import { ManageBox } from './ManageBox';
import { setupSections } from './setupSections';
import { t } from './wording.fr';

/** The settings of the current line, and where each is changed. Only a link leads here. */
export const ManageAndSetupLineScreen = observer(function ManageAndSetupLineScreen() {
  const stores = useStores();
  const { distantConfigStore, lineSelectoreStore, myLinesStore } = stores;
  const { currentContract: contract, detail, fullName, kuboEmail } = myLinesStore;
  const client = useProvidedGraphClient();
  const flags = useFlag(
    'ENABLE_BLOCKED_CALLS',
    'ENABLE_WEBVIEW_USER_RIGHT',
    'ENABLE_WEBVIEW_MODIFY_LINE_USER',
  );
  useMyLinesPageTag('Gerer_ma_ligne', contract.typeLine);

  const sections = setupSections({
    ...flags,
    contract,
    fullName,
    kuboEmail,
    isRestricted: lineSelectoreStore.userRight === UserRight.RESTRICTED,
    simCard: getPuk(contract.id ?? '', distantConfigStore),
  });

  return (
    <LineDetailScreen title={t('modules.myLines.manageAndSetup.title')}>
      {detail('userLine').hasFailed && (
        <ErrorNotification
          title={t('modules.myLines.manageAndSetup.mobile.whoUseMyLine.error')}
          onRetry={() => myLinesStore.loadDetails({ stores, client }, ['userLine'])}
        />
      )}
      {sections.map((box) => (
        <ManageBox key={box.title} box={box} profileRights={contract.profileRights} />
      ))}
    </LineDetailScreen>
  );
});
