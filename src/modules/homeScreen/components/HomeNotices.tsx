import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { SpacerSize, View } from '@/design/app';
import { NotificationsSlider } from '@/modules/notifications';
import { useHomeSkeleton } from '@/screenHelpers/customer/useHomeSkeleton';

/**
 * The notices under the greeting. While they are awaited, their place is kept only for somebody who had some the
 * last time: either way, the lines below seldom move when the answer comes.
 */
export const HomeNotices = observer(function HomeNotices() {
  const { homeStore, notificationsStore } = useStores();
  const { dashBoardNotifications } = notificationsStore;
  const isAwaited = useHomeSkeleton();
  const padding = dashBoardNotifications.length > 1 ? styles.dotted : styles.padded;
  const hasNotices = isAwaited ? homeStore.hadNotices : dashBoardNotifications.length > 0;
  useEffect(() => homeStore.setHadNotices(hasNotices), [hasNotices, homeStore]);
  return (
    <View style={hasNotices ? [styles.notices, !isAwaited && padding] : styles.none}>
      {/* Also without notices: the window about the last one that was read is still closing. */}
      {(hasNotices || !isAwaited) && <NotificationsSlider notifications={dashBoardNotifications} />}
    </View>
  );
});

const styles = StyleSheet.create({
  // Holds the placeholder, one notice, or several with their dots.
  notices: { minHeight: 124, justifyContent: 'center' },
  padded: { paddingVertical: SpacerSize.FOUR },
  dotted: { paddingVertical: SpacerSize.TWO },
  none: { height: SpacerSize.FIVE },
});
