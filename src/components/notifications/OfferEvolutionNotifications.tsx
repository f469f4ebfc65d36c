import uniqBy from 'lodash/uniqBy';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import type { VisibleNotification } from '@/core/types/notification';
import { Spacer, SpacerSize, View } from '@/design/app';

import { SingleOfferEvolutionNotification } from './SingleOfferEvolutionNotification';

interface OfferEvolutionNotificationsProps {
  onClick?: (notif: VisibleNotification) => void;
}

/** Every change of the customer's offers, above their invoices. What is the same for many lines is said once. */
export const OfferEvolutionNotifications = observer(function OfferEvolutionNotifications({
  onClick,
}: OfferEvolutionNotificationsProps) {
  const { hasOfferEvolutionNotification, offerEvolutionNotification } = useStores().notificationsStore;
  if (!hasOfferEvolutionNotification) return null;
  return (
    <>
      <View style={styles.notices}>
        {uniqBy(offerEvolutionNotification, 'shortLabel').map((notif) => (
          <SingleOfferEvolutionNotification key={notif.id} notif={notif} onClick={onClick} />
        ))}
      </View>
      <Spacer size={SpacerSize.FIVE} />
    </>
  );
});

const styles = StyleSheet.create({ notices: { gap: SpacerSize.TWO } });
