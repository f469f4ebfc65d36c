import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { UserRight } from '@/core/UserRight';
import { Box, BoxContent, Image, SpacerSize, Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';

import { ScreenName } from '../routeNames';
import { useLoadGigaDon } from '../useInitGigaDon';
import { t } from './wording.fr';

export const logo = require('@/assets/gigaDon/giga-don-logo.webp') as number;

/** The way to the gift, for those who may give. */
export const GigaDonWidget = observer(function GigaDonWidget() {
  const { gigaDonStore, lineSelectoreStore } = useStores();
  const load = useLoadGigaDon();
  if (lineSelectoreStore.userRight === UserRight.RESTRICTED) return null;
  // Only somebody who may give misses it.
  if (!gigaDonStore.isEligible) return null;
  if (!gigaDonStore.dataFetched) {
    return (
      gigaDonStore.gifts.hasFailed && (
        <ErrorNotification title={t('modules.gigaDon.unavailable')} onRetry={load} />
      )
    );
  }
  return (
    <Box shadowless backgroundColor="NEUTRAL_FADE" onClick={() => navigate(ScreenName.GIGA_HOME_SCREEN)}>
      <BoxContent style={styles.row}>
        <Image src={logo} width={40} height={35} />
        <Text level="TWO" style={styles.title}>
          {t('modules.gigaDon.gigaGiftHero.title')}
        </Text>
      </BoxContent>
    </Box>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  title: { flex: 1 },
});
