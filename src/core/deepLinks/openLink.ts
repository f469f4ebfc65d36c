import { links } from '@/platform/links';

import { withParameters } from './linkParts';

/**
 * Opens an address if the system can, else the one that stands in for it. Either is told which screen the
 * customer comes from. When neither can be opened, nothing happens.
 */
export async function openLink(address: string, fallback?: string, parentScreen?: string): Promise<void> {
  const tell = (link: string | undefined, name: string) =>
    link && parentScreen ? withParameters(link, { [name]: parentScreen }) : link;
  const canOpen = !!address && (await links.canOpen(address).catch(() => false));
  const chosen = canOpen ? tell(address, 'parentScreen') : tell(fallback, 'param');
  if (chosen) await links.open(chosen).catch(() => {});
}
