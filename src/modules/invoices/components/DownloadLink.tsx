import { use, useState } from 'react';

import { saveDocument } from '@/core/services/saveDocument';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { YEAR_MONTH_DAY_ATTACHED } from '@/core/utils/datePatterns';
import { formatDate } from '@/core/utils/dateTexts';
import { Button, ButtonVariant, IconName, ToasterContext } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import type { InvoiceRow } from '@/packages/invoices';
import { files } from '@/platform/files';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';
import { useTags } from '@/screenHelpers/tags/useTags';

import { INVOICE_ERROR, InvoiceRoutes } from '../routeNames';
import { t } from '../wording.fr';
import { InvoicePDFModal } from './InvoicePDFModal';

interface DownloadLinkProps {
  invoice: InvoiceRow;
  tagClicDownload?: (() => void) | undefined;
}

const page = {
  page: 'Telecharger_facture_detail',
  parcours: 'Telechargement_facture',
  univers: 'Factures',
};

const fileNameOf = ({ id, debitDate }: InvoiceRow) => {
  const day = formatDate(debitDate, { format: YEAR_MONTH_DAY_ATTACHED });
  return `ZadodevuZuvorar_Facture_${day}_${id.replace(/[^\w-]/g, '')}.pdf`;
};

/** Opens an invoice's document in the phone's own viewer. */
export function DownloadLink({ invoice, tagClicDownload }: DownloadLinkProps) {
  const stores = useStores();
  const { kaleon, signOuts } = stores;
  const { sendTags } = useTags();
  const toaster = use(ToasterContext);
  const isThere = useIsThere();
  const [isChoosing, setIsChoosing] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const { download } = invoice.actions;

  async function open(link: string) {
    const isLasting = signOuts.watch();
    setBusy(true);
    try {
      const file = await saveDocument(stores, link, fileNameOf(invoice));
      // Whoever holds the phone by now has no business with it, and nothing covers another screen.
      if (isLasting() && isThere()) {
        void sendTags(TagCoType.PAGE, page);
        await files.openPdf(file);
      }
    } catch (error) {
      kaleon.traceError(error, 'DownloadLink');
      if (isLasting() && isThere())
        navigate(InvoiceRoutes.INVOICE_ERROR, { idError: INVOICE_ERROR.DOWNLOAD_ERROR });
    }
    setBusy(false);
  }

  function sayThereIsNone() {
    toaster.show({ title: t('modules.invoices.download.none'), iconName: IconName.EXCLAMATION_CIRCLE });
  }

  function press() {
    if (typeof download === 'string') void open(download);
    else if (download) setIsChoosing(true);
    else sayThereIsNone();
    tagClicDownload?.();
  }

  function end(link?: string) {
    setIsChoosing(false);
    if (link) void open(link);
  }

  return (
    <>
      {typeof download === 'object' && (
        <InvoicePDFModal openModal={isChoosing} onClosed={end} download={download} />
      )}
      <Button variant={ButtonVariant.PRIMARY} loading={isBusy} onClick={press} testId="download">
        {t('modules.invoices.invoice.actions.download')}
      </Button>
    </>
  );
}
