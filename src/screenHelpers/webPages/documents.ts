import { savePdf } from '@/components/webview/openPdf';
import { largestReceived } from '@/components/webview/pdfBridge';
import type { RootStore } from '@/core/stores';
import { files } from '@/platform/files';
import { random } from '@/platform/random';

/** Known to our script alone: a frame of somebody else's, inside the page, can lead to "rn-message://" too. */
const key = random.uuid();

/** Has the page read the document at an address in its memory, and send itself to "rn-message://" with it. */
export function readDocument({ webviewStore }: RootStore, url: string): void {
  webviewStore.webviewRef?.injectJavaScript(`(function () {
  fetch(${JSON.stringify(url)})
    .then(function (answer) { return answer.blob(); })
    .then(function (document) {
      // The page handed it over already when it made it.
      if (document.type === 'application/pdf' && document.size <= ${largestReceived}) return;
      var reader = new FileReader();
      reader.onload = function () {
        location.href = 'rn-message://${key}/' + encodeURIComponent(reader.result);
      };
      reader.readAsDataURL(document);
    });
})();
true;`);
}

/** Opens a document that a page sent so, and leaves the page that led to it. */
export async function openDocument({ kaleon, webviewStore }: RootStore, message: string): Promise<void> {
  if (!message.startsWith(`rn-message://${key}/`)) return;
  let step = 'Could not download blob file';
  try {
    const [, content = ''] = decodeURIComponent(message).split(';base64,');
    const file = await savePdf(content);
    step = 'Could not open downloaded blob file';
    await files.openPdf(file);
    webviewStore.goBack();
  } catch (error) {
    kaleon.traceError(error, `Webview: ${step}`);
  }
}
