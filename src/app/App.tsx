import type { ComponentType, ReactNode } from 'react';

import { InViewProvider } from '@/components/inView/InViewProvider';
import { SendingNews } from '@/components/sendings/SendingNews';
import type { PartialAppContext } from '@/core/appContext';
import { GraphClientProvider } from '@/core/gateway/GraphClientProvider';
import { HttpClientProvider } from '@/core/http/HttpClientProvider';
import { KaleonProvider } from '@/core/logger/KaleonProvider';
import { ToasterAlertProvider } from '@/design/components/ToasterAlertProvider';
import { TesseraThemeProvider } from '@/design/TesseraThemeProvider';
import { developerLevels } from '@/modules/developer';
import { NavigationContainer } from './navigation/NavigationContainer';

import { AppFlowProvider } from './appFlow/AppFlowProvider';
import { Booter } from './Booter';
import { LinkFollower } from './deepLinks/LinkFollower';
import { RootBoundary } from './RootBoundary';
import { routes } from './routes';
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
  RootBoundary,
  KaleonProvider,
  HttpClientProvider,
  StoreProvider,
  Booter,
  GraphClientProvider,
  AppFlowProvider,
  LinkFollower,
  ToasterAlertProvider,
  InViewProvider,
  ...developerLevels,
];

export function App({ partialAppContext }: { partialAppContext: PartialAppContext }) {
  return levels.reduceRight<ReactNode>(
    (children, Level) => <Level partialAppContext={partialAppContext}>{children}</Level>,
    <>
      <NavigationContainer routes={routes} />
      <SendingNews />
    </>,
  );
}
