import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import {
  Button,
  Icon,
  IconName,
  InfoBlockHeader,
  SpacerSize,
  Text,
  Title,
} from '@/design/editions/restitution';

import { Card, Stack } from '../../components/layout';
import { CostsFailure } from '../../components/notifications';
import { PageLink } from '../../components/PageLink';
import { useModes } from '../../components/useModes';
import { formatPrice } from '../../rules';
import { showModes } from '../../steps';
import { useStores } from '../../stores';
import { Mode } from '../../types';
import { t } from '../../wording.fr';
import { LabelDownload, QrCodeDownload } from './downloads';
import { LineInfo } from './LineInfo';

const texts = 'screens.ConfirmationScreen';

const thanks = (firstName: string) =>
  t(`${texts}.${firstName ? 'thanks' : 'thanksWithoutName'}`, { firstName });

const Success = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <Stack gap={SpacerSize.NONE}>
    <InfoBlockHeader
      status="success"
      customIcon={<Icon name={IconName.CHECK_CIRCLE} size="large" color="SUCCESS" />}
    >
      {title}
    </InfoBlockHeader>
    <Text level="TWO" typo="has-text-centered">
      {subtitle}
    </Text>
  </Stack>
);

const Cost = ({ children }: { children: string }) => (
  <View style={styles.cost}>
    <Icon name={IconName.FILE_EURO} size="small" />
    <Text level="TWO">{children}</Text>
  </View>
);

/** A return by post: collected from the letter box, or left at a post point. */
export const Bal = observer(function Bal() {
  const { addressStore, clientStore, deliveryModesStore, returnLabelStore } = useStores();
  useModes(() => deliveryModesStore.setSelectedDeliveryModeValue(Mode.HOME));
  const { returnLabelStatus: status, returnLabelTypeEtiquette: type, hasFailedPickup } = returnLabelStore;
  // A label for a post point books no pickup, even if the billing address is covered.
  const isCollected =
    !hasFailedPickup &&
    ((status === 'INIT' && type === 'BAL') || (addressStore.eligibility && type !== 'PICKUP'));
  const { billing, price } = deliveryModesStore.deliveryModesCost.bal;
  return (
    <Card>
      <Success
        title={isCollected ? thanks(clientStore.firstName) : t(`${texts}.title`)}
        subtitle={t(`${texts}.${isCollected ? 'subtitle2' : 'subtitle'}`)}
      />
      <LineInfo hasAdr={isCollected} />
      <CostsFailure />
      {billing === 'PAYANT' && <Cost>{t(`${texts}.costBal`, { costBal: formatPrice(price) })}</Cost>}
      <LabelDownload />
      <PageLink page="FAQ" typo="has-text-centered">
        {t(`${texts}.link`)}
      </PageLink>
    </Card>
  );
});

export const Relay = () => (
  <Card>
    <Success title={t(`${texts}.title`)} subtitle={t(`${texts}.subtitle3`)} />
    <LineInfo hasAdr={false} />
    <QrCodeDownload />
  </Card>
);

export const ConfirmationShop = observer(function ConfirmationShop() {
  const { clientStore, deliveryModesStore } = useStores();
  useModes();
  const cost = formatPrice(deliveryModesStore.deliveryModesCost.shop.price);
  return (
    <Card>
      <Success title={thanks(clientStore.firstName)} subtitle={t(`${texts}.shop`)} />
      <Cost>{t(`${texts}.${cost ? 'cost' : 'noCost'}`, { cost })}</Cost>
    </Card>
  );
});

export const DeliveryModeInfo = observer(function DeliveryModeInfo() {
  const stores = useStores();
  const { billing, price } = stores.deliveryModesStore.deliveryModesCost.bal;
  const text = (name: string) =>
    t(`${texts}.Components.DeliveryModesInfo.${name}`, { cost: formatPrice(price) });
  return (
    <Card gap={SpacerSize.SMALL}>
      <Title level="THREE">{text('title')}</Title>
      <Text level="TWO">{text('description1') + (billing === 'PAYANT' ? text('description2') : '')}</Text>
      <Button variant="SECONDARY" onClick={() => showModes(stores)}>
        {text('cta')}
      </Button>
    </Card>
  );
});

const styles = StyleSheet.create({
  cost: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SpacerSize.SMALL },
});
