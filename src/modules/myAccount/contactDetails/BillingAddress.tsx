/*
 * Shows a holder's billing addresses, one card each, and opens the page that changes them. The
 * addresses have a loading state of their own, apart from the account, with their own skeleton,
 * error and retry. Both the click tag and the opened page receive the page fields of the host
 * screen.
 */
import { observer } from 'mobx-react-lite';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { useStores } from '@/core/stores';
import type { TagFields } from '@/core/tags/pageVariables';
import { UserRight } from '@/core/UserRight';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { DetailCard, Group, SkeletonCard } from '../components/Card';
import { joinWords, linesSummary } from '../texts';
import type { BillingAddressEntry } from '../types';
import { useVisit } from '../useVisit';
import { t } from '../wording.fr';

interface SliderBillingAddressProps {
  billingAddresses: BillingAddressEntry[];
  onClick: () => void;
}

/** A card for each address. Where there are several, each names the lines that are billed there. */
function SliderBillingAddress({ billingAddresses, onClick }: SliderBillingAddressProps) {
  // With one address the heading is left out. Each card shares the same handler, so the page opens
  // without being told which address was pressed. The index numbers the test ids from
  // `myBillAdress_0`.
  return billingAddresses.map(({ address, phoneNumber }, index) => (
    <DetailCard
      key={index}
      testId={`myBillAdress_${index}`}
      heading={billingAddresses.length > 1 ? linesSummary(phoneNumber) : undefined}
      lines={[
        joinWords(address.numero, address.rue),
        address.complementAdresse1,
        address.complementAdresse2,
        joinWords(address.codePostal, address.ville),
        address.pays,
      ]}
      onClick={onClick}
    />
  ));
}

/** Where the bills go. Only a holder has any. */
export const BillingAddress = observer(function BillingAddress({ pageParams }: { pageParams: TagFields }) {
  const { lineSelectoreStore, myAccountStore } = useStores();
  const { addresses, billingAddresses } = myAccountStore;
  const isHolder = lineSelectoreStore.userRight === UserRight.HOLDER;
  // The fetch is passed on without its store, so it must not rely on `this`. The second argument
  // keeps customers who are not holders from asking for addresses.
  const retry = useVisit(myAccountStore.fetchAddress, isHolder);
  const tagClick = useClickTag(pageParams);
  const openPage = useWebView();
  const title = t('modules.myAccount.myBillAdressTitle');

  function change() {
    tagClick({ categorieclic: 'Mon_compte', nomclic: 'Modifier_adresse_de_facturation' });
    void openPage({ params: { uriKey: 'changeBillAdress', title }, pageParams });
  }

  // The list is also empty before an answer or after a failure, hence the test on `isLoaded`: the
  // title stays above the skeleton or the error, and the group goes away only once the answer
  // holds no address.
  if (!isHolder || (addresses.isLoaded && billingAddresses.length === 0)) return null;
  return (
    <Group title={title}>
      <LoadSwitch
        entry={addresses}
        onRetry={retry}
        skeleton={<SkeletonCard />}
        errorTitle={t('modules.myAccount.errors.addresses')}
      >
        <SliderBillingAddress billingAddresses={billingAddresses} onClick={change} />
      </LoadSwitch>
    </Group>
  );
});
