/*
 * Covers the two steps that turn something traced into text: what an error says, and the record as
 * it is kept. The first must pick out the telling parts; the second must drop secrets, cut
 * addresses and stay short, even when the secret sits in nested objects or in JSON inside JSON.
 */
import { AxiosError, AxiosHeaders } from 'axios';

import { recordText } from './kaleon/recordText';
import { errorText } from './traceTexts';

/**
 * No masking pattern matches this value by itself, so it is the field's name or the text around it
 * that has to give it away.
 */
const bearer = 'k3pt-s3cr3t';

/**
 * The secret stands in a header, in the form sent and in the answer.
 */
function refusedRequest(): AxiosError {
  const headers = new AxiosHeaders({ Authorization: `Bearer ${bearer}` });
  const config = { headers, data: `password=${bearer}` };
  const response = { status: 503, statusText: '', headers: {}, config, data: { access_token: bearer } };
  return new AxiosError('Request failed', 'ERR_BAD_RESPONSE', config, {}, response);
}

// Each text found is followed by a bar. The plain name Error is left out, while TypeError is kept.
test.each([
  ['an error', new Error('No network'), 'No network | '],
  ['a particular error', new TypeError('x is undefined'), 'x is undefined | TypeError | '],
  ["an HTTP client's error", refusedRequest(), 'Request failed | AxiosError | ERR_BAD_RESPONSE | 503 | '],
  ['a record', { name: 'login', code: 12, at: { step: 'two' }, message: 'refused' }, 'login | refused | '],
  ['a record of an error', { e: new Error('No network'), name: 'fetch' }, 'No network | fetch | '],
  [
    "the gateway's errors",
    [{ message: 'Forbidden', path: ['me'] }, { message: 'Late' }],
    'Forbidden | Late | ',
  ],
  ['a record with a secret', { message: 'refused', refreshToken: bearer }, 'refused | '],
  ['nothing told', { code: 12 }, ''],
])('%s gives what it says', (_, error, text) => {
  expect(errorText(error)).toBe(text);
});

// In the text within a text, the password holds a quote of its own, so masking must read past
// escaped quotes. The request in the headers case is dropped whole because of its name.
test.each([
  ['an error', { erreur: refusedRequest() }],
  ['an error written as text', { error: JSON.stringify(refusedRequest()) }],
  [
    'a text within a text',
    { event: JSON.stringify({ body: JSON.stringify({ password: `my "${bearer}` }) }) },
  ],
  ['an address', { url: `https://www.valmorin.example/?access_token=${bearer}&page=1` }],
  ['the return from a sign-on', { url: `https://www.valmorin.example/?page=1&ticket=${bearer}` }],
  ['an address within an address', { url: `https://www.valmorin.example/?to=%2Fa%3Fcode%3D${bearer}` }],
  ['headers', { event: { request: { headers: { Cookie: bearer } } } }],
  ['a message', { message: `Refused: Bearer ${bearer}` }],
])('a record never holds the secret of %s', (_, details) => {
  expect(recordText({ details })).not.toContain(bearer);
});

// An encoded question mark, %3F, ends an address just as a plain one does, while %2F does not. The
// cut stops at a quote, so the page after it keeps its name.
test.each([
  ['https://www.valmorin.example/ligne?numero=0639980101#0639980101', 'https://www.valmorin.example/ligne'],
  ['Network error: zuvep://home?iccid=0639980101', 'Network error: zuvep://home'],
  [
    'zuvep://webview/Ligne/https%3A%2F%2Fwww.valmorin.example%2Fligne%3Fnumero%3D0639980101',
    'zuvep://webview/Ligne/https%3A%2F%2Fwww.valmorin.example%2Fligne',
  ],
  [
    '{"uri":"https://a.example/b?numero=0639980101","page":"Ligne?"}',
    '{"uri":"https://a.example/b","page":"Ligne?"}',
  ],
])('of the addresses in %s only host and path are recorded', (message, recorded) => {
  expect(JSON.parse(recordText({ message }))).toEqual({ message: recorded });
});

// Four of the long texts use up the 8000 characters of room. The other entries become null, about
// 25,000 characters more, hence the limit of 40,000. The message comes first and is written while
// there is room.
test('a record stays small and ends, whatever it is given', () => {
  const circle: Record<string, unknown> = { lines: Array.from({ length: 5000 }, () => 'x'.repeat(5000)) };
  circle.self = circle;
  expect(recordText({ message: 'kept', circle }).length).toBeLessThan(40_000);
  expect(recordText({ message: 'kept', circle })).toContain('kept');
});
