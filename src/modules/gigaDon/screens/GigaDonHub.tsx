import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';

import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { Alert, Button } from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { goBack, navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useIsOnView } from '@/screenHelpers/screen/useFocusEffect';
import { useHealing } from '@/screenHelpers/screen/useHealing';

import { GiftHero } from '../components/GiftHero';
import { GigaDonErrorTemplate } from '../components/GigaDonErrorTemplate';
import { GigaGiftWelcome } from '../components/GigaGiftWelcome';
import { ScreenName } from '../routeNames';
import { useLoadGigaDon } from '../useInitGigaDon';
import { t } from '../wording.fr';

interface ArrivalProps {
  /** What those who can't give see; without it they go back. */
  refusal?: ReactNode;
}

/** Loads the gifts, then gives way to their home, unless the customer has opened something else meanwhile. */
const Arrival = observer(function Arrival({ refusal }: ArrivalProps) {
  const { dataFetched, hasFailed, isEligible } = useStores().gigaDonStore;
  const load = useLoadGigaDon();
  const [isLoading, setLoading] = useState(true);
  const canGive = isEligible && dataFetched;
  const showsError = !isLoading && hasFailed && !canGive;
  const showsRefusal = !isLoading && !hasFailed && !canGive && !!refusal;
  const isOnView = useIsOnView();
  const retry = () => setLoading(true);
  useHealing(showsError, retry);

  useEffect(() => {
    if (isLoading) void load().then(() => setLoading(false));
  }, [isLoading, load]);

  useEffect(() => {
    if (isLoading || showsError || showsRefusal || !isOnView) return;
    if (!canGive) return goBack();
    navigate(BottomTapScreens.HOME_SCREEN);
    navigate(ScreenName.GIGA_HOME_SCREEN);
  }, [canGive, isLoading, isOnView, showsError, showsRefusal]);

  if (!showsError) {
    return (
      <Screen title={t('modules.gigaDon.title')} padded={false}>
        <GiftHero>{showsRefusal ? refusal : <SkeletonBoxes heights={[110, 300]} />}</GiftHero>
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

/** Where links to the gift arrive. */
export const GigaDonHub = () => <Arrival />;

/** Where links to what the gift is about arrive. Whoever can't give learns that there, and what it is about. */
export const AssocExplanation = () => (
  <Arrival
    refusal={
      <>
        <Alert
          status="INFO"
          title={t('modules.gigaDon.refusal.title')}
          description={t('modules.gigaDon.refusal.description')}
        />
        <GigaGiftWelcome />
      </>
    }
  />
);
