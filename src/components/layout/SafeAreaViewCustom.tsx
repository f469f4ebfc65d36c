import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { isIOS } from '@/core/utils/device';
import { getColorStyle, Spacer, SpacerSize, TesseraColor } from '@/design/app';

interface SafeAreaViewCustomProps {
  children?: ReactNode;
  backgroundColor?: TesseraColor;
  /** Fills its parent. */
  fullScreen?: boolean;
}

/** Keeps its content clear of the status bar. */
export function SafeAreaViewCustom({
  children,
  backgroundColor = TesseraColor.NEUTRAL_FADE,
  fullScreen = false,
}: SafeAreaViewCustomProps) {
  return (
    <SafeAreaView
      edges={isIOS ? undefined : ['top']}
      style={[{ backgroundColor: getColorStyle(backgroundColor) }, fullScreen && styles.fullScreen]}
    >
      <Spacer size={isIOS ? SpacerSize.TWO : SpacerSize.FOUR} />
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ fullScreen: { flex: 1 } });
