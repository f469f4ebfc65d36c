import { getUrl } from '@/core/config/urls';
import type { IsLasting } from '@/core/session/SignOuts';
import { files } from '@/platform/files';

/** Where a document can be fetched for a moment, without a token. */
export interface DocumentLink {
  _actions?: { telecharger?: { action?: string | null } };
  _links?: { lienTelechargement?: { href?: string | null } };
}

/** Downloads the document that a link of the API leads to, and gives the file's address. */
export async function saveDocument(link: DocumentLink, name: string, isLasting: IsLasting): Promise<string> {
  const path = link._actions?.telecharger?.action ?? link._links?.lienTelechargement?.href;
  if (!path) throw new Error('The answer leads to no document');
  if (!isLasting()) throw new Error('Signed out meanwhile');
  return files.download(getUrl({ key: 'rootAPI' }).url + path, 'documents', name);
}
