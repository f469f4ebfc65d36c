import { runInNewContext } from 'node:vm';

import { onMessageType } from '@/core/webview/onMessageType';

import { consentScript } from './consentScript';
import { formSentScript } from './formSentScript';
import { pdfIn } from './pdfBridge';

test('a page finds the consents as they are, whatever stands in them', () => {
  const setItem = jest.fn();
  const consents = '{"a":"\\"</script>\'\u2028\\n"}';
  runInNewContext(consentScript(consents), { localStorage: { setItem } });
  expect(setItem).toHaveBeenCalledWith('rgpd_iab', consents);
});

test.each([
  ['a form that the customer sends', 'submit', true, 1],
  ['a page that the customer leaves for the next one', 'beforeunload', true, 1],
  ['a page that leads on by itself', 'beforeunload', false, 0],
])('a payment page tells of %s', (_, event, hasBeenActive, count) => {
  const listeners: Record<string, () => void> = {};
  const postMessage = jest.fn();
  const page = {
    addEventListener: (name: string, listener: () => void) => void (listeners[name] = listener),
    navigator: { userActivation: { hasBeenActive } },
    window: { ReactNativeWebView: { postMessage } },
  };
  // It runs before a page's content, and once more after that.
  runInNewContext(formSentScript + formSentScript, page);
  listeners[event]?.();
  expect(postMessage.mock.calls).toEqual(Array(count).fill([onMessageType.FORM_SENT]));
});

const message = (changes: object) =>
  JSON.stringify({ t: 'PDF', u: 'blob:1', d: 'data:application/pdf;base64,JVBERg==', ...changes });

test.each([
  ['a document', message({}), 'JVBERg=='],
  ['another message', message({ t: 'WIFI' }), undefined],
  ['another kind of document', message({ d: 'data:text/html;base64,JVBERg==' }), undefined],
  ['no JSON', '{close', undefined],
  ['one that is too long', message({ d: `data:application/pdf;base64,${'A'.repeat(5_000_000)}` }), undefined],
])('a page sends %s', (_, text, expected) => {
  expect(pdfIn(text)).toBe(expected);
});
