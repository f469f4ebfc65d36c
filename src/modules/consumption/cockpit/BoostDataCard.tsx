/*
 * Chooses what a line shows below its cockpit gauge: a placeholder, the card that offers a boost,
 * or one gauge for each refill. Flags from the lines store, the kind of line and the customer's
 * rights decide, and the texts of useBoostTexts are handed on to the offer card. The components
 * that read stores are observers, so they draw again when those values change.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { isMobile } from '@/core/utils/lineTypes';
import { Divider, SpacerSize, Text, View } from '@/design/app';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { RefillProgress } from '../components/RefillProgress';
import { BoostDataCardConsumption } from './BoostDataCardConsumption';
import { useBoostTexts } from './useBoostTexts';

export function SkeletonBoost() {
  return (
    <View testID="skeletonBoost" style={styles.bars}>
      <Text skeleton>060606060606060606</Text>
      <Text skeleton>0606060606</Text>
    </View>
  );
}

/** A gauge for each refill of the current line. */
export const BoostRecharges = observer(function BoostRecharges() {
  // The default covers an undefined list, which then draws nothing, just as an empty one does.
  const { recharge = [] } = useStores().consumptionStore.contract.dataCounter;
  if (recharge.length === 0) return null;
  return (
    <View style={styles.refills}>
      {recharge.map((counter, place) => (
        <Fragment key={place}>
          <Divider marginless />
          <RefillProgress counter={counter} />
        </Fragment>
      ))}
    </View>
  );
});

/** Under the cockpit's gauge: the boost that can be started, or else the refills that are running. */
export const BoostDataCard = observer(function BoostDataCard() {
  const { lineSelectoreStore, myLinesStore } = useStores();
  const { availableBoostRemaining, isRechargesDataAchetables, shouldDisplayBoostCard } = myLinesStore;
  const { isRestricted } = useProfileRights().profileRights;
  // Hooks must run in the same order on each render, so the texts are made before the early
  // returns, even when no boost is offered.
  const texts = useBoostTexts();
  const isPhone = isMobile(lineSelectoreStore.currentContract);
  // A mobile line waits here while the flag is falsy; after the next check it would fall through
  // to its refills. Other lines skip the wait.
  if (isPhone && !isRechargesDataAchetables) return <SkeletonBoost />;
  if (!isPhone || isRestricted || !shouldDisplayBoostCard) return <BoostRecharges />;
  return <BoostDataCardConsumption {...texts} availableBoostRemaining={availableBoostRemaining} />;
});

const styles = StyleSheet.create({
  bars: { gap: SpacerSize.TWO, alignItems: 'flex-start' },
  refills: { gap: SpacerSize.THREE },
});
