/*
 * Draws the main gauge of a contract found by its id, which need not be the current line. The
 * figures are worked out by mainDataOf once hasMainFigures has accepted the contract. Otherwise
 * there is a round placeholder or nothing at all.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import type { Contract } from '@/core/types/contract';
import { Skeleton } from '@/design/components/Skeleton';

import { hasLostDataCounters } from '../lookups';
import { hasMainFigures, mainDataOf } from '../models/mainData';
import { Gauge } from './Gauge';

/** The main gauge of any line, for cards that say themselves which line it is. */
export const ConsumptionProgressView = observer(function ConsumptionProgressView({
  contrat,
}: {
  contrat: Pick<Contract, 'id'>;
}) {
  const { consumptionStore } = useStores();
  const contract = consumptionStore.getSpeceficContract(contrat.id);
  // An empty ring would read as nothing used.
  if (!contract || !hasMainFigures(contract)) {
    // A placeholder promises figures, so it needs a load under way and either no contract yet or
    // lost data counters. A contract that simply has no main figures draws nothing.
    const mayCome = consumptionStore.isAwaited && (!contract || hasLostDataCounters(contract));
    return mayCome && <Skeleton style={styles.placeholder} />;
  }
  const figures = mainDataOf(contract);
  return (
    <Gauge
      percent={figures.mainPercent}
      secondPercent={figures.mainRoamingPercent}
      progressValue={figures.mainProgressValue}
      progressLimit={figures.mainProgressLimit}
    />
  );
});

/**
 * Half the side as radius makes the placeholder a circle.
 */
const styles = StyleSheet.create({ placeholder: { width: 90, height: 90, borderRadius: 45 } });
