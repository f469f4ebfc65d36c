import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { getUrl } from '@/core/config/urls';
import { useStores } from '@/core/stores';
import type { TagFields } from '@/core/tags/pageVariables';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { DetailCard, Group } from '../components/Card';
import { nameWithCivility } from '../texts';
import { useFetch } from '../useVisit';
import { t } from '../wording.fr';

/** The holder's name. It is changed on the operator's page, which closes by itself once that is done. */
export const MyIdentity = observer(function MyIdentity({ pageParams }: { pageParams: TagFields }) {
  const { myAccountStore, webviewStore } = useStores();
  const refresh = useFetch(myAccountStore.refreshCivilityAndCompanyName);
  const openPage = useWebView();

  function closeAtTheEnd(url: string) {
    if (url === getUrl({ key: 'personalInfo' }).url) webviewStore.close();
  }

  const watch = (onChangeUrl: typeof closeAtTheEnd | null) =>
    runInAction(() => (webviewStore.onChangeUrl = onChangeUrl));

  function handlePersonalInformation() {
    watch(closeAtTheEnd);
    void openPage({
      params: { uriKey: 'myIdentity', title: t('modules.myIdentity.myIdentityWebview') },
      pageParams,
      onClose: () => watch(null),
    });
  }

  return (
    <Group title={t('modules.myAccount.myIdentityTitle')}>
      {myAccountStore.identity.hasFailed && (
        <ErrorNotification title={t('modules.myAccount.errors.identity')} onRetry={refresh} />
      )}
      <DetailCard
        lines={[myAccountStore.companyName, nameWithCivility(myAccountStore)]}
        onClick={handlePersonalInformation}
      />
    </Group>
  );
});
