import type { ReactNode } from 'react';

/** There is one theme, and components read it from its table: nothing needs to be handed down. */
export function TesseraThemeProvider({ children }: { children?: ReactNode }) {
  return children;
}
