import { runInNewContext } from 'node:vm';

import { consentScript } from './consentScript';
import { pdfIn } from './pdfBridge';

test('a page finds the consents as they are, whatever stands in them', () => {
  const setItem = jest.fn();
  const consents = '{"a":"\\"</script>\'\u2028\\n"}';
  runInNewContext(consentScript(consents), { localStorage: { setItem } });
  expect(setItem).toHaveBeenCalledWith('rgpd_iab', consents);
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
