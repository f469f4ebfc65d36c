import { act, waitFor } from '@testing-library/react-native';

import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { navigateUnchecked } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { showApplication } from '@/testing/showApplication';
import { signedInStores } from '@/testing/showLine';
import { viewLine } from '@/testing/viewLine';

import { Operator } from '../../../operator/operator';
import { loadMyLines } from './loadMyLines';

const claire = '810010';
const operator = new Operator();
let stores: RootStore;

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 5)));
const load = () => act(async () => void (await loadMyLines({ stores, client: client(), idPerson: claire })));
const client = () => graphClientFor(stores, stores.authStore.authToken);
const go = async (name: string) => {
  act(() => navigateUnchecked(name));
  await settle();
};

beforeEach(async () => {
  operator.reset();
  localStorage.clear();
  stores = await signedInStores(operator, claire);
  await showApplication(stores, { isAuthent: true });
  await settle();
});

/** Waits until the store says so, however busy the machine is. */
const becomes = (state: object) => waitFor(() => expect(stores.myLinesStore).toMatchObject(state));

test('lines that arrive after their tab was opened are asked about, and again when the customer comes back', async () => {
  await go(BottomTapScreens.MY_NEW_LINES_NAVIGATOR);
  expect(stores.myLinesStore.storeStatus).toBe(StoreStatus.OFFLINE);

  operator.switches.turn({ on: 'ConsulterProduit', do: 'refusing' });
  await load();
  await waitFor(() =>
    expect(stores.kaleon.traceError).toHaveBeenCalledWith(expect.any(Error), 'useLineDetails'),
  );
  expect(stores.myLinesStore).toMatchObject({ hasProducts: false, storeStatus: StoreStatus.STALE });

  operator.switches.reset();
  await go(BottomTapScreens.HOME_SCREEN);
  await go(BottomTapScreens.MY_NEW_LINES_NAVIGATOR);
  await becomes({ hasProducts: true, storeStatus: StoreStatus.ONLINE });

  act(() => viewLine(stores, '81001002'));
  await becomes({ isEligibleToChangeUser: true });
});

test('lines that could not be loaded are loaded when the customer opens their tab', async () => {
  operator.switches.turn({ on: 'MyLines', do: 'refusing' });
  await load();
  expect(stores.myLinesStore.isError).toBe(true);
  operator.switches.reset();
  await go(BottomTapScreens.MY_NEW_LINES_NAVIGATOR);
  await becomes({ storeStatus: StoreStatus.ONLINE });
});
