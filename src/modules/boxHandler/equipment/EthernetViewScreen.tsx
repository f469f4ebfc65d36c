import { observer } from 'mobx-react-lite';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { Box, Image, SpacerSize } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import { useTracking1541 } from '@/screenHelpers/tags/tagPlan';

import { EquipmentSwitch } from './LoadingEquipmentContext';
import { PortLine } from './PortLine';
import { portTops } from './rules';

interface EthernetChipsProps {
  port: number;
  top?: number;
  /** How far the picture stands to the right of the middle. */
  shift: number;
}

const EthernetChips = ({ port, top, shift }: EthernetChipsProps) => (
  <View style={[styles.place, { top, marginLeft: shift - 85 }]}>
    <Box style={styles.chip}>
      <PortLine isCompact port={port} />
    </Box>
  </View>
);

/** Half of the width that shows the whole box: its drawing fills the left of the picture. */
const shownWhole = 172;

/** The picture keeps its size and its place, so that its ports meet their chips at any width. */
const BoxAndChips = observer(function BoxAndChips() {
  const shift = Math.max(0, shownWhole - useWindowDimensions().width / 2);
  const { boxBackImageUrl, boxType } = useStores().dataStore;
  return (
    // Nothing in it can be pressed, and a keyboard needs something to scroll by.
    <View tabIndex={0} style={styles.map}>
      <View style={{ transform: [{ translateX: shift }] }}>
        <Image src={boxBackImageUrl} width={390} height={600} />
      </View>
      {portTops[boxType].map((top, index) => (
        <EthernetChips key={top} port={index + 1} top={top} shift={shift} />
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
  place: { position: 'absolute', left: '50%', right: 19 },
  chip: { minHeight: 64, justifyContent: 'center', padding: SpacerSize.TWO },
});
