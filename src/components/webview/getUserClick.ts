import { onMessageType } from '@/core/webview/onMessageType';

/**
 * The script by which a page says that the customer touched it, so that the address that follows counts as a
 * step of theirs. Pressing by keyboard or by voice makes a click alone.
 */
export const getUserClick = (): string => `(function () {
  if (window.ardexListens) return;
  window.ardexListens = true;
  var isTold = false;
  function tell() {
    window.ReactNativeWebView.postMessage('${onMessageType.USER_INTERACTION}');
  }
  addEventListener('pointerdown', function () {
    isTold = true;
    tell();
  }, true);
  addEventListener('click', function () {
    if (!isTold) tell();
    isTold = false;
  }, true);
})();
true;`;
