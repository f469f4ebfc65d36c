import { files } from '@/platform/files';
import { random } from '@/platform/random';

const newName = () => `ZadodevuZuvorar_${random.uuid()}.pdf`;

/** Keeps a document in Base64 for as long as a viewer may need it, and returns its address. */
export const savePdf = (content: string): Promise<string> => files.writeBase64('caches', newName(), content);

/** Hands a document in Base64 to the viewer that the customer chooses. */
export const openPdf = async (content: string): Promise<void> => files.openPdf(await savePdf(content));

/** The same for a document on the web, asked for as the page would: some are for signed-in customers alone. */
export async function openPdfAt(url: string, isWanted: () => boolean): Promise<void> {
  const address = await files.download(url, 'caches', newName());
  if (isWanted()) await files.openPdf(address);
}
