import { observer } from 'mobx-react-lite';

import { StoreStatus } from '@/core/StoreStatus';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { Alert, Icon, IconName, Text, Title } from '@/design/editions/restitution';
import { useIsWebArea, useTags } from '@/packages/kit';

import { Address } from '../../components/Address';
import { Errors } from '../../components/Errors';
import { GreyBox } from '../../components/layout';
import { Message } from '../../components/notifications';
import { PageLink } from '../../components/PageLink';
import { Parcel } from '../../components/Parcel';
import { useModes } from '../../components/useModes';
import { formatPickup, formatPrice } from '../../rules';
import { useStores } from '../../stores';
import { pageTag } from '../../tags';
import { t } from '../../wording.fr';

const texts = 'screens.PreparationScreen.StepThree';

const NotEligible = () => (
  <GreyBox>
    <Text level="TWO" typo="has-text-weight-medium">
      {t(`${texts}.notEligible.description`)}
    </Text>
    <PageLink page="LAPOSTE">{t(`${texts}.notEligible.link`)}</PageLink>
  </GreyBox>
);

const Preparation = observer(function Preparation() {
  const { addressStore, deliveryModesStore, returnLabelStore } = useStores();
  const { eligibility, date } = addressStore;
  const { billing, price } = deliveryModesStore.deliveryModesCost.bal;
  return (
    <>
      {useIsWebArea() && (
        <>
          <Title level="ONE">{t(`${texts}.title`)}</Title>
          <Icon name={IconName.FILE_LIST} size="large" />
        </>
      )}
      {returnLabelStore.hasCreationFailed && <Message alert="ERROR" texts="components.Errors.creation" />}
      <Title level="THREE">{t(`${texts}.subtitle`)}</Title>
      {eligibility ? <Address title={t(`${texts}.toaster`)} /> : <NotEligible />}
      {billing === 'PAYANT' && <Text level="ONE">{t(`${texts}.cost`, { cost: formatPrice(price) })}</Text>}
      {eligibility && (
        <Alert
          display
          alert="WARNING"
          title={t(`${texts}.date`, { date: formatPickup(date) })}
          description={t(`${texts}.description1`)}
        />
      )}
      <Parcel />
    </>
  );
});

/** What the customer reads before the label of a pickup at home is made. */
export const StepThree = observer(function StepThree() {
  const { addressStore, returnLabelStore } = useStores();
  const { status, isCreatingReturnLabel } = returnLabelStore;
  useModes();
  useTags(pageTag('Preparation_restitution_A_DOMICILE'), status === StoreStatus.ONLINE);

  if (isCreatingReturnLabel || [status, addressStore.storeStatus].includes(StoreStatus.LOADING)) {
    return <SkeletonBoxes heights={[110, 260]} />;
  }
  if (status === StoreStatus.ERROR) return <Errors onRetry={returnLabelStore.fetchDataReturnLabel} />;
  if (addressStore.storeStatus === StoreStatus.ERROR)
    return <Errors onRetry={addressStore.fetchDateEmportPossible} />;
  return addressStore.hasAddress ? <Preparation /> : <Message alert="WARNING" texts={`${texts}.noAddress`} />;
});
