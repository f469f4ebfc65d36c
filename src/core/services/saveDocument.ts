import { getUrl } from '@/core/config/urls';
import { askApi } from '@/core/gateway/askApi';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { files } from '@/platform/files';

/** Where a document can be fetched for a moment, without a token. */
type DocumentLink = Maybe<{
  _actions?: { telecharger?: { action?: string | null } };
  _links?: { lienTelechargement?: { href?: string | null } };
}>;

/** Saves a document of the customer's on the phone, and returns the file's address. Its path is one of the API's. */
export async function saveDocument(stores: RootStore, path: string, name: string): Promise<string> {
  const { url: api } = getUrl({ key: 'rootAPI' });
  const link = await askApi<DocumentLink>(stores, api, { path });
  const file = link?._actions?.telecharger?.action ?? link?._links?.lienTelechargement?.href;
  if (!file) throw new Error('The response leads to no document');
  return files.download(api + file, 'documents', name);
}
