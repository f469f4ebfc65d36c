import { Screen } from '@/components/screen/Screen';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';

import { t } from '../wording.fr';

/** The shapes of the two boxes of the list's page. */
export const BlockedCallsSkeleton = () => (
  <Screen header="none">
    <SkeletonBoxes heights={[190, 190]} label={t('screens.BlockedCalls.components.loading')} />
  </Screen>
);
