import type { PartialAppContext } from '@/core/appContext';

import { handleCampaignResponse } from './campaigns';

const link = 'zuvep://mes-factures';
const chat = (payload: object) => ({ pushPayload: { extras: { payload } } });

test.each([
  ['a pressed notice', { notification: { extras: { tavex_deeplink: link } } }, link],
  ['the other form', { pushPayload: { extras: { tavex_deeplink: link } } }, link],
  ['an empty link', { notification: { extras: { tavex_deeplink: '' } } }, undefined],
  ['a chat message', chat({ idClient: 'SFDC' }), 'zuvep://IM'],
  ['a chat message with a link', chat({ idClient: 'SFDC', deepLink_url: link }), link],
  ['a chat message with an empty link', chat({ idClient: 'SFDC', deepLink_url: '' }), undefined],
  ['another client without a link', chat({ idClient: 'other' }), undefined],
  ['something else', { notification: { extras: { tavex_deeplink: 12 } } }, undefined],
])('keeps the link of %s', (_, event, expected) => {
  const context: PartialAppContext = {};
  handleCampaignResponse(context, event);
  expect(context.deepLinkStore?.deepLink).toBe(expected);
});
