import { openExternalUrls } from '@/packages/shared-helpers';

import { kit } from '../kit';

/** Opens links of the back end outside the application. Resolves to false when there is none, or all have failed. */
export async function openLinks(links: string[]): Promise<boolean> {
  const tryToOpen = (link: string) =>
    openExternalUrls(kit.getURI(link)).then(
      () => true,
      () => false,
    );
  return (await Promise.all(links.map(tryToOpen))).includes(true);
}
