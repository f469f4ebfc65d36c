import { phone } from '@/testing/phone';

import { TagCoPrivacyEmitter } from './TagCoPrivacyModule';
import { TagCoPrivacyStore } from './TagCoPrivacyStore';

test('a vendor is accepted by "1" alone', () => {
  const store = new TagCoPrivacyStore();
  expect([store.isLoaded(), store.getConsentmentForID('101')]).toEqual([false, false]);
  store.setPrivacy({ PRIVACY_VEN_101: 'true', PRIVACY_VEN_102: '1', PRIVACY_VEN_33: '0' });
  expect(store.isLoaded()).toBe(true);
  expect(['101', '102', '33', '7'].filter(store.getConsentmentForID)).toEqual(['102']);
});

test('one vendor is changed through the SDK, which then tells the whole record', async () => {
  const store = new TagCoPrivacyStore();
  const updated = jest.fn();
  TagCoPrivacyEmitter.addListener('consentUpdated', updated);
  store.setPrivacy({ PRIVACY_VEN_102: '1', PRIVACY_CAT_1: '1' });
  await store.updateConsentForId('33', true);
  expect(updated).not.toHaveBeenCalled();
  await store.updateConsentForId('102', false);
  expect(updated.mock.calls).toEqual([[{ PRIVACY_VEN_102: '0', PRIVACY_CAT_1: '1' }]]);
  expect(store.getConsentmentForID('102')).toBe(true);
  expect(JSON.parse(await store.getPrivacyJSON())).toEqual({ PRIVACY_VEN_102: '0', PRIVACY_CAT_1: '1' });
});

test('iOS is asked whether vendors may follow the customer, once one is accepted', async () => {
  phone.play({ os: 'ios' });
  const store = new TagCoPrivacyStore();
  const asked = () => phone.journal.filter(({ facility }) => facility === 'permissions').length;
  store.setPrivacy({ PRIVACY_VEN_102: '0' });
  await Promise.resolve();
  expect(asked()).toBe(0);
  store.setPrivacy({ PRIVACY_VEN_102: '1' });
  await new Promise((resolve) => setTimeout(resolve));
  expect(asked()).toBe(1);
});
