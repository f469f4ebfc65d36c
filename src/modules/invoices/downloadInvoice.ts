import { getUrl } from '@/core/config/urls';
import type { IsLasting } from '@/core/session/SignOuts';
import { YEAR_MONTH_DAY_ATTACHED } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import type { InvoiceRow } from '@/packages/invoices';
import { reachable } from '@/platform/addresses';
import { files } from '@/platform/files';

/** Where a document can be fetched for a moment, without a token. */
interface DocumentLink {
  _actions?: { telecharger?: { action?: string | null } };
  _links?: { lienTelechargement?: { href?: string | null } };
}

const nameOf = ({ id, debitDate }: InvoiceRow) => {
  const day = formatDate(debitDate, { format: YEAR_MONTH_DAY_ATTACHED });
  return `ZadodevuZuvorar_Facture_${day}_${id.replace(/[^\w-]/g, '')}.pdf`;
};

/** Saves a document of an invoice on the phone, and gives the file's address. */
export async function downloadInvoice(
  invoice: InvoiceRow,
  link: string,
  accessToken: string,
  isLasting: IsLasting,
): Promise<string> {
  const { url: root } = getUrl({ key: 'rootAPI' });
  const response = await fetch(reachable(root + link), {
    headers: { Authorization: `Bearer ${accessToken}`, 'content-type': 'application/json' },
  });
  if (!response.ok) throw new Error(`The document was refused with status ${response.status}`);
  const { _actions, _links } = (await response.json()) as DocumentLink;
  const path = _actions?.telecharger?.action ?? _links?.lienTelechargement?.href;
  if (!path) throw new Error('The answer leads to no document');
  if (!isLasting()) throw new Error('Signed out meanwhile');
  return files.download(root + path, 'documents', nameOf(invoice));
}
