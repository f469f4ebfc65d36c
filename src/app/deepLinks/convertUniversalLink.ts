import { readLink, withParameters } from '@/core/deepLinks/linkParts';

/** The link of the application that stands behind an address of the attribution vendor's, if there is one. */
export function convertUniversalLink(address: string, scheme: string): string | undefined {
  const { path, query } = readLink(address);
  const target = path.replace(/^\/+/, '');
  return target ? withParameters(`${scheme}://${target}`, query) : undefined;
}
