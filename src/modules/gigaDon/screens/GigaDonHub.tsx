import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { Button } from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { goBack, navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useHealing } from '@/screenHelpers/screen/useHealing';

import { GiftHero } from '../components/GiftHero';
import { GigaDonErrorTemplate } from '../components/GigaDonErrorTemplate';
import { ScreenName } from '../routeNames';
import { useLoadGigaDon } from '../useInitGigaDon';
import { t } from '../wording.fr';

/** Where links arrive: it loads the gifts, then gives way to their home, or goes back for those who can't give. */
export const GigaDonHub = observer(function GigaDonHub() {
  const { dataFetched, hasFailed, isEligible } = useStores().gigaDonStore;
  const load = useLoadGigaDon();
  const [isLoading, setLoading] = useState(true);
  const canGive = isEligible && dataFetched;
  const showsError = !isLoading && hasFailed && !canGive;
  const retry = () => setLoading(true);
  useHealing(showsError, retry);

  useEffect(() => {
    if (isLoading) void load().then(() => setLoading(false));
  }, [isLoading, load]);

  useEffect(() => {
    if (isLoading || showsError) return;
    if (!canGive) return goBack();
    navigate(BottomTapScreens.HOME_SCREEN);
    navigate(ScreenName.GIGA_HOME_SCREEN);
  }, [canGive, isLoading, showsError]);

  if (!showsError) {
    return (
      <Screen title={t('modules.gigaDon.title')} padded={false}>
        <GiftHero>
          <SkeletonBoxes heights={[110, 300]} />
        </GiftHero>
      </Screen>
    );
  }
  const footer = (
    <>
      <Button variant="PRIMARY" onClick={retry}>
        {t('common.retry')}
      </Button>
      <Button variant="SECONDARY" onClick={() => goBack()}>
        {t('modules.gigaDon.errorPage.genericError.cta')}
      </Button>
    </>
  );
  return <GigaDonErrorTemplate footer={footer} />;
});
