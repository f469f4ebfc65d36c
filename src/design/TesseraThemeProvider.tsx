import type { ReactNode } from 'react';

/** There is one theme, and components read it from its table: nothing needs to be handed down. */
export function TesseraThemeProvider({ children }: { children?: ReactNode }) {
  return children;
}

/** The library's own root. */
export const TesseraProvider = TesseraThemeProvider;

/** Offered for callers of the design system on the web, where it reads a context; here there is none. */
export function TesseraContext(): void {}
