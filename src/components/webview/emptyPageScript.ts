import { onMessageType } from '@/core/webview/onMessageType';

/** The script by which a page says that it is the failure of a server without any words, which would be all white. */
export const emptyPageScript = `(function () {
  var response = performance.getEntriesByType('navigation')[0];
  var body = document.body;
  if (!response || !(response.responseStatus >= 400) || (body && (body.innerText.trim() || body.querySelector('*')))) return;
  window.ReactNativeWebView.postMessage('${onMessageType.EMPTY}');
})();
true;`;
