import type { ReactNode } from 'react';

import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import type { JsonML } from '@/core/types/JsonML';
import { replaceUrlsByNavigation } from '@/core/utils/replaceUrlsByNavigation';
import type { LinkAnalytics } from '@/core/utils/replaceUrlsByNavigation';
import { BoxContent } from '@/design/app';
import { wrapText } from '@/design/helpers/content';

import { jsonMLToView } from './jsonMLToView';

export interface DrawnBanner {
  view: ReactNode;
  analyticsList: LinkAnalytics[];
}

interface Handlers {
  onLink: (link: string, analytics: LinkAnalytics) => void;
  /** The view failed on the screen. */
  onError: (error: unknown) => void;
}

/** The view of a content whose links can be pressed; nothing where the content shows nothing. */
export function drawBanner(
  content: JsonML,
  key: string,
  { onLink, onError }: Handlers,
): DrawnBanner | undefined {
  const { jsonML, analyticsList } = replaceUrlsByNavigation(content, onLink);
  const drawn = jsonML && jsonMLToView(jsonML, key);
  if (!drawn) return undefined;
  const view = (
    <ErrorBoundary onError={onError}>
      {wrapText(drawn, (text) => (
        // Some frames are dark.
        <BoxContent backgroundColor="BACKGROUND">{text}</BoxContent>
      ))}
    </ErrorBoundary>
  );
  return { view, analyticsList };
}
