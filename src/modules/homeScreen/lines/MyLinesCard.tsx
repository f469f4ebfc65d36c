import { observer } from 'mobx-react-lite';

import { BoostDataTag } from '@/components/lineTags/BoostDataTag';
import { MyLinesTags } from '@/components/lineTags/MyLinesTags';
import { TagSolvanta } from '@/components/lineTags/TagSolvanta';
import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { isMobile } from '@/core/utils/lineTypes';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { CardRow } from '../components/CardRow';
import { LineCard } from './LineCard';
import { OrderedLineCard } from './OrderedLineCard';

const TitulardCard = observer(function TitulardCard({ contract }: { contract: KnownContract }) {
  const { homeStore, lineSelectoreStore, myLinesStore } = useStores();
  return (
    <LineCard
      contract={contract}
      title={lineSelectoreStore.getLineNameOrNumber(contract) ?? ''}
      showsInvoice
      showsGauge={isMobile(contract)}
      below={
        <>
          <MyLinesTags
            contractId={contract.id}
            shouldDisplayTagSolvanta={homeStore.isSolvanta(contract.id)}
          />
          {myLinesStore.hasOnGoingBoost(contract.id) && <BoostDataTag />}
        </>
      }
    />
  );
});

const RestrictedOrDelegatedCard = observer(function RestrictedOrDelegatedCard({
  contract,
}: {
  contract: KnownContract;
}) {
  const { homeStore, myLinesStore } = useStores();
  const { isDelegated } = useProfileRights();
  return (
    <LineCard
      contract={contract}
      title={nationalizeAndSpace(contract.numeroTel) ?? ''}
      showsInvoice={isDelegated}
      showsGauge
      aside={
        <>
          {homeStore.isSolvanta(contract.id) && <TagSolvanta />}
          {myLinesStore.hasOnGoingBoost(contract.id) && <BoostDataTag />}
        </>
      }
    />
  );
});

/** A line's card, with as much as the person's rights let them see. */
export const MyLinesCard = observer(function MyLinesCard({ contract }: { contract: KnownContract }) {
  const { isDelegatedOrRestricted } = useProfileRights();
  const UsedLineCard = isDelegatedOrRestricted ? RestrictedOrDelegatedCard : TitulardCard;
  return (
    <CardRow>
      {contract.numeroTel ? <UsedLineCard contract={contract} /> : <OrderedLineCard contract={contract} />}
    </CardRow>
  );
});
