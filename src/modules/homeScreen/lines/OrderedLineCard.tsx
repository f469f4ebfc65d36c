import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { Link, SpacerSize, Text, View } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { LineCard } from './LineCard';
import { t } from './wording.fr';

const text = (name: string) => t(`common.solvantaHomeScreen.myLines.orderedLine.${name}`);

/** A line that has no number yet. Whoever ordered it can see how far the order is. */
export const OrderedLineCard = observer(function OrderedLineCard({ contract }: { contract: KnownContract }) {
  const { getLineNameOrNumber } = useStores().lineSelectoreStore;
  const { isHolder } = useProfileRights();
  return (
    <LineCard
      contract={contract}
      title={getLineNameOrNumber(contract) ?? contract.abonnement?.libelle ?? text('title')}
      showsInvoice={false}
      showsGauge={false}
      below={
        <View style={styles.texts}>
          <Text level="TWO">{text('description')}</Text>
          {isHolder && (
            <Link onClick={() => navigate(RootScreens.ORDER_TRACKING_SCREEN)}>{text('order')}</Link>
          )}
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({ texts: { gap: SpacerSize.THREE, marginTop: SpacerSize.TWO } });
