import { observer } from 'mobx-react-lite';

import { SendingNotice } from '@/components/sendings/SendingNotice';
import { StoreStatus } from '@/core/StoreStatus';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { Alert, Icon, IconName, Text, Title } from '@/design/editions/restitution';
import { useIsWebArea, useTags } from '@/packages/kit';

import { Address } from '../../components/Address';
import { Errors } from '../../components/Errors';
import { GreyBox } from '../../components/layout';
import { Message, PickupFailure } from '../../components/notifications';
import { PageLink } from '../../components/PageLink';
import { Parcel } from '../../components/Parcel';
import { useModes } from '../../components/useModes';
import { formatPickup, formatPrice } from '../../rules';
import { useStore, useStores } from '../../stores';
import { pageTag } from '../../tags';
import { t } from '../../wording.fr';

const texts = 'screens.PreparationScreen.StepThree';

/** Where the carrier doesn't collect, or hasn't said whether it does. */
const PostPoint = ({ isUnknown }: { isUnknown: boolean }) => (
  <>
    <PickupFailure />
    <GreyBox>
      <Text level="TWO" typo="has-text-weight-medium">
        {t(`${texts}.notEligible.${isUnknown ? 'unknown' : 'description'}`)}
      </Text>
      <PageLink page="LAPOSTE">{t(`${texts}.notEligible.link`)}</PageLink>
    </GreyBox>
  </>
);

/** How the last creation ended, as long as it has left no label. */
const CreationEnd = observer(function CreationEnd() {
  const { creation, label } = useStore('returnLabelStore');
  if (label) return null;
  const refused = {
    title: t('components.Errors.creation.title'),
    description: t('components.Errors.creation.description'),
  };
  return <SendingNotice sending={creation} refused={refused} />;
});

const Preparation = observer(function Preparation() {
  const { addressStore, deliveryModesStore } = useStores();
  const { eligibility, hasNewDate, storeStatus } = addressStore;
  const date = formatPickup(addressStore.date);
  const { billing, price } = deliveryModesStore.deliveryModesCost.bal;
  return (
    <>
      {useIsWebArea() && (
        <>
          <Title level="ONE">{t(`${texts}.title`)}</Title>
          <Icon name={IconName.FILE_LIST} size="large" />
        </>
      )}
      <CreationEnd />
      <Title level="THREE">{t(`${texts}.subtitle`)}</Title>
      {eligibility ? (
        <Address title={t(`${texts}.toaster`)} />
      ) : (
        <PostPoint isUnknown={storeStatus === StoreStatus.ERROR} />
      )}
      {billing === 'PAYANT' && <Text level="ONE">{t(`${texts}.cost`, { cost: formatPrice(price) })}</Text>}
      {eligibility && (
        <Alert
          display
          alert="WARNING"
          title={t(`${texts}.${date ? 'date' : 'noDate'}`, { date })}
          description={t(`${texts}.${hasNewDate ? 'newDate' : 'description1'}`)}
        />
      )}
      <Parcel />
    </>
  );
});

/** What the customer reads before the label of a pickup at home is made. */
export const StepThree = observer(function StepThree() {
  const { addressStore, clientStore, returnLabelStore } = useStores();
  const { status, isCreatingReturnLabel } = returnLabelStore;
  useModes();
  useTags(pageTag('Preparation_restitution_A_DOMICILE'), status === StoreStatus.ONLINE);

  if (isCreatingReturnLabel || [status, addressStore.storeStatus].includes(StoreStatus.LOADING)) {
    return <SkeletonBoxes heights={[110, 260]} />;
  }
  if (status === StoreStatus.ERROR) return <Errors onRetry={returnLabelStore.fetchDataReturnLabel} />;
  if (clientStore.isMissing) return <Errors onRetry={addressStore.fetchDateEmportPossible} />;
  return addressStore.hasAddress ? <Preparation /> : <Message alert="WARNING" texts={`${texts}.noAddress`} />;
});
