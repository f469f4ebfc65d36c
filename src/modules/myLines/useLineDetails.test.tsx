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

const eligibility = (id = '81001001') => stores.myLinesStore.details.packageChangeEligibility.at(id);

test('a screen asks about the line on view, when it comes, after a failure, and when another is chosen', async () => {
  await go('OfferScreen');
  expect(eligibility().status).toBe(StoreStatus.OFFLINE);

  operator.switches.turn({ on: 'ConsulterEligibiliteMaintenanceOffres', do: 'refusing' });
  act(() => viewLine(stores, '81001001'));
  await load();
  await waitFor(() => expect(eligibility().hasFailed).toBe(true));

  operator.switches.reset();
  await go(BottomTapScreens.HOME_SCREEN);
  await go('OfferScreen');
  await waitFor(() => expect(eligibility().isLoaded).toBe(true));
  expect(eligibility('81001002').status).toBe(StoreStatus.OFFLINE);

  act(() => viewLine(stores, '81001002'));
  await waitFor(() => expect(eligibility('81001002').isLoaded).toBe(true));
});

test('lines that could not be loaded are loaded when the customer opens a screen about one', async () => {
  operator.switches.turn({ on: 'MyLines', do: 'refusing' });
  await load();
  expect(stores.myLinesStore.isError).toBe(true);
  operator.switches.reset();
  await go('OfferScreen');
  await waitFor(() =>
    expect(stores.myLinesStore).toMatchObject({ isError: false, contracts: { length: 7 } }),
  );
});
