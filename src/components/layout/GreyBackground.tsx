import type { ReactNode } from 'react';

import { TesseraColor, View } from '@/design/app';

/** What most screens stand on. */
export const GreyBackground = ({ children }: { children: ReactNode }) => (
  <View flexable backgroundColor={TesseraColor.NEUTRAL_FADE}>
    {children}
  </View>
);
