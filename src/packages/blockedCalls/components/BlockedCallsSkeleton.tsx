import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { Skeleton } from '@/design/components/Skeleton';
import { SpacerSize } from '@/design/editions/blockedCalls';

import { t } from '../wording.fr';

/** The shapes of the two boxes of the list's page. */
export const BlockedCallsSkeleton = () => (
  <Screen header="none">
    <View role="progressbar" aria-label={t('screens.BlockedCalls.components.loading')} style={styles.boxes}>
      <Skeleton style={styles.box} />
      <Skeleton style={styles.box} />
    </View>
  </Screen>
);

const styles = StyleSheet.create({
  boxes: { gap: SpacerSize.FOUR },
  box: { height: 190, borderRadius: 6 },
});
