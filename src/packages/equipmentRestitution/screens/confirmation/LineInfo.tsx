import { observer } from 'mobx-react-lite';

import { StoreStatus } from '@/core/StoreStatus';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { Text } from '@/design/editions/restitution';

import { GreyBox } from '../../components/layout';
import { PageLink } from '../../components/PageLink';
import { formatAddress, formatPickup, inLines } from '../../rules';
import { useStores } from '../../stores';
import { Mode } from '../../types';
import { t } from '../../wording.fr';

const texts = 'screens.ConfirmationScreen.Components.LineInfo';

const Heading = ({ children }: { children: string }) => (
  <Text level="TWO" typo="has-text-weight-semibold">
    {children}
  </Text>
);

/** The details of a return. What stands on the label is what the carrier goes by. */
export const LineInfo = observer(function LineInfo({ hasAdr }: { hasAdr: boolean }) {
  const { addressStore, clientStore, deliveryModesStore, returnLabelStore } = useStores();
  const address = returnLabelStore.adresseDeCollecte ?? addressStore.collectionAddress;
  const date = formatPickup(returnLabelStore.returnLabelDateEmport || addressStore.date);
  const isNotCovered = addressStore.storeStatus === StoreStatus.ONLINE && !addressStore.eligibility;
  const offersPostPoint = deliveryModesStore.currentDeliveryMode === Mode.HOME && (!hasAdr || isNotCovered);
  return (
    <GreyBox>
      {hasAdr && (
        <>
          <Heading>{t('screens.PreparationScreen.StepThree.toaster')}</Heading>
          <Text level="TWO">{inLines(formatAddress(address))}</Text>
          {!!date && <Text level="TWO">{t(`${texts}.date`, { date })}</Text>}
        </>
      )}
      {!!clientStore.line && (
        <>
          <Heading>{t(`${texts}.line`)}</Heading>
          <Text level="TWO">{nationalizeAndSpace(clientStore.line)}</Text>
        </>
      )}
      <Text level="TWO">{t(`${texts}.kubo`)}</Text>
      {offersPostPoint && <PageLink page="LAPOSTE">{t(`${texts}.relayPoint`)}</PageLink>}
    </GreyBox>
  );
});
