import { observer } from 'mobx-react-lite';

import { StoreStatus } from '@/core/StoreStatus';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { Button } from '@/design/editions/restitution';
import { useTags } from '@/packages/kit';

import { Errors, Failure } from '../../components/Errors';
import { HasReturnLinkNotification, Message, NotificationInfo } from '../../components/notifications';
import { ConfirmationParcel } from '../../components/Parcel';
import { useGoHome } from '../../platform';
import { useStores } from '../../stores';
import { confirmationPage } from '../../tags';
import { Mode } from '../../types';
import { t } from '../../wording.fr';
import { Bal, ConfirmationShop, DeliveryModeInfo, Relay } from './blocks';
import { ErrorsBal } from './ErrorsBal';

const DropOff = ({ mode }: { mode: string }) => (
  <>
    {mode === Mode.RELAY && <HasReturnLinkNotification />}
    {mode === Mode.RELAY ? <Relay /> : <ConfirmationShop />}
    <NotificationInfo />
    <ConfirmationParcel mode={mode} />
  </>
);

const HomeButton = () => (
  <Button variant="PRIMARY" onClick={useGoHome()}>
    {t('screens.ConfirmationScreen.dashboard')}
  </Button>
);

const BeingFiled = () => (
  <>
    <Message texts="screens.ConfirmationScreen.filing" />
    <NotificationInfo />
  </>
);

const ByPost = () => (
  <>
    <Bal />
    <NotificationInfo />
    <DeliveryModeInfo />
    <HomeButton />
  </>
);

export const StepFour = observer(function StepFour() {
  const { deliveryModesStore, returnLabelStore } = useStores();
  const { status, hasFailedPickup, isLeftAtPostPoint, isColissimo } = returnLabelStore;
  // It is "" for a label that was found at the opening, until `Bal` has set it.
  const mode = deliveryModesStore.currentDeliveryMode;
  useTags(confirmationPage(mode), status === StoreStatus.ONLINE && !!mode);

  if (mode === Mode.HOME && returnLabelStore.isBeingFiled) return <BeingFiled />;
  if (status === StoreStatus.LOADING) return <SkeletonBoxes heights={[280, 96, 96]} />;
  const read = returnLabelStore.fetchDataReturnLabel;
  // The buttons below lead home and to the other modes.
  if (mode === Mode.HOME && !returnLabelStore.label) return <Failure onRetry={read} />;
  if (status === StoreStatus.ERROR) return <Errors onRetry={read} />;
  if (mode === Mode.HOME && hasFailedPickup && !isLeftAtPostPoint) return <ErrorsBal />;
  if (mode === Mode.RELAY || mode === Mode.SHOP) return <DropOff mode={mode} />;
  return mode === Mode.HOME || isColissimo ? <ByPost /> : <NotificationInfo />;
});
