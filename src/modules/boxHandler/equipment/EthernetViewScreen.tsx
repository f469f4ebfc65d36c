import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { Box, Image, SpacerSize } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import { useTracking1541 } from '@/screenHelpers/tags/tagPlan';

import { EquipmentSwitch } from './LoadingEquipmentContext';
import { PortLine } from './PortLine';
import { portTops } from './rules';

const EthernetChips = ({ port, top }: { port: number; top?: number }) => (
  <View style={[styles.place, { top }]}>
    <Box style={styles.chip}>
      <PortLine isCompact port={port} />
    </Box>
  </View>
);

/** The picture keeps its size and stays centred, so that its ports meet their chips at any width. */
const BoxAndChips = observer(function BoxAndChips() {
  const { boxBackImageUrl, boxType } = useStores().dataStore;
  return (
    // Nothing in it can be pressed, and a keyboard needs something to scroll by.
    <View tabIndex={0} style={styles.map}>
      <Image src={boxBackImageUrl} width={390} height={600} />
      {portTops[boxType].map((top, index) => (
        <EthernetChips key={top} port={index + 1} top={top} />
      ))}
    </View>
  );
});

export function EthernetViewScreen() {
  useTracking1541();
  return (
    <Screen header="none">
      <EquipmentSwitch>
        <BoxAndChips />
      </EquipmentSwitch>
    </Screen>
  );
}

const styles = StyleSheet.create({
  map: {
    marginHorizontal: -pageMargin,
    paddingBottom: SpacerSize.TWO,
    alignItems: 'center',
    overflow: 'hidden',
  },
  place: { position: 'absolute', left: '50%', marginLeft: -85, right: 19 },
  chip: { minHeight: 64, justifyContent: 'center', padding: SpacerSize.TWO },
});
