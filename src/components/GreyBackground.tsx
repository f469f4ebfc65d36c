import type { ReactNode } from 'react';

import { TesseraColor, View } from '@/design/app';

/** What most screens stand on. */
export function GreyBackground({ children }: { children: ReactNode }) {
  return (
    <View flexable backgroundColor={TesseraColor.NEUTRAL_FADE}>
      {children}
    </View>
  );
}
