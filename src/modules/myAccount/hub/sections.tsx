/*
 * Draws the entry cards of the account hub, grouped in boxes. A card either moves to a screen of
 * the app or opens a web page; for contracts and orders a flag chooses between the two. Where a
 * click is reported, `sendTagClic` runs before the move. Only `SecondSection` is an observer,
 * since it alone reads a store.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { UriKey } from '@/core/config/tables/uri';
import { useStores } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { Box, IconName, SpacerSize } from '@/design/app';
import { Pressable } from '@/design/components/Pressable';
import { navigate } from '@/navigation/navigate';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { arrow, Bold, IconRow } from '../components/Card';
import { t } from '../wording.fr';

/**
 * Takes the end of a wording key: `text('myOrders')` reads `modules.myAccount.myOrders`. The
 * parameter is a plain string, so its type won't point out a name that the wording lacks.
 */
const text = (name: string) => t(`modules.myAccount.${name}`);

/**
 * Goes with the web pages opened from here. Click tags don't use it: their page fields are set by
 * whoever supplies `sendTagClic`.
 */
const pageParams = {
  page: 'Mon_compte',
  pageCategorie: 'Information',
  parcours: 'Mon_compte',
  univers: 'Mon_compte',
};

function EntryCard({ title, icon, onClick }: { title: string; icon: string; onClick: () => void }) {
  return (
    <Pressable onClick={onClick} style={styles.entry}>
      <IconRow icon={icon} end={arrow}>
        <Bold>{title}</Bold>
      </IconRow>
    </Pressable>
  );
}

const Entries = ({ children }: { children: ReactNode }) => <Box style={styles.entries}>{children}</Box>;

/**
 * The caller has already fixed the page and the click's category, so a section passes only the
 * name of the click.
 */
interface SectionProps {
  sendTagClic: (nomclic: string) => void;
}

export function FirstSection({ sendTagClic }: SectionProps) {
  function openDetails() {
    sendTagClic('Infos_personnelles');
    navigate('MyContactDetailsScreen');
  }

  return (
    <Entries>
      <EntryCard title={text('personalInformations')} icon={IconName.USER} onClick={openDetails} />
      <EntryCard
        title={text('myIdentifiants')}
        icon={IconName.LOCK}
        onClick={() => navigate('MyCredentialsScreen')}
      />
    </Entries>
  );
}

/**
 * As an observer it adds or removes the payment entry when `userRight` changes. The test is for
 * the holder alone, so an undefined right hides the entry as well.
 */
export const SecondSection = observer(function SecondSection({ sendTagClic }: SectionProps) {
  const { userRight } = useStores().lineSelectoreStore;
  const flags = useFlag('ENABLE_ORDER_TRACKING', 'ENABLE_CONTRACT_DOCUMENTS');
  const openWebView = useWebView();
  // `title` is the end of a wording key and not the text itself: `showContractsWebview` is turned
  // into the text of `modules.myAccount.showContractsWebview`. `void` drops the result, as no
  // entry waits for the page.
  const openPage = (uriKey: UriKey, title: string) =>
    void openWebView({ params: { uriKey, title: text(title) }, pageParams });

  // The click is reported under one name before the flag is read, so its count stays comparable
  // whether the customer gets `ContractsScreen` or the web page. `openOrders` works the same way.
  function openContracts() {
    sendTagClic('Contrats');
    if (flags.isContractDocumentsEnabled) navigate('ContractsScreen');
    else openPage('showContracts', 'showContractsWebview');
  }

  function openOrders() {
    sendTagClic('Mes_commandes');
    if (flags.isOrderTrackingEnabled) navigate('OrderTrackingScreen');
    else openPage('myOrders', 'myOrders');
  }

  // Has no flag, unlike contracts and orders: it opens the web page in either case.
  function openRequests() {
    sendTagClic('Suivi_des_demandes');
    openPage('myApplications', 'myApplications');
  }

  return (
    <Entries>
      {userRight === UserRight.HOLDER && (
        <EntryCard
          title={text('myMeansOfPayment')}
          icon={IconName.CREDIT_CARD}
          onClick={() => navigate('MyMeansOfPaymentScreen')}
        />
      )}
      <EntryCard title={text('myContracts')} icon={IconName.GOOD_PRACTICES} onClick={openContracts} />
      <EntryCard title={text('myOrders')} icon={IconName.PARCEL} onClick={openOrders} />
      <EntryCard title={text('followUp')} icon={IconName.EXCLAMATION_REDO} onClick={openRequests} />
    </Entries>
  );
});

/**
 * Takes no `sendTagClic`, so opening this entry reports no click from here; the same holds for
 * `SettingsAndAboutUs`.
 */
export const ContactUs = () => (
  <Entries>
    <EntryCard
      title={text('contactUsTitle')}
      icon={IconName.CHAT}
      onClick={() => navigate('ContactUsScreen')}
    />
  </Entries>
);

export const SettingsAndAboutUs = () => (
  <Entries>
    <EntryCard title={text('settingsTitle')} icon={IconName.COGS} onClick={() => navigate('Settings')} />
    <EntryCard title={text('aboutUs')} icon={IconName.LOGO} onClick={() => navigate('AboutUsScreen')} />
  </Entries>
);

/**
 * `minHeight` sets a floor and not a fixed height, so a title that wraps can make its row taller.
 */
const styles = StyleSheet.create({
  entries: { paddingVertical: SpacerSize.ONE },
  entry: { minHeight: 48, justifyContent: 'center', paddingHorizontal: SpacerSize.FOUR },
});
