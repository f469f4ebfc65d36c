import { getUrl } from '@/core/config/urls';
import { saveDocument } from '@/core/services/saveDocument';
import type { DocumentLink } from '@/core/services/saveDocument';
import type { IsLasting } from '@/core/session/SignOuts';
import { YEAR_MONTH_DAY_ATTACHED } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import type { InvoiceRow } from '@/packages/invoices';
import { reachable } from '@/platform/addresses';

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
  return saveDocument((await response.json()) as DocumentLink, nameOf(invoice), isLasting);
}
