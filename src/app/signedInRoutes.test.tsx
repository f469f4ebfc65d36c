/*
 * Opens the application as a signed-in customer, over stores that talk to the test `Operator`, and
 * checks which route is on view as toggles and store data change. `open` mounts it and `go` asks
 * for a route by name; both wait in `settle` before the test reads the result. The stores are new
 * for each test, while `signedInRoutes` is the real list.
 */
import { act } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { Service } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import { getRouteName, navigateUnchecked } from '@/navigation/navigate';
import type { operatorHttpClient } from '@/testing/operatorHttpClient';
import { operatorStores } from '@/testing/operatorStores';
import { showApplication } from '@/testing/showApplication';

import { Operator } from '../../operator/operator';
import { signedInRoutes } from './signedInRoutes';

/**
 * Waits 5 ms of real time inside `act`, so that promises, timers and the renders they cause are
 * done.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 5)));
let stores: RootStore;

beforeEach(async () => {
  stores = await operatorStores(new Operator());
  const infos = { stored: true, strong: false, needToBeUpdated: false };
  stores.biometryStore.setBiometricValueInfos(Service.REFRESH_TOKEN, infos);
  // `useRatingCount` does nothing while the splash screen is up, so the count in the last test
  // depends on this.
  stores.appFlowStore.setSplashHidden();
});

/** The toggles that are asked for at the start come when they like, and would replace those of a test. */
const startIsOver = () => (stores.httpClient as ReturnType<typeof operatorHttpClient>).idle();

async function open() {
  await showApplication(stores, { isAuthent: true });
  await settle();
}

async function go(name: string) {
  act(() => navigateUnchecked(name));
  await settle();
}

const turnOn = (name: string) =>
  act(() => stores.distantConfigStore.setDistantToggles([{ name, enabled: true }]));

test('no two routes have one name', () => {
  const names = signedInRoutes.map(({ name }) => name);
  // `indexOf` gives the first position of a name, so only repeats are left: A, B, A would give A.
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test('a route exists only while its toggle is on, and an unknown name changes nothing', async () => {
  await open();
  act(() => stores.distantConfigStore.setDistantToggles([]));
  for (const name of ['EquipmentRestitutionScreen', 'OrganizeHome']) {
    await go(name);
    expect(getRouteName()).toBe('HomeScreen');
  }
  turnOn('enable-equipment-restitution');
  await go('EquipmentRestitutionScreen');
  expect(getRouteName()).toBe('EquipmentRestitutionScreen');
});

test('a landline that passes to another holder calls for its screen, as soon as the toggle allows it', async () => {
  await startIsOver();
  stores.distantConfigStore.setDistantToggles([{ name: 'enable-quillon', enabled: false }]);
  stores.authStore.setIdPersonne('810110');
  stores.homeStore.setPersonData({ changementProprietaireFixeEncours: true });
  await open();
  // The change of holder is already known here, and only the toggle holds the screen back. Turning
  // it on must be enough, without any call to `go`.
  expect(getRouteName()).toBe('HomeScreen');
  turnOn('enable-quillon');
  await settle();
  expect(getRouteName()).toBe('QuillonConnectionScreen');
});

test('starts are counted until the customer was asked for a rating, whose date then decides', async () => {
  await open();
  expect(stores.homeStore).toMatchObject({ nbOfLaunch: 1, isOpenModalCount: false });
  // The new date makes the effect in `useRatingCount` run again, now on its other branch. The date
  // has passed, so the rating is due, while the count stays at 1.
  act(() => runInAction(() => void (stores.homeStore.openModalDate = '2020-01-01')));
  await settle();
  expect(stores.homeStore).toMatchObject({ nbOfLaunch: 1, isOpenModalCount: true });
});
