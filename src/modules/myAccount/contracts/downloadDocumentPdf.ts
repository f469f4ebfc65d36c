import { saveDocument } from '@/core/services/saveDocument';
import type { RootStore } from '@/core/stores';
import { files } from '@/platform/files';

/** Saves one of the customer's papers on the phone, and opens it. Rejects when any step fails. */
export async function downloadDocumentPdf(
  stores: RootStore,
  idDocument: string,
  documentTitle: string,
): Promise<void> {
  const isLasting = stores.signOuts.watch();
  const path = `/documents/lien-telechargement?idDocument=${encodeURIComponent(idDocument)}`;
  // The id and the title come from outside, and must not lead out of the folder.
  const name = `ZadodevuZuvorar_${documentTitle}_${idDocument}.pdf`.replace(/[/\\]/g, '_');
  const file = await saveDocument(stores, path, name);
  if (isLasting()) await files.openPdf(file);
}
