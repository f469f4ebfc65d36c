/*
 * Checks that a sign-out brings the stores back to how they began. It notes what each place found
 * by `placesOf` holds, writes a changed value into each, signs out through `root.resetUserInfo`
 * and compares. Paths listed in `exemptions` are left out of both the writing and the comparison,
 * so a new field that keeps its value fails the test until a step resets it or it is listed with a
 * reason. The second test follows the paid orders, which are exempt, through the different kinds
 * of departure.
 */
import hasIn from 'lodash/hasIn';
import { runInAction } from 'mobx';

import type { Departure } from '@/core/stores';
import { operatorStores } from '@/testing/operatorStores';
import { changed, placesOf } from '@/testing/storePlaces';

import { Operator } from '../../operator/operator';

/** What a sign-out leaves alone: stores, and fields of stores, by the reason. */
const exemptions = {
  'It belongs to the installation.': [
    'authStore.hasSeenHomeTour',
    'benchStore',
    'biometryStore.hadTriedBiometry',
    'consumptionStore.incitation',
    'consumptionStore.refreshControle',
    'dataStore._displayGoToEquipmentBox',
    'homeStore.hasSeenProductTour',
    'homeStore.hasSeenProductTourShop',
    'homeStore.hideProductTourShopUntilNextLaunchStatus',
    'homeStore.lastLaunchDate',
    'homeStore.needDisplayUpdateNotification',
    'invoicesStore.isNotificationIncitationFirstVisit',
    'invoicesStore.notificationIncitationVisitCounter',
    'migrationStore',
    'onboardingStore',
    'tagCoPrivacyStore',
    'uberizationStore.apiConfig',
    'uberizationStore.mockActivated',
    'uberizationStore.mockType',
    'uniqueIdStore.isFirstLaunch',
    'uniqueIdStore.skipOnboarding',
  ],
  'The screens before a sign-in need it too.': ['appFlowStore', 'configStore', 'distantConfigStore'],
  'A locked sign-in must stay locked.': ['loginStore'],
  'It is kept under the id of the person, who may come back.': [
    'favoriteShopStore._favoriteShop',
    'homeStore.shortcuts._quickAccessMap',
    'invoicesStore.cardPayments.forms.sentForms',
    'lineSelectoreStore.childMode._configuredChildModeList',
    'lineSelectoreStore.order._contractOrder',
    'notificationsStore.records.notifsState',
    'orderPaymentsStore.sentForms',
  ],
  'It is the same for everybody.': [
    'favoriteShopStore._refreshDate',
    'favoriteShopStore.shops',
    'homeStore.shortcuts.catalogue',
    'homeStore.shortcuts.quickAccess',
    'uberizationStore.questions',
  ],
  'It ends by itself, with what is under way.': [
    'authStore.tgtIdOnTheFly',
    'deepLinkStore.homeTrackingDisabled',
    'globalDataStore.runningLoads',
    'renameLinesStore',
    'webviewStore.isEnabled',
    'webviewStore.webviewRef',
  ],
  'It only tells what is late.': [
    'globalDataStore.storeStatus',
    'notificationsStore.records.moment',
    'notificationsStore.source.asked',
    'notificationsStore.source.latest',
    'webviewStore.sessionCount',
  ],
  'Each page tag replaces it.': ['tagCoStore'],
  'It counts from the sign-out on.': ['homeStore.ratings.nextNativeRatingPromptDate'],
  'It is empty, since nobody has a line to look at.': ['lineSelectoreStore.currentId'],
  // `RootStore.test.ts` and `BiometryStore.test.ts` follow the keychain itself.
  'It describes the keychain, which a new installation does not know.': [
    'biometryStore.biometricValuesInfos',
    'biometryStore.hydrated',
    'biometryStore.reads',
  ],
};
/**
 * The reasons are for the reader; only the paths count here. A path may name a whole store, such
 * as `loginStore`, or a field deep inside one.
 */
const exempt = new Set(Object.values(exemptions).flat());

test('after a sign-out every store is as a new one, but for what is exempt for a reason', async () => {
  const root = await operatorStores(new Operator());
  // Takes a copy as text, so later changes of the stores cannot alter `before`. `JSON.stringify`
  // gives undefined for an undefined value, which `String` turns into the text 'undefined', so
  // such a field is compared like the others.
  const contents = () =>
    Object.fromEntries(
      placesOf(root, exempt).map(([path, { read }]) => [path, String(JSON.stringify(read()))]),
    );
  const before = contents();
  // `before` must be taken ahead of this, while the stores are still new. Without the changed
  // values, a field that no step resets would look right by chance.
  for (const [, { read, write }] of placesOf(root, exempt)) runInAction(() => write(changed(read())));
  await root.resetUserInfo();
  const after = contents();
  expect(after).toEqual(before);
  // An exemption whose path is gone from the stores fails too, so the list cannot outlive the
  // fields. `hasIn` also finds inherited members, such as getters of a class.
  expect([...exempt].filter((path) => !hasIn(root, path))).toEqual([]);
});

test('what was paid stays for its person, unless somebody else takes over for good', async () => {
  const root = await operatorStores(new Operator());
  const kept = async (departure: Departure) => {
    await root.resetUserInfo(departure);
    return root.orderPaymentsStore.sentForms.length;
  };
  runInAction(() => root.orderPaymentsStore.add({ orderId: '1' }));
  // The calls run one after the other on the same stores, and the order matters: the single form
  // survives the first two departures, and the last one drops it, giving 1, 1, 0. With `isForGood`
  // first, all three would give 0.
  expect([await kept({}), await kept({ isRefused: true }), await kept({ isForGood: true })]).toEqual([
    1, 1, 0,
  ]);
});
