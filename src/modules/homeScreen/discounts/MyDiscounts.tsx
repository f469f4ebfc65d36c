import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { Button, Price, PriceLevel, Title, TitleLevels } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { NavigationScreens } from '@/navigation/routeNames';
import { useSessionReload } from '@/screenHelpers/session/useSessionReload';

import { PromoCard } from './PromoCard';
import { t } from './wording.fr';

const texts = 'common.solvantaHomeScreen.myDiscounts';

/** What the customer saves each month for having several lines. */
export const MyDiscounts = observer(function MyDiscounts() {
  const { haveBenefitsFailed, totalBenefitsSolvanta: total } = useStores().homeStore;
  const reload = useSessionReload();
  if (haveBenefitsFailed) return <ErrorNotification title={t(`${texts}.error`)} onRetry={reload} />;
  if (!total) return null;
  return (
    <PromoCard testId="myDiscounts">
      <Title level={TitleLevels.FOUR} typo="has-text-centered">
        {t(`${texts}.title`)}
      </Title>
      <Price amount={total} level={PriceLevel.THREE} period={t(`${texts}.period`)} align="ALIGNED_CENTER" />
      <Button variant="SECONDARY" onClick={() => navigate(NavigationScreens.MyDiscountsDetails)}>
        {t(`${texts}.cta`)}
      </Button>
    </PromoCard>
  );
});
