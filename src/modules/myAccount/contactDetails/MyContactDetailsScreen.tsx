/*
 * Gathers the customer's identity, contact number, emails and addresses, each in a block that
 * reads the stores itself and decides whether it shows or can be edited. The blocks wait for the
 * account in `AccountSwitch`; edits open web pages. The link to the contact preferences stands
 * outside the switch, so it doesn't depend on the account being loaded.
 */
import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { getTypeCompteClient } from '@/core/utils/accountKind';
import { IconName, Link, Text } from '@/design/app';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { AccountSwitch } from '../components/AccountSwitch';
import { DetailCard, Group } from '../components/Card';
import { useVisit } from '../useVisit';
import { t } from '../wording.fr';
import { BillingAddress } from './BillingAddress';
import { InstallAdresses } from './InstallAdresses';
import { MyIdentity } from './MyIdentity';

const pageParams = {
  page: 'Liste_infos_perso',
  pageCategorie: 'Information',
  parcours: 'Info_perso_hub',
  univers: 'Compte_info_perso',
};

const ContactNumber = observer(function ContactNumber() {
  const { lineSelectoreStore, myAccountStore } = useStores();
  const { isQuillonCCCEnabled } = useFlag('ENABLE_QUILLON_CCC');
  // Eligibility matters only under the toggle, so it is asked for only then; `retry` repeats the
  // request from the error below.
  const retry = useVisit(myAccountStore.fetchChangeContactNumberEligibility, isQuillonCCCEnabled);
  const openPage = useWebView();
  const title = t('modules.myAccount.myContactNumberTitle');
  const { userRight } = lineSelectoreStore;
  // With the toggle on, eligibility alone decides, even for a holder. With it off, being the
  // holder decides.
  const isChangeable = isQuillonCCCEnabled
    ? myAccountStore.isEligibleToChangeContactNumber
    : userRight === UserRight.HOLDER;
  // Explains why there is no pencil, and only where the holder rule is what removed it. Toggle off
  // and a right other than holder: the note shows. Toggle on, or right not yet known: no note,
  // since the reason would be wrong or premature.
  const isForHolder = !isQuillonCCCEnabled && !isChangeable && !!userRight;
  const change = () => void openPage({ params: { uriKey: 'changeUserContactNumber', title }, pageParams });
  const hasLostNumbers = myAccountStore.hasLostContacts('telephones');
  // Used only when there is no number to show; it tells a number that was lost from one that was
  // never there, as far as the store reports it.
  const none = t(`modules.myAccount.${hasLostNumbers ? 'myContactLostNumber' : 'myContactNoNumber'}`);

  return (
    <Group title={title}>
      {isQuillonCCCEnabled && myAccountStore.numberEligibility.hasFailed && (
        <ErrorNotification title={t('modules.myAccount.errors.numberEligibility')} onRetry={retry} />
      )}
      <DetailCard
        lines={[myAccountStore.contactNumber || none]}
        onClick={isChangeable ? change : undefined}
      />
      {isForHolder && <Text level="TWO">{t('modules.myAccount.myContactNumberOfHolder')}</Text>}
    </Group>
  );
});

/**
 * Unlike the contact number, these emails can be changed without any check of rights or
 * eligibility here. Each email is its card's key, so the list should hold no duplicates. With no
 * email, the title goes too.
 */
const KuboAdress = observer(function KuboAdress() {
  const { kuboEmails } = useStores().myAccountStore;
  const openPage = useWebView();
  const title = t('modules.myAccount.changeContactDetails.myMail');
  const change = () => void openPage({ params: { uriKey: 'changeUserId', title } });
  if (kuboEmails.length === 0) return null;
  return (
    <Group title={title}>
      {kuboEmails.map((email) => (
        <DetailCard key={email} lines={[email]} onClick={change} />
      ))}
    </Group>
  );
});

/** What the operator knows of the customer. Each change is made on a page of its site. */
export const MyContactDetailsScreen = observer(function MyContactDetailsScreen() {
  const { lineSelectoreStore, myAccountStore } = useStores();
  const { userRight } = lineSelectoreStore;
  const openPage = useWebView();
  // The variant is worked out from the contracts held at the time of rendering, while the tag is
  // bound to the mount; contracts that arrive later are not what the mount saw.
  usePageTag(
    { ...pageParams, pageVariante: `typeClient=${getTypeCompteClient(myAccountStore.contracts)}` },
    'mount',
  );

  function openPreferences() {
    const title = t('modules.myAccount.manageContactWebview');
    void openPage({ params: { uriKey: 'manageContactPreferences', title }, pageParams });
  }

  // The identity needs a confirmed holder, whereas the preferences link is hidden only for a
  // restricted right: while the right is unknown, the link shows and the identity does not.
  return (
    <Screen title={t('modules.myAccount.myContactDetailsTitle')} backTestID="myContactDetailsScreen">
      <AccountSwitch>
        {userRight === UserRight.HOLDER && <MyIdentity pageParams={pageParams} />}
        <ContactNumber />
        <KuboAdress />
        <BillingAddress pageParams={pageParams} />
        <InstallAdresses />
      </AccountSwitch>
      {userRight !== UserRight.RESTRICTED && (
        <Link iconName={IconName.NEW_TABBED_PAGE} onClick={openPreferences}>
          {t('modules.myAccount.manageContactPreferences')}
        </Link>
      )}
    </Screen>
  );
});
