/*
 * Keeps the split between stores whose answers can be loaded again and stores that hold something
 * else. One test compares the persisted stores lacking `forgetKeptAnswers` with the table below;
 * the other forgets the answers of a loaded customer, checks what stayed and loads them again.
 * Both start from fresh stores filled for the same customer.
 */
import type { Stores } from '@/core/stores';
import { loadedStores } from '@/testing/showLine';

import { Operator } from '../../operator/operator';
import { sendGraphqlData } from './appFlow/sendGraphqlData';
import { forgetKeptAnswers, keepsAnswers } from './keptAnswers';
import { storeRows } from './stores';

const claire = '810010';

/** The persisted stores whose records hold no answer, with what they hold instead. */
const withoutAnswers: Partial<Record<keyof Stores, string>> = {
  appFlowStore: 'whether somebody is signed in',
  authStore: 'the sign-in',
  benchStore: "a developer's choices",
  biometryStore: 'what the keychain holds',
  boxLoginStore: 'how the customer signed in to the box',
  dataStore: 'a counter',
  deepLinkStore: 'the push token',
  envStore: "a developer's choices",
  invoicesStore: 'a counter, a flag and which card forms were sent',
  loginStore: 'the lock on the sign-in',
  meiliSearchStore: 'the recent searches',
  migrationStore: 'the version',
  notificationsStore: 'which notices were read',
  onboardingStore: 'that the first launch is over',
  orderPaymentsStore: 'which card forms were sent',
  renameLinesStore: 'nothing',
  sentRecordsStore: 'what was ordered',
  tagCoPrivacyStore: 'the consents',
};

test('every persisted store has `forgetKeptAnswers`, or is named here as holding no answer', async () => {
  const stores = await loadedStores(new Operator(), claire);
  // A class counts as persisted when it has a static `persisted`, whatever its value. A new
  // persisted store therefore fails this test until it gains the method or a row in the table, and
  // a listed store that gains the method must leave the table.
  const without = storeRows
    .map(({ member }) => member)
    .filter((member) => 'persisted' in stores[member].constructor && !keepsAnswers(stores[member]));
  expect(without.sort()).toEqual(Object.keys(withoutAnswers).sort());
});

test('answers are forgotten and come back; the sign-in, names and choices stay', async () => {
  const stores = await loadedStores(new Operator(), claire);
  const { authStore, consumptionStore, globalDataStore, homeStore, lineSelectoreStore, myLinesStore } =
    stores;
  // A function, because the values are read twice: after forgetting and after loading again.
  const answers = () => [
    globalDataStore.globalData,
    homeStore.dataPerson,
    Object.keys(homeStore.lastInvoices)[0],
    lineSelectoreStore.person,
    myLinesStore.data,
    consumptionStore.data[0],
  ];
  const own = () => [
    authStore.isAuthent,
    authStore.idPerson,
    homeStore.hasSeenProductTour,
    lineSelectoreStore._personalizedContracts,
    lineSelectoreStore.currentContractId,
  ];
  homeStore.productTourStatus = true;
  const before = own();

  forgetKeptAnswers(stores);
  // Only falsy values count as forgotten. An empty list or object would still be truthy, which is
  // why `lastInvoices` and `consumptionStore.data` are probed by their first entry.
  expect(answers().filter(Boolean)).toEqual([]);
  expect(own()).toEqual(before);

  await sendGraphqlData(stores, claire);
  expect(answers().every(Boolean)).toBe(true);
});
