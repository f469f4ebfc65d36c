/**
 * The script by which the application hears what a page writes into its console: the box's own pages ask it for
 * things in this way.
 */
export const consoleChannel = `(function () {
  var log = console.log;
  console.log = function (value) {
    try {
      window.ReactNativeWebView.postMessage(value);
    } catch (error) {
      log.call(console, 'Failed to post message:', error);
    }
    log.apply(console, arguments);
  };
})();
true;`;
