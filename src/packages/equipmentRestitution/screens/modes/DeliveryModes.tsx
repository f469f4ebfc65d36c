import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { StoreStatus } from '@/core/StoreStatus';
import { Pressable } from '@/design/components/Pressable';
import { RadioMark } from '@/design/components/RadioMark';
import { Box, Divider, getColorStyle, Icon, IconName, SpacerSize, Text } from '@/design/editions/restitution';
import { useTags } from '@/packages/kit';

import { Message } from '../../components/notifications';
import { PageLink } from '../../components/PageLink';
import { costTextOf, iconMapping } from '../../rules';
import { useStores } from '../../stores';
import { modesPage } from '../../tags';
import { Mode } from '../../types';
import type { DeliveryMode } from '../../types';
import { t } from '../../wording.fr';
import { RelaisColis } from '../relay/RelaisColis';
import { Colissimo } from './Colissimo';

const texts = 'screens.DeliveryModesScreen';

const Shop = () => (
  <>
    <Message texts={`${texts}.Shop.shop.notification`} />
    <PageLink page="SHOP" iconName={IconName.NEW_TABBED_PAGE}>
      {t(`${texts}.Shop.shop.link`)}
    </PageLink>
  </>
);

const panels = new Map<string, ComponentType>([
  [Mode.RELAY, RelaisColis],
  [Mode.HOME, Colissimo],
  [Mode.SHOP, Shop],
]);

/** The card of one mode. The ticked one is open. */
export const DeliveryModes = observer(function DeliveryModes({
  deliveryMode,
}: {
  deliveryMode: DeliveryMode;
}) {
  const { addressStore, deliveryModesStore, returnLabelStore } = useStores();
  const mode = deliveryMode.libelle ?? '';
  const isTicked = !!mode && mode === deliveryModesStore.currentDeliveryModeInit;
  const Panel = isTicked ? panels.get(mode) : undefined;
  const name = t(`${texts}.DeliveryModes.types.${mode}.title`) || t(`${texts}.DeliveryModes.unknownType`);

  // It reads inverted, and the statistics expect it so.
  const pageVariante = { messageNonEligible: addressStore.eligibility };
  useTags({ ...modesPage, pageVariante }, deliveryModesStore.status === StoreStatus.ONLINE);
  useEffect(() => {
    if (mode === Mode.HOME) void returnLabelStore.fetchDataReturnLabel();
  }, [mode, returnLabelStore]);

  return (
    <Box flat style={[styles.card, isTicked && styles.ticked]}>
      <Pressable
        role="radio"
        aria-checked={isTicked}
        onClick={() => deliveryModesStore.setSelectedDeliveryModeValue(mode)}
        style={styles.head}
      >
        <Icon name={iconMapping(mode)} size="medium" />
        <View style={styles.words}>
          <Text level="ONE" typo="has-text-weight-semibold">
            {name + costTextOf(deliveryMode)}
          </Text>
          <Text level="TWO">{t(`${texts}.DeliveryModes.types.${mode}.subtitle`)}</Text>
        </View>
        <RadioMark checked={isTicked} />
      </Pressable>
      {Panel && (
        <View style={styles.panel}>
          <Divider />
          <Panel />
        </View>
      )}
    </Box>
  );
});

const padding = 12;

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: getColorStyle('GREY30') },
  ticked: { borderColor: getColorStyle('INFO') },
  head: { flexDirection: 'row', alignItems: 'center', gap: padding, padding },
  words: { flex: 1 },
  panel: { gap: SpacerSize.MEDIUM, padding, paddingTop: 0 },
});
