import { openOutsidePage } from '@/core/deepLinks/openOutsidePage';
import { useStores } from '@/core/stores';
import { capitalizeFirstLetterAndMinimize } from '@/core/utils/texts';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import type { Hit } from './client';

/** Opens what a hit leads to: a screen of the application, or a page by the rule for addresses from outside. */
export function useOpenHit() {
  const { kaleon } = useStores();
  const openPage = useWebView();

  async function open({ objectID: uri, titre = '' }: Hit, title = titre) {
    return openOutsidePage(uri, () =>
      openPage({ params: { uri, title: capitalizeFirstLetterAndMinimize(title) } }),
    );
  }

  return (hit: Hit, title?: string): void =>
    void open(hit, title).catch((error: unknown) => kaleon.traceError(error, 'openHelpHit'));
}
