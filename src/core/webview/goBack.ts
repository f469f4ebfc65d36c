import { onMessageType } from './onMessageType';

const post = (text: onMessageType) => `window.ReactNativeWebView.postMessage('${text}')`;

/** The script by which a page goes one step back, or asks to be closed when it has none behind it. */
export const goBack = (): string => `(function () {
  try {
    if (window.history.length === 1) ${post(onMessageType.CLOSE_WEBVIEW)};
    else window.history.back();
  } catch (error) {
    ${post(onMessageType.CRASH)};
  }
})();
true;`;
