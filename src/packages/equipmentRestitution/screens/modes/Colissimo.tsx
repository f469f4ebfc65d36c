import { observer } from 'mobx-react-lite';

import { StoreStatus } from '@/core/StoreStatus';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { Icon, IconName, Text } from '@/design/editions/restitution';
import { useTags } from '@/packages/kit';

import { Address } from '../../components/Address';
import { Row } from '../../components/layout';
import { Message, PickupFailure } from '../../components/notifications';
import { PageLink } from '../../components/PageLink';
import { useStores } from '../../stores';
import { clicks } from '../../tags';
import { t } from '../../wording.fr';

const texts = 'screens.DeliveryModesScreen.Colissimo.colissimo';

const Verdict = ({ eligibility }: { eligibility: boolean }) => (
  <Row
    start={
      <Icon
        name={eligibility ? IconName.CHECK_CIRCLE : IconName.INFOS_CIRCLE}
        color={eligibility ? 'SUCCESS' : 'WARNING'}
      />
    }
  >
    <Text level="TWO" typo="has-text-weight-semibold">
      {t(`${texts}.${eligibility ? 'eligible' : 'notEligible'}`)}
    </Text>
  </Row>
);

function PostPointLink() {
  const { sendTags } = useTags({}, false);
  return (
    <PageLink page="LAPOSTE" onClick={() => sendTags(clicks.findPostPoint)}>
      {t(`${texts}.location`)}
    </PageLink>
  );
}

const PostPointAdvice = () => (
  <>
    <Text level="TWO">{t(`${texts}.info`)}</Text>
    <PostPointLink />
  </>
);

/** Its label books no second pickup, but is good for a post point. */
const FailedPickup = () => (
  <>
    <Message alert="WARNING" texts={`${texts}.failed`} />
    <PostPointLink />
  </>
);

/** The pickup at home. It says neither "covered" nor "not covered" before the carrier has. */
export const Colissimo = observer(function Colissimo() {
  const { addressStore, returnLabelStore } = useStores();
  const { eligibility, storeStatus, hasAddress } = addressStore;
  if (returnLabelStore.hasFailedPickup) return <FailedPickup />;
  if (!returnLabelStore.hasFolder) return <Message alert="WARNING" texts={`${texts}.noFolder`} />;

  // It would seem to speak of the address that is being typed.
  const hasVerdict = storeStatus === StoreStatus.ONLINE && hasAddress && !addressStore.draft;
  return (
    <>
      {storeStatus === StoreStatus.LOADING && <SkeletonBoxes heights={[21]} />}
      <PickupFailure />
      {hasVerdict && <Verdict eligibility={eligibility} />}
      <Address hasCta={!returnLabelStore.idReturnLabel} />
      {hasVerdict && eligibility && <Message texts={`${texts}.notification`} />}
      {!eligibility && (hasVerdict || storeStatus === StoreStatus.ERROR) && <PostPointAdvice />}
    </>
  );
});
