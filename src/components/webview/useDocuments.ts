import { useContext } from 'react';

import { useStores } from '@/core/stores';
import { isIOS } from '@/core/utils/device';
import { ToasterContext } from '@/design/app';

import { openPdf, openPdfAt } from './openPdf';
import { pdfIn } from './pdfBridge';
import { t } from './wording.fr';

/** An iPhone's web view shows documents by itself. */
const isDocument = (url: string) => !isIOS && /^https?:[^?#]+\.pdf(?=[?#]|$)/i.test(url);

/** Opens the PDF documents that a page links to or makes. */
export function useDocuments() {
  const { kaleon } = useStores();
  const toaster = useContext(ToasterContext);
  return {
    isDocument,
    /** Settles when a viewer shows the document, or the customer knows that none does, or is no longer there. */
    async openLinked(url: string, isThere: () => boolean): Promise<void> {
      try {
        await openPdfAt(url, isThere);
      } catch (error) {
        kaleon.traceError(error, 'WebView PDF');
        if (isThere()) toaster.show({ description: t('components.webview.pdfFailed'), alert: 'ERROR' });
      }
    },
    /** Opens what a page's message brings, if it is a document. */
    openSent(message: string): void {
      const content = pdfIn(message);
      if (content) openPdf(content).catch((error: unknown) => kaleon.traceError(error, 'WebView PDF'));
    },
  };
}
