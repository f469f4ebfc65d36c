/*
 * Lists the customer's lines by the bank account that pays them, and gives a holder the ways to
 * change it. The answer is kept in a `Fetched`, `groupByIban` turns it into groups, and the
 * payment mode picks the component that draws each one. Emptiness is judged on the groups and not
 * on the answer, since lines can be left out while grouping. After a web page the answer is marked
 * stale and loaded again.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import type { UriKey } from '@/core/config/tables/uri';
import { Fetched } from '@/core/gateway/Fetched';
import { useStores } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { Text } from '@/design/app';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';
import { usePagesLeft } from '@/screenHelpers/webPages/usePagesLeft';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { DetailCard, LinkCard } from '../components/Card';
import { askMeansOfPayment } from '../requests';
import type { PaidContract } from '../types';
import { useVisit } from '../useVisit';
import { t } from '../wording.fr';
import { groupByIban } from './groupByIban';
import { MeansOfPaymentBankCard } from './MeansOfPaymentBankCard';
import { MeansOfPaymentNPA, MeansOfPaymentPA, MeansOfPaymentSkeleton } from './PaymentGroups';

const text = (name: string) => t(`modules.myAccount.meansOfPayment.${name}`);

const pageParams = {
  page: 'Liste_moyens_de_paiement',
  pageCategorie: 'Information',
  parcours: 'Moyens_de_paiement',
  univers: 'Compte_info_perso',
};

/** How each line is paid. Bank details are held for this visit alone. */
export const MyMeansOfPaymentScreen = observer(function MyMeansOfPaymentScreen() {
  const { kaleon, lineSelectoreStore } = useStores();
  const { isMeansOfPaymentCbWalletEnabled } = useFlag('ENABLE_MEANS_OF_PAYMENT_CB_WALLET');
  // The initialiser keeps one holder over all renders, so the answer outlives a redraw but not the
  // screen.
  const [paid] = useState(() => new Fetched<PaidContract[]>(kaleon, 'MyMeansOfPaymentScreen'));
  // Serves both the retry of the error state and the reload after a web page.
  const retry = useVisit((client, id) => paid.load(() => askMeansOfPayment(client, id)));
  const openWebView = useWebView();
  usePagesLeft(() => {
    // Comes before `retry`, which goes through `load`: the bank details may have changed on the
    // page just left, so the held answer must not pass for a current one.
    paid.markStale();
    return retry();
  });
  usePageTag(pageParams, 'mount');

  // Decides on everything that changes something: editing the bank details, the SEPA entry and,
  // together with its flag, the bank cards. Others still see how the lines are paid.
  const isHolder = lineSelectoreStore.userRight === UserRight.HOLDER;
  // While the customer's lines aren't known, none is left out.
  const groups = groupByIban(paid.value, lineSelectoreStore.contracts ?? paid.value);
  const openPage = (uriKey: UriKey, title: string) =>
    void openWebView({ params: { uriKey, title: text(title) }, pageParams });
  // Undefined rather than an empty function, because the groups draw their button or link only
  // when `onClick` is present.
  const edit = isHolder ? () => openPage('editRib', 'editIban') : undefined;

  return (
    <Screen title={text('title')} backTestID="myMeansOfPayment">
      <Text level="ONE">{text('subtitle')}</Text>
      <LoadSwitch
        entry={paid}
        onRetry={retry}
        errorTitle={t('modules.myAccount.errors.meansOfPayment')}
        isEmpty={() => groups.length === 0}
        skeleton={<MeansOfPaymentSkeleton />}
        empty={<DetailCard lines={[text('none')]} />}
      >
        {groups.map(({ lines, modePaiement }, index) => {
          // The mode is that of the group's first line, so one component draws the whole group
          // even if a later line differs. Any mode other than `PRELEVEMENT`, such as `CHEQUE`,
          // gets `MeansOfPaymentNPA`.
          const PaymentGroup = modePaiement === 'PRELEVEMENT' ? MeansOfPaymentPA : MeansOfPaymentNPA;
          // The index is the key because a group carries no id: `groupByIban` returns only its
          // lines and mode.
          return <PaymentGroup key={index} lines={lines} onClick={edit} params={pageParams} />;
        })}
      </LoadSwitch>
      {isHolder && (
        <LinkCard label={text('SEPAtitle')} onClick={() => openPage('mandatSepa', 'mySEPADocs')} />
      )}
      {isHolder && isMeansOfPaymentCbWalletEnabled && <MeansOfPaymentBankCard />}
    </Screen>
  );
});
