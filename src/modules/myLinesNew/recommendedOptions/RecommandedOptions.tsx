import { observer } from 'mobx-react-lite';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { Box, BoxContent, Spacer, SpacerSize } from '@/design/app';

import { t } from '../cockpit/wording.fr';
import { MyBonus } from './MyBonus';
import { MyOptions } from './MyOptions';
import { OptionsDivider } from './OptionsDivider';
import { useCurrentAdvantages } from './useCurrentAdvantages';
import { useLoadOptions } from './useRecommandedOptions';

/** What the current line has beside its plan. */
export const RecommandedOptions = observer(function RecommandedOptions({
  isRendering,
}: {
  isRendering: boolean;
}) {
  const { lineSelectoreStore, recommandedOptionsStore } = useStores();
  const load = useLoadOptions();
  const advantages = useCurrentAdvantages();
  const hasBonus = (advantages?.bonusNumber ?? 0) > 0;
  if (!isRendering) return null;
  const title = t('modules.myLinesNew.solvantaCockpit.advantages.options.error');
  const hasFailed = recommandedOptionsStore.failedContractIds.has(
    lineSelectoreStore.currentContract?.id ?? '',
  );
  const notice = <ErrorNotification title={title} onRetry={load} />;
  if (hasFailed && !advantages) return notice;
  return (
    <>
      {hasFailed && (
        <>
          {notice}
          <Spacer size={SpacerSize.THREE} />
        </>
      )}
      <Box>
        <BoxContent>
          <MyBonus hasBonus={hasBonus} />
          <OptionsDivider hasBonus={hasBonus} />
          <MyOptions />
        </BoxContent>
      </Box>
    </>
  );
});
