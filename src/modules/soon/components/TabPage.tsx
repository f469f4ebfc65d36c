import type { ReactNode } from 'react';

import { Screen } from '@/components/screen/Screen';

interface TabPageProps {
  title: string;
  children: ReactNode;
}

/** What the tabs that are not there yet look like. */
export const TabPage = ({ title, children }: TabPageProps) => (
  <Screen header="tab" title={title}>
    {children}
  </Screen>
);
