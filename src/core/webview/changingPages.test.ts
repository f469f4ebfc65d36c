import { packageSession } from '@/core/session/packageSession';
// It lets the test lose the network.
import '@/platform/network';
import { phone } from '@/testing/phone';

import { leavePages, leavePagesOnReturn, noteAddress, onPagesLeft } from './changingPages';

const read = jest.fn();
const readNarrowly = jest.fn();
beforeAll(() => {
  onPagesLeft('anything', read);
  onPagesLeft('identity', (address) => void readNarrowly('identity', address));
  onPagesLeft('lineUser', (address) => void readNarrowly('lineUser', address));
});
beforeEach(() => {
  packageSession.end();
  jest.clearAllMocks();
});

const site = 'https://www.valmorin.example';
const help = 'https://help.valmorin.example';

test.each([
  ['a page of the customer area', [`${site}/mon-compte/options-mobile?contrat=1`], 1],
  ['a purchase', [`${site}/parcours/recharge-internet`], 1],
  ['the page of a visit', [`${help}/rendez-vous-technicien?reference=R1`], 1],
  ['an option in the shop', [`${site}/boutique/options/12`], 1],
  ['an insurance', [`${site}/assurances/nomade`], 1],
  ['one of them, on the way between others', [site, `${site}/mon-compte`, `${site}/infoconso`], 1],
  [
    'pages that change nothing',
    [`${site}/infoconso`, `${help}/mobile`, 'https://elsewhere.example/mon-compte'],
    0,
  ],
])('after %s, things are read again once, or not at all', (_, addresses, times) => {
  addresses.forEach(noteAddress);
  expect(read).not.toHaveBeenCalled();
  leavePages();
  leavePages();
  expect(read).toHaveBeenCalledTimes(times);
});

const identity = `${site}/mon-compte/informations-personnelles/identite?titre=a`;
const user = `${site}/mon-compte/lignes/utilisateur?contrat=12`;

test.each([
  [
    'the identity',
    [identity, `${site}/mon-compte/informations-personnelles`],
    [['identity', expect.any(String)]],
  ],
  ["a line's user", [user], [['lineUser', user]]],
  [
    'both',
    [identity, user],
    [
      ['identity', identity],
      ['lineUser', user],
    ],
  ],
  ['one of them, on the way to others', [user, `${site}/mon-compte/lignes/resilier`], []],
])('after pages about %s, no more is read than they can change', (_, addresses, expected) => {
  addresses.forEach(noteAddress);
  leavePages();
  leavePages();
  expect(readNarrowly.mock.calls).toEqual(expected);
  expect(read).toHaveBeenCalledTimes(expected.length > 0 ? 0 : 1);
});

test('nothing is read for somebody who has signed out over the page', () => {
  noteAddress(`${site}/mon-compte`);
  packageSession.end();
  leavePages();
  expect(read).not.toHaveBeenCalled();
});

test('a page in the browser was left when the customer is back, and not when the network is', () => {
  leavePagesOnReturn(`${site}/mon-compte`);
  phone.toBackground();
  phone.network({ isInternetReachable: false });
  phone.network({ isInternetReachable: true });
  expect(read).not.toHaveBeenCalled();
  phone.toForeground();
  expect(read).toHaveBeenCalledTimes(1);
});

test('what is booked after the page was left is read too, until somebody signs out', async () => {
  jest.useFakeTimers();
  const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
  const readings = async (then: Promise<unknown>) => {
    await then;
    return read.mock.calls.length;
  };
  noteAddress(`${site}/parcours/recharge-internet`);
  leavePages();
  expect(await readings(pass(1))).toBe(1);
  expect(await readings(pass(5))).toBe(2);
  expect(await readings(pass(60))).toBe(3);
  phone.toBackground();
  phone.toForeground();
  expect(await readings(pass(0))).toBe(4);
  expect(await readings(pass(7200))).toBe(4);

  noteAddress(`${site}/mon-compte`);
  leavePages();
  packageSession.end();
  expect(await readings(pass(7200))).toBe(5);
  jest.useRealTimers();
});
