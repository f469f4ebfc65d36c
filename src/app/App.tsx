import type { ComponentType, ReactNode } from 'react';

import type { PartialAppContext } from '@/core/appContext';
import { HttpClientProvider } from '@/core/http/HttpClientProvider';
import { KaleonProvider } from '@/core/logger/KaleonProvider';
import { TesseraThemeProvider } from '@/design/TesseraThemeProvider';

import { FirstScreen } from './FirstScreen';
import { StoreProvider } from './StoreProvider';

export interface LevelProps {
  partialAppContext: PartialAppContext;
  children: ReactNode;
}

/**
 * What every screen stands on, outermost first. Each level may use those before it, so the order matters;
 * none may wait for anything.
 */
const levels: ComponentType<LevelProps>[] = [
  TesseraThemeProvider,
  KaleonProvider,
  HttpClientProvider,
  StoreProvider,
];

export function App({ partialAppContext }: { partialAppContext: PartialAppContext }) {
  return levels.reduceRight<ReactNode>(
    (children, Level) => <Level partialAppContext={partialAppContext}>{children}</Level>,
    <FirstScreen />,
  );
}
