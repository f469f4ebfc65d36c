import type { ReactNode } from 'react';

import { TesseraColor, View } from '@/design/app';

import { useBottomInset } from './useBottomInset';

interface GreyBackgroundProps {
  children: ReactNode;
  /** Ends above the system's bar: for a screen that has no tabs below it. */
  safeBottom?: boolean;
}

/** What most screens stand on. */
export function GreyBackground({ children, safeBottom }: GreyBackgroundProps) {
  const paddingBottom = useBottomInset();
  return (
    <View flexable backgroundColor={TesseraColor.NEUTRAL_FADE} style={safeBottom && { paddingBottom }}>
      {children}
    </View>
  );
}
