import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { sendGraphqlData } from '@/app/appFlow/sendGraphqlData';
import { Service } from '@/core/enums';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { navigateUnchecked } from '@/navigation/navigate';

import type { Operator } from '../../operator/operator';
import { tokensOf } from '../../operator/signOn/Tokens';
import { operatorStores } from './operatorStores';
import { showApplication } from './showApplication';

/** The stores of somebody who has just signed in: nothing of theirs is loaded yet. */
export async function signedInStores(operator: Operator, idPerson: string): Promise<RootStore> {
  const stores = await operatorStores(operator);
  stores.appFlowStore.setSplashHidden();
  const infos = { stored: true, strong: false, needToBeUpdated: false };
  stores.biometryStore.setBiometricValueInfos(Service.REFRESH_TOKEN, infos);
  stores.authStore.setAuthToken(tokensOf(operator).issue(idPerson).accessToken);
  stores.authStore.setIdPersonne(idPerson);
  return stores;
}

/** What a sign-in loads, and each retry of that. */
export const loadPerson = (stores: RootStore) => sendGraphqlData(stores, stores.authStore.idPerson);

/** The stores of somebody whose data has all come. */
export async function loadedStores(
  operator: Operator,
  idPerson: string,
  { isFormer = false } = {},
): Promise<RootStore> {
  const stores = await signedInStores(operator, idPerson);
  runInAction(() => (stores.authStore.isCancelledCustomers = isFormer));
  await loadPerson(stores);
  // Nobody waits for these in the application.
  await stores.myLinesStore.loadDetailsOfAllLines({ stores, client: graphClientFor(stores) });
  return stores;
}

/** Shows a screen about one of a person's lines, once everything of theirs is loaded. */
export async function showLine(
  operator: Operator,
  contractId: string,
  route: string,
  params?: object,
): Promise<RootStore> {
  // The operator numbers a person's contracts after the person.
  const idPerson = contractId.slice(0, -2);
  const stores = await loadedStores(operator, idPerson);
  stores.lineSelectoreStore.currentContractId = contractId;
  stores.homeStore.productTourStatus = true;
  await showApplication(stores, { isAuthent: true });
  await act(async () => {
    // The home of whoever uses somebody else's lines has shown their first one.
    stores.lineSelectoreStore.currentContractId = contractId;
    navigateUnchecked(route, params);
  });
  return stores;
}

/** Presses what has this text, once it is there. */
export const press = async (text: string) => userEvent.press(await screen.findByText(text));

/** The address of the web page that was opened, once it is on its way. */
export async function openedPage({ webviewStore }: RootStore): Promise<string> {
  await waitFor(() => expect(webviewStore.params.uri).toBeTruthy());
  return decodeURIComponent(webviewStore.params.uri);
}
