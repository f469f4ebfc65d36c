import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { SpacerSize, View } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import { isRenewalOwed, useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { t } from './wording.fr';

/** Says that notices may be missing, such as that of an unpaid invoice, or older than they look. */
export const LostNoticesNotice = observer(function LostNoticesNotice() {
  const stores = useStores();
  const { lineSelectoreStore, notificationsStore } = stores;
  const reload = useSessionReload();
  // When the lines failed too, their notice is enough: it has the same retry.
  const hasFailed = notificationsStore.list.hasFailed || isRenewalOwed(stores);
  if (!hasFailed || lineSelectoreStore.hasFailed) return null;
  return (
    <View style={styles.notice}>
      <ErrorNotification title={t('common.solvantaHomeScreen.lostNotices')} onRetry={reload} />
    </View>
  );
});

const styles = StyleSheet.create({
  notice: { paddingHorizontal: pageMargin, paddingBottom: SpacerSize.FOUR },
});
