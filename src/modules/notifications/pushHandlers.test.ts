import type { PartialAppContext } from '@/core/appContext';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { preferences, silentClientKey } from '@/core/services/preferences';
import type { Notice } from '@/platform/notices/types';
import { sharedStorage } from '@/platform/sharedStorage';
import { phone } from '@/testing/phone';

import { setPermissionNotif } from './permission';
import { handleNotif, handleNotifPress } from './pushHandlers';

const traceError = jest.fn();
const invoices = 'zuvep://mes-factures';

const newContext = (): PartialAppContext => ({ kaleon: { traceError } as unknown as KaleonHandler });

const fromBackEnd = (payload: unknown, title?: string) => ({
  data: { message: 'Votre facture est arrivée.', payload: JSON.stringify(payload), title },
});
const campaign = { data: { tavex_deeplink: invoices, 'com.urbanairship.push.ALERT': 'Plus de gigas' } };

const shown = () =>
  phone.journal.filter(({ call }) => call === 'display').map(({ details }) => details[0] as Notice);

/** Where a press on the last notice leads. */
function pressLast(): string | undefined {
  const context = newContext();
  handleNotifPress(context, shown().at(-1));
  return context.deepLinkStore?.deepLink;
}

const keep = (session: object, links = {}) => {
  localStorage.setItem('appFlowStore', JSON.stringify(session));
  localStorage.setItem('deeplinkModuleStore', JSON.stringify(links));
};

beforeEach(async () => {
  keep({ userState: 'connected' });
  phone.journal.length = 0;
  traceError.mockClear();
  phone.play({ os: 'android' });
  await sharedStorage.setName(preferences.filename);
  await setPermissionNotif(true);
});

test.each([
  ['the back end', fromBackEnd({ deepLink_url: invoices }, 'Facture'), { title: 'Facture' }, invoices],
  ['the back end, without a title', fromBackEnd({ deepLink_url: invoices }), {}, invoices],
  ['the back end, without a link', fromBackEnd({ idClient: 'KUBO' }), {}, undefined],
  ['the chat', fromBackEnd({ idClient: 'SFDC', deepLink_url: invoices }), {}, 'zuvep://IM'],
  ['a payload that says nothing', fromBackEnd(null), {}, undefined],
])('a message of %s is shown, and leads to its link', async (_, message, title, link) => {
  await expect(handleNotif(newContext(), message)).resolves.toBe(true);
  expect(shown()).toEqual([expect.objectContaining({ body: 'Votre facture est arrivée.', ...title })]);
  expect('title' in shown()[0]!).toBe('title' in title);
  expect(pressLast()).toBe(link);
});

test('campaigns show their own notices on Android, and leave it to the application on iOS', async () => {
  await expect(handleNotif(newContext(), campaign)).resolves.toBe(true);
  expect(shown()).toEqual([]);
  phone.play({ os: 'ios' });
  await handleNotif(newContext(), campaign);
  expect(shown()).toEqual([expect.objectContaining({ body: 'Plus de gigas' })]);
  expect(pressLast()).toBe(invoices);
});

test('nothing is shown to whoever wants no notices, or has the chat in front', async () => {
  await sharedStorage.setString(silentClientKey, 'SFDC');
  await expect(handleNotif(newContext(), fromBackEnd({ idClient: 'SFDC' }))).resolves.toBe(true);
  await sharedStorage.setString(silentClientKey, '');
  await setPermissionNotif(false);
  await expect(handleNotif(newContext(), fromBackEnd({}))).resolves.toBe(true);
  expect(shown()).toEqual([]);
  expect(phone.journal.at(-1)).toMatchObject({ call: 'setNotificationsEnabled', details: [false] });
});

test.each([
  ['nobody is signed in', { userState: 'disconnected' }, {}],
  ['it may be for the customer before', { userState: 'connected' }, { formerToken: 'of-claire' }],
])('a message is not shown while %s', async (_, session, links) => {
  keep(session, links);
  await expect(handleNotif(newContext(), fromBackEnd({}))).resolves.toBe(true);
  expect(shown()).toEqual([]);
});

test('of an unknown message the names of its fields are traced', async () => {
  const message = { from: '1000', data: { greeting: 'Bonjour Claire' } };
  await expect(handleNotif(newContext(), message)).resolves.toBe(false);
  expect(traceError).toHaveBeenCalledWith(new Error('Not airship or druvian push'), 'notif', {
    notif: ['from', 'data', 'data.greeting'],
  });
});

test.each([
  ['the link beside a broken record', { aps: '{', tavex_deeplink: invoices }, invoices],
  ['a link without a payload', { aps: JSON.stringify({ deepLink_url: invoices }) }, invoices],
  ['nothing', undefined, undefined],
])('a pressed notice leads to %s', (_, data, link) => {
  const context = newContext();
  handleNotifPress(context, { body: '', ...(data && { data: data }) });
  expect(context.deepLinkStore?.deepLink).toBe(link);
});
