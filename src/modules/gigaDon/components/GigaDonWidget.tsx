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
  if (!gigaDonStore.isEligible || !gigaDonStore.dataFetched) {
    // Whoever is known to be eligible may still give when that can't be asked again.
    const hasFailed = gigaDonStore.hasFailed && !gigaDonStore.gifts.isLoading;
    return hasFailed && <ErrorNotification title={t('modules.gigaDon.unavailable')} onRetry={load} />;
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
