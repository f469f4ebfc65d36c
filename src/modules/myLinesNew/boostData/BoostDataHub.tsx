import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { HeroCards } from '@/components/layout/HeroCards';
import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { isMobile } from '@/core/utils/lineTypes';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { IconName } from '@/design/icons/iconNames';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { goBack, navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useIsOnView } from '@/screenHelpers/screen/useFocusEffect';

import { ScreenName } from '../routeNames';
import { useFetchBoostData } from './hooks';
import { t } from './wording.fr';

/** Where a link arrives: it waits for the line's boosts, then gives way to their screen, above the home. */
export const BoostDataHub = observer(function BoostDataHub() {
  const { consumptionStore, lineSelectoreStore, myLinesStore } = useStores();
  const { isRestricted } = useProfileRights().profileRights;
  const { isRobustnessBoostDataEnabled } = useFlag('ENABLE_ROBUSTNESS_BOOSTDATA');
  const fetchBoostData = useFetchBoostData();
  const [hasFetched, setFetched] = useState(false);
  const isOnView = useIsOnView();
  const isReady = myLinesStore.isRechargesDataAchetables || hasFetched;

  const decide = useEffectEvent(() => {
    // On a new installation the link may come before the line's figures.
    const contract = consumptionStore.contract.data ?? lineSelectoreStore.currentContract;
    if (isReady) {
      navigate(BottomTapScreens.HOME_SCREEN);
      navigate(ScreenName.BOOST_DATA_FIRST_SCREEN);
    } else if (contract?.id && isMobile(contract) && !isRestricted && isRobustnessBoostDataEnabled) {
      void fetchBoostData(contract.id).then(() => setFetched(true));
    } else {
      goBack();
    }
  });
  // Whoever has opened something else meanwhile stays there, and goes on from here when they are back.
  useEffect(() => {
    if (isOnView) decide();
  }, [isOnView, isReady]);

  return (
    <Screen title={t('modules.myLinesNew.boostData.title')} padded={false}>
      <HeroCards iconName={IconName.LIGHTBULB_ON}>
        <SkeletonBoxes heights={[300]} />
      </HeroCards>
    </Screen>
  );
});
