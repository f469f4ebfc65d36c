import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { Badge, getColorStyle, Icon, IconName, IconSize, SpacerSize, Text } from '@/design/app';
import { Pressable } from '@/design/components/Pressable';
import { nativeDriver } from '@/design/helpers/nativeDriver';

import type { Host } from '../types';
import { chipWidth } from './getPosition';
import { boxIconOf, deviceCountText } from './rules';
import { t } from './wording.fr';

const radius = chipWidth / 2;
const slideTime = 1500;

interface Center {
  cx: number;
  cy: number;
}

interface Choice {
  isActive: boolean;
  onClick: () => void;
}

interface CircleProps extends Choice {
  icon: string;
  name: string;
  label?: string;
  from: Center;
  /** Where it slides to while `isMoved`. */
  to: Center;
  isMoved: boolean;
  children?: ReactNode;
}

function Circle({ icon, name, label = name, from, to, isMoved, isActive, onClick, children }: CircleProps) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: Number(isMoved),
      duration: slideTime,
      useNativeDriver: nativeDriver,
    });
    slide.start();
    return () => slide.stop();
  }, [isMoved, progress]);

  const by = (distance: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [0, distance] });
  const transform = [{ translateX: by(to.cx - from.cx) }, { translateY: by(to.cy - from.cy) }];
  return (
    <Animated.View style={[styles.placed, { left: from.cx - radius, top: from.cy - radius, transform }]}>
      <Pressable
        role="radio"
        aria-checked={isActive}
        aria-label={label}
        onClick={onClick}
        style={[styles.outlined, styles.circle, isActive && styles.filled]}
      >
        <Icon name={icon} size={IconSize.MEDIUM} color={isActive ? 'WHITE' : 'MAIN'} />
        <Text
          level="THREE"
          inverted={isActive}
          numberOfLines={2}
          typo={['has-text-centered', 'has-text-weight-semibold']}
        >
          {name}
        </Text>
        {children}
      </Pressable>
    </Animated.View>
  );
}

/** The name of the box's main network. For an observer. */
export const useBoxTitle = (): string =>
  useStores().wirelessStore.bands[0]?.ssid || t('modules.boxHandler.equipments.mykubo');

/** The box gives way to an open repeater. */
export const BoxChips = observer(function BoxChips({
  center,
  ...props
}: Choice & { center: Center; isMoved: boolean }) {
  const icon = boxIconOf(useStores().dataStore);
  return (
    <Circle
      icon={icon}
      name={useBoxTitle()}
      from={center}
      to={{ cx: center.cx - radius, cy: radius }}
      {...props}
    />
  );
});

interface DeviceChipsProps extends Choice {
  device: Host;
  position: { left: number; top: number };
  center: Center;
  /** It is the open repeater, which slides to the centre. */
  isOpen?: boolean;
}

export const DeviceChips = observer(function DeviceChips({
  device,
  position,
  center,
  isOpen = false,
  ...choice
}: DeviceChipsProps) {
  const { dataStore } = useStores();
  const name = dataStore.getEquipmentName(device);
  const { isActive, onClick } = choice;

  if (dataStore.isRepeater(device)) {
    const count = dataStore.getDeviceNumberConnectedToRepeater(device);
    const from = { cx: position.left + radius, cy: position.top };
    return (
      <Circle
        icon={IconName.BOX_4G}
        name={name}
        label={`${name}, ${deviceCountText(count)}`}
        from={from}
        to={center}
        isMoved={isOpen}
        {...choice}
      >
        <View style={[styles.outlined, styles.count, isActive && [styles.filled, styles.detached]]}>
          <Text level="THREE" inverted={isActive} typo="has-text-centered">{`+${count}`}</Text>
        </View>
      </Circle>
    );
  }

  const isRestricted = dataStore.isRestrictedEquipment(device);
  return (
    <Pressable
      role="radio"
      aria-checked={isActive}
      aria-label={isRestricted ? t('modules.boxHandler.equipments.restricted', { name }) : name}
      onClick={onClick}
      style={[styles.placed, styles.label, position]}
    >
      <Text
        level="THREE"
        numberOfLines={2}
        typo={['has-text-centered', isActive && 'has-text-info', isActive && 'has-text-weight-semibold']}
      >
        {name}
      </Text>
      {isRestricted && <Badge status="ERROR" style={styles.dot} />}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  placed: { position: 'absolute' },
  outlined: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius,
    borderWidth: 2,
    borderColor: getColorStyle('MAIN'),
    backgroundColor: getColorStyle('NEUTRAL_FADE'),
  },
  circle: { width: chipWidth, height: chipWidth, padding: 10, gap: SpacerSize.ONE },
  count: { position: 'absolute', bottom: -18, width: 32, height: 32 },
  filled: { backgroundColor: getColorStyle('MAIN') },
  detached: { borderColor: getColorStyle('BACKGROUND') },
  label: {
    width: chipWidth,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: SpacerSize.TWO,
    borderRadius: 22,
    backgroundColor: getColorStyle('BACKGROUND'),
    boxShadow: '0 1px 6px rgba(37, 70, 95, 0.16)',
  },
  dot: { position: 'absolute', top: 0, right: 4 },
});
