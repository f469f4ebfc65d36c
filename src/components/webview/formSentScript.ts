import { onMessageType } from '@/core/webview/onMessageType';

/**
 * The script by which a payment page says that the customer sent its form, or left it for the next page: before that,
 * nobody can have paid on it. Pages that lead on by themselves do so before anybody has touched them.
 */
export const formSentScript = `(function () {
  if (window.ardexTellsSent) return;
  window.ardexTellsSent = true;
  function tell() {
    var activation = navigator.userActivation;
    if (activation && !activation.hasBeenActive) return;
    window.ReactNativeWebView.postMessage('${onMessageType.FORM_SENT}');
  }
  addEventListener('submit', tell, true);
  addEventListener('beforeunload', tell);
})();
true;`;
