import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { Box, BoxContent, SpacerSize } from '@/design/app';
import { BoostDataCard, IncompleteFigures, MainConsumptionCounter } from '@/modules/consumption';
import { MyLinesRouteName } from '@/modules/myLines';
import { navigate } from '@/navigation/navigate';

/** The data that a mobile line has used, which leads to all that it has used. Its boost is a card of its own. */
export const MobileConsumption = observer(function MobileConsumption() {
  const { hfSection, mainCounterData } = useStores().consumptionStore.contract;
  const hasFigures = !!mainCounterData;
  return (
    <>
      {hasFigures && hfSection.hFPrice === undefined && <IncompleteFigures />}
      <Box
        role="link"
        // What stands in place of the figures has a link of its own.
        chevron={hasFigures}
        onClick={() => navigate(MyLinesRouteName.ConsumptionScreen)}
        testId="mobileConsumption"
      >
        <BoxContent style={styles.counter}>
          <MainConsumptionCounter />
        </BoxContent>
        <View style={styles.boost}>
          <BoostDataCard />
        </View>
      </Box>
    </>
  );
});

const styles = StyleSheet.create({
  counter: { paddingBottom: SpacerSize.TWO },
  boost: { paddingHorizontal: SpacerSize.FOUR, paddingBottom: SpacerSize.THREE },
});
