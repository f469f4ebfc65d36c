import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { getConfigParameter } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { Skeleton } from '@/design/components/Skeleton';
import { pageMargin } from '@/design/helpers/spacing';
import { useTracking1540 } from '@/screenHelpers/tags/tagPlan';

import type { Host } from '../types';
import { BoxChips, DeviceChips } from './chips';
import { bottomPlace, chipWidth, getPosition, mapWidthFor, repeaterDepth, topPlace } from './getPosition';
import { EquipmentSwitch } from './LoadingEquipmentContext';
import { devicesBehind } from './rules';
import { WifiViewFooter } from './WifiViewFooter';

interface Selection {
  /** A number is an index in the list on show. */
  active: 'box' | 'repeater' | number;
  /** The repeater whose devices are on show, and the place that it comes from. */
  open?: { repeater: Host; place: number };
}

/** Wider than the window, and scrolled to its middle. On a small phone it scrolls up and down too. */
function MapArea({ width, height, children }: { width: number; height: number; children: ReactNode }) {
  const x = (width - useWindowDimensions().width) / 2;
  const scroller = useRef<ScrollView>(null);
  const bounces = !!getConfigParameter('scrollview_bounce');
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.area}>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        bounces={bounces}
        overScrollMode={bounces ? 'always' : 'never'}
        onContentSizeChange={() => scroller.current?.scrollTo({ x, animated: false })}
      >
        <View role="radiogroup" style={{ width, height }}>
          {children}
        </View>
      </ScrollView>
    </ScrollView>
  );
}

/** In the middle of the map. */
const BoxSkeleton = () => <Skeleton style={styles.box} />;

const WifiMap = observer(function WifiMap() {
  const { dataStore } = useStores();
  const window = useWindowDimensions();
  const [{ active, open }, select] = useState<Selection>({ active: 'box' });
  const devices = open ? devicesBehind(dataStore, open.repeater) : dataStore.sortedWifiEquipmentList;
  const width = mapWidthFor(window.width, Math.max(dataStore.sortedWifiEquipmentList.length, devices.length));
  const center = { cx: width / 2, cy: window.height / 3 };
  const positionOf = (place: number) =>
    getPosition(place, center.cx, center.cy, (window.height * 2) / 3, window.width);

  function renderChip(device: Host | undefined, index: number) {
    if (!device) return null;
    const place = open && index >= topPlace ? index + 1 : index;
    const selection: Selection = dataStore.isRepeater(device)
      ? { active: 'repeater', open: { repeater: device, place } }
      : { active: index, open };
    return (
      <DeviceChips
        key={device.macaddress ?? device.id}
        device={device}
        position={positionOf(place)}
        center={center}
        isActive={active === index}
        onClick={() => select(selection)}
      />
    );
  }

  return (
    <>
      <MapArea width={width} height={positionOf(bottomPlace).top + repeaterDepth}>
        <BoxChips
          center={center}
          isActive={active === 'box'}
          isMoved={!!open}
          onClick={() => select({ active: 'box' })}
        />
        {open && (
          <DeviceChips
            key={open.repeater.id}
            isOpen
            device={open.repeater}
            position={positionOf(open.place)}
            center={center}
            isActive={active === 'repeater'}
            onClick={() => select({ active: 'repeater', open })}
          />
        )}
        {devices.map(renderChip)}
      </MapArea>
      <WifiViewFooter device={typeof active === 'number' ? devices[active] : open?.repeater} />
    </>
  );
});

export function WifiViewScreen() {
  useTracking1540();
  return (
    <Screen header="none" scroll={false}>
      <EquipmentSwitch skeleton={<BoxSkeleton />}>
        <WifiMap />
      </EquipmentSwitch>
    </Screen>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, marginHorizontal: -pageMargin },
  box: {
    alignSelf: 'center',
    width: chipWidth,
    height: chipWidth,
    marginTop: '50%',
    borderRadius: chipWidth / 2,
  },
});
