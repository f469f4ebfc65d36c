/*
 * Shows the login email and a password row, each with its own way to change it: the login on a web
 * page, the password in the forgotten-password flow. Two toggles and an eligibility answer decide
 * whether the login can be edited. Only the email card waits for the account, so the password can
 * be changed even when the account fails to load.
 */
import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { tWithConditions } from '@/core/wording/t';
import { Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { AccountSwitch } from '../components/AccountSwitch';
import { DetailCard, Group } from '../components/Card';
import { useVisit } from '../useVisit';
import { t } from '../wording.fr';

const pageParams = {
  page: 'Liste_identifiants_connexion',
  pageCategorie: 'Information',
  parcours: 'Identifiants_hub',
  univers: 'Compte_info_perso',
};

/**
 * Reuses the forgotten-password navigator for a signed-in customer; the parameters switch off its
 * onboarding but keep its end modal. The title is looked up on each press, not when the module
 * loads.
 */
function changePassword() {
  const params = {
    displayOnboarding: false,
    skipEndModal: false,
    tag: {
      categorieclic: 'Mdp_oublie',
      pagevariante: '[variante=Mdp_oublie]',
      parcours: 'Mot_de',
      univers: 'MyAccount',
    },
    title: t('modules.myAccount.changePswdTitle'),
  };
  navigate(RootScreens.FORGOTTEN_PWD_NAVIGATOR, params);
}

export const MyCredentialsScreen = observer(function MyCredentialsScreen() {
  const { myAccountStore } = useStores();
  const { isHolder } = useProfileRights();
  const { isQuillonCCCEnabled, isWebviewModifyContactEnabled } = useFlag(
    'ENABLE_WEBVIEW_MODIFY_CONTACT',
    'ENABLE_QUILLON_CCC',
  );
  // Eligibility plays a part only under this toggle, so nothing is requested without it.
  const retry = useVisit(myAccountStore.fetchEligibilityChangeMail, isQuillonCCCEnabled);
  const openPage = useWebView();
  usePageTag(pageParams, 'mount');

  // The web page toggle is required in every case. Web page off: no pencil. Web page on, Quillon
  // off: pencil without a check. Both on: the pencil depends on the eligibility answer, and is
  // absent until that is positive.
  const isChangeable =
    isWebviewModifyContactEnabled && (!isQuillonCCCEnabled || myAccountStore.eligibilityChangeMail);
  // A failed check is reported only where its answer would have counted. With the web page toggle
  // off, the login could not be changed anyway, so the error and its retry stay hidden.
  const isInDoubt =
    isWebviewModifyContactEnabled && isQuillonCCCEnabled && myAccountStore.mailEligibility.hasFailed;

  function changeLogin() {
    // Delegated and restricted customers have a page of their own, so the right picks the address
    // key; the title is the same for both.
    const uriKey = isHolder ? 'changeUserIdContact' : 'changeUserIdContactDelegatedOrRestricted';
    void openPage({ params: { uriKey, title: t('modules.myAccount.changeLoginWebviewTitle') }, pageParams });
  }

  return (
    <Screen title={t('modules.myAccount.myCredentialsTitle')} backTestID="myIdentifiants">
      <Group title={tWithConditions('modules.myAccount.credentialTitle', isHolder)}>
        {isInDoubt && (
          <ErrorNotification title={t('modules.myAccount.errors.mailEligibility')} onRetry={retry} />
        )}
        <AccountSwitch>
          <DetailCard
            lines={[myAccountStore.contactEmail?.email]}
            onClick={isChangeable ? changeLogin : undefined}
          />
        </AccountSwitch>
      </Group>
      <Group title={t('modules.myAccount.pswdTitle')}>
        <DetailCard
          lines={[t('modules.myAccount.fakePswd')]}
          aria-label={t('modules.myAccount.changePswdTitle')}
          onClick={changePassword}
        />
        <Text level="TWO">{t('modules.myAccount.pwdInfo')}</Text>
      </Group>
    </Screen>
  );
});
