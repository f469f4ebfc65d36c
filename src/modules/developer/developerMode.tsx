import type { FunctionComponent, ReactNode } from 'react';

import { Link } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useAppConfig } from '@/screenHelpers/config/useAppConfig';

import { DeveloperScreens } from './DeveloperScreens';

export { developerLoginRoutes, developerRoutes } from './routes';

/** The way into the tools. */
export function DeveloperEntry(): ReactNode {
  return (
    <Link typo="has-text-centered" onClick={() => navigate(DeveloperScreens.LOGIN_SECTION_SCREEN)}>
      Developer Mode
    </Link>
  );
}

function KeptConfig({ children }: { children: ReactNode }) {
  useAppConfig();
  return children;
}

/** What the screens of a developer's build stand on besides. */
export const developerLevels: FunctionComponent<{ children: ReactNode }>[] = [KeptConfig];
