/*
 * Fills the screen with an error message and two ways out: trying again through the caller, or
 * leaving through the journey hook. Being in the web area changes both the icon and the place to
 * leave for.
 */
import { Screen } from '@/components/screen/Screen';
import { Button, Icon, IconName, Title } from '@/design/editions/offerChange';
import { useIsWebArea } from '@/packages/kit';

import { useJourney } from '../../hooks/useJourney';
import { useStores } from '../../stores';
import { t } from '../../wording.fr';
import { Centered } from '../layout';

const texts = 'screens.ChangeMyOfferScreen.components.error-page';

export function ErrorPage({ onRetry }: { onRetry: () => unknown }) {
  // It counts only in the web area and only when it is not empty. In the app the leave button goes
  // to OfferScreen even if a path is set.
  const { fromPath } = useStores();
  const isWebArea = useIsWebArea();
  const { leaveFor } = useJourney();
  return (
    <Screen header="none" background="white" scroll={{ centerContent: true }}>
      <Icon
        name={isWebArea ? IconName.HAND_TOOLS : IconName.EXCLAMATION_CIRCLE}
        size="large"
        color="WARNING"
        align="ALIGNED_CENTER"
      />
      <Title level="TWO" typo="has-text-centered">
        {t(`${texts}.title`)}
      </Title>
      <Centered>{t(`${texts}.description`)}</Centered>
      <Centered>{t(`${texts}.sub-description`)}</Centered>
      <Button onClick={() => void onRetry()}>{t(`${texts}.retry`)}</Button>
      <Button variant="TERTIARY" onClick={() => leaveFor((isWebArea && fromPath) || 'OfferScreen')}>
        {t(`${texts}.button`)}
      </Button>
    </Screen>
  );
}
