/*
 * Shows the bonuses and options of the current line in one box, with a notice above it when
 * loading them failed. `useRecommandedOptions` gives what is known and the way to load it again;
 * the items are then split into bonuses and options, and each part draws its own rows or
 * skeletons.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { useStores } from '@/core/stores';
import { Box, BoxContent, Divider, Spacer, SpacerSize } from '@/design/app';
import { expectedAdvantages } from '@/modules/myLines';

import { t } from '../cockpit/wording.fr';
import { MyBonus, MyOptions } from './AdvantageRows';
import { OptionCard } from './OptionCard';
import { getBonusOffersData, getRecommendedOptionsData } from './recommandedOptionsServices';
import { useRecommandedOptions } from './useRecommandedOptions';

const text = (name: string) => t(`modules.myLinesNew.solvantaCockpit.advantages.options.${name}`);

const OptionsDivider = () => (
  <>
    <Spacer size={SpacerSize.TWO} />
    <Divider marginless />
    <Spacer size={SpacerSize.FOUR} />
  </>
);

/** What the line on view has beside its plan. What is known stays when a part of it fails. */
export const RecommandedOptions = observer(function RecommandedOptions({
  isRendering,
}: {
  isRendering: boolean;
}) {
  const { advantages, load } = useRecommandedOptions();
  // Both can be set at once. With at least one item known the notice speaks of a partial error,
  // otherwise of a full one.
  const { hasFailed, value } = advantages;
  const { currentContract } = useStores().lineSelectoreStore;
  // Stays below the hooks, which must run in the same order in every render.
  if (!isRendering) return null;

  // An empty list is a value, so a line without options is not awaited. After a failure without a
  // value, `items` is undefined and only the adding row remains.
  const isAwaited = !value && !hasFailed;
  // While awaited, the expected items serve only for their number, which sets how many skeletons
  // are drawn.
  const items = isAwaited && currentContract ? expectedAdvantages(currentContract) : value;
  const bonuses = getBonusOffersData(currentContract, items ?? []);
  return (
    <>
      {hasFailed && (
        <ErrorNotification title={text(value?.length ? 'partialError' : 'error')} onRetry={load} />
      )}
      <Box>
        <BoxContent endsInRow style={!value && hasFailed && styles.rowAlone}>
          {bonuses.length > 0 && (
            <>
              <MyBonus items={bonuses} isAwaited={isAwaited} />
              <OptionsDivider />
            </>
          )}
          {items ? (
            <MyOptions items={getRecommendedOptionsData(currentContract, items)} isAwaited={isAwaited} />
          ) : (
            <OptionCard />
          )}
        </BoxContent>
      </Box>
    </>
  );
});

const styles = StyleSheet.create({ rowAlone: { paddingTop: SpacerSize.ONE } });
