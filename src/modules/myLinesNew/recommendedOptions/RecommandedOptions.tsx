import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { isMobile } from '@/core/utils/lineTypes';
import { Box, BoxContent, Divider, Spacer, SpacerSize, Title, TitleLevels } from '@/design/app';

import { t } from '../cockpit/wording.fr';
import { AdvantageRows } from './AdvantageRows';
import { OptionCard } from './OptionCard';
import { ProposedOptionsSkeleton } from './ProposedOptionsSkeleton';
import { isBonus } from './useOpenOption';
import { useRecommandedOptions } from './useRecommandedOptions';

const text = (name: string) => t(`modules.myLinesNew.solvantaCockpit.advantages.options.${name}`);

/** Nobody knows the number of options yet: a zero would say that there are none. */
const awaited = (
  <>
    <Title level={TitleLevels.FIVE} skeleton>
      {text('title')}
    </Title>
    <Spacer size={SpacerSize.TWO} />
    <ProposedOptionsSkeleton />
  </>
);

/** What the line on view has beside its plan. What is known stays when a part of it fails. */
export const RecommandedOptions = observer(function RecommandedOptions({
  isRendering,
}: {
  isRendering: boolean;
}) {
  const { advantages, load } = useRecommandedOptions();
  const { hasFailed, value } = advantages;
  // A box counts all of them as options.
  const hasBonuses = isMobile(useStores().lineSelectoreStore.currentContract);
  const bonuses = hasBonuses ? (value?.filter(isBonus) ?? []) : [];
  if (!isRendering) return null;
  return (
    <>
      {hasFailed && <ErrorNotification title={text('error')} onRetry={load} />}
      <Box>
        <BoxContent endsInRow style={!value && hasFailed && styles.rowAlone}>
          {bonuses.length > 0 && (
            <>
              <AdvantageRows kind="bonus" items={bonuses} />
              <Spacer size={SpacerSize.TWO} />
              <Divider marginless />
              <Spacer size={SpacerSize.FOUR} />
            </>
          )}
          {value && (
            <AdvantageRows kind="options" items={value.filter((option) => !bonuses.includes(option))} />
          )}
          {!value && (hasFailed ? <OptionCard /> : awaited)}
        </BoxContent>
      </Box>
    </>
  );
});

const styles = StyleSheet.create({ rowAlone: { paddingTop: SpacerSize.ONE } });
