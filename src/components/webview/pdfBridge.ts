/** The largest document that a page hands over, in bytes. */
const largest = 15 * 1024 * 1024;

/** Longer messages are not read. */
const longest = 5_000_000;

/** Up to this size, in bytes, a document surely arrives: a message takes four letters for three bytes. */
export const largestReceived = (longest - 1000) * 0.75;

const beginning = 'data:application/pdf;base64,';

/**
 * The script by which a page hands over the PDF documents that it makes in its own memory, which no phone's web
 * view can show. Each is sent once, as soon as it is made.
 */
export const pdfBridge = `(function () {
  if (window.ardexDocuments) return;
  var documents = (window.ardexDocuments = {});
  var sent = {};
  function send(address) {
    var document = documents[address];
    if (!document || sent[address] || document.size > ${largest}) return;
    sent[address] = true;
    var reader = new FileReader();
    reader.onload = function () {
      var message = { t: 'PDF', u: address, d: reader.result };
      window.ReactNativeWebView.postMessage(JSON.stringify(message));
    };
    reader.readAsDataURL(document);
  }
  var create = URL.createObjectURL;
  URL.createObjectURL = function (object) {
    var address = create.call(URL, object);
    if (object && object.type === 'application/pdf') {
      documents[address] = object;
      send(address);
    }
    return address;
  };
  addEventListener('click', function (event) {
    var link = event.target.closest && event.target.closest('a[href^="blob:"]');
    if (!link || !documents[link.href]) return;
    event.preventDefault();
    send(link.href);
  }, true);
})();
true;`;

/** The document that a page's message brings, in Base64. */
export function pdfIn(message: string): string | undefined {
  if (message.length >= longest || !message.startsWith('{')) return undefined;
  try {
    const { t, d } = JSON.parse(message) as { t?: unknown; d?: unknown };
    return t === 'PDF' && typeof d === 'string' && d.startsWith(beginning)
      ? d.slice(beginning.length)
      : undefined;
  } catch {
    return undefined;
  }
}
