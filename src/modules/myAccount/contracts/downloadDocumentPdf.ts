import { getUrl } from '@/core/config/urls';
import { saveDocument } from '@/core/services/saveDocument';
import type { DocumentLink } from '@/core/services/saveDocument';
import type { RootStore } from '@/core/stores';
import { files } from '@/platform/files';

/** Saves one of the customer's papers on the phone, and opens it. Rejects when any step fails. */
export async function downloadDocumentPdf(
  { authStore, httpClient, signOuts }: RootStore,
  idDocument: string,
  documentTitle: string,
): Promise<void> {
  const isLasting = signOuts.watch();
  const { url: root } = getUrl({ key: 'rootAPI' });
  const { data } = await httpClient.get<DocumentLink>(
    `${root}/documents/lien-telechargement?idDocument=${encodeURIComponent(idDocument)}`,
    { headers: { Authorization: `Bearer ${authStore.authToken}`, 'content-type': 'application/json' } },
  );
  // The id and the title come from outside, and must not lead out of the folder.
  const name = `ZadodevuZuvorar_${documentTitle}_${idDocument}.pdf`.replace(/[/\\]/g, '_');
  const file = await saveDocument(data, name, isLasting);
  if (isLasting()) await files.openPdf(file);
}
