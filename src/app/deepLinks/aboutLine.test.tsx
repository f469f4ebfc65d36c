import { act, render, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { getRouteName, goBack } from '@/navigation/navigate';
import { loadPerson, showLine } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';
import { customerNamed } from '../../../operator/people/customers';
import { follow } from './follow';
import { LinkFollower } from './LinkFollower';

const marcs = '81001002';

/** Has the lines loaded anew, when one of them has gone to somebody else. */
const reload = ({ lineSelectoreStore: lines }: RootStore, gone: string) =>
  act(async () =>
    runInAction(() => {
      const items = lines.contracts?.filter(({ id }) => id !== gone);
      lines.lineSelectorData = { contratsSignes: { items } };
    }),
  );

test('a line’s screen stays when other lines go, and leads home when its own does', async () => {
  const stores = await showLine(new Operator(), marcs, 'OfferScreen');
  render(
    <StoresContext value={stores}>
      <LinkFollower>{null}</LinkFollower>
    </StoresContext>,
  );
  await reload(stores, '81001001');
  expect([getRouteName(), stores.myLinesStore.currentContractId]).toEqual(['OfferScreen', marcs]);
  await reload(stores, marcs);
  await waitFor(() => expect(getRouteName()).toBe('HomeScreen'));
});

test('a link that this version doesn’t know shows no other line in the open screen', async () => {
  const stores = await showLine(new Operator(), marcs, 'OfferScreen');
  await act(() => follow('zuvep://nouveaute/81001001', stores, jest.fn()));
  expect([getRouteName(), stores.lineSelectoreStore.currentContractId]).toEqual(['OfferScreen', marcs]);
});

test('a line that comes too late for its link doesn’t take the place of the one on view', async () => {
  const operator = new Operator();
  const { items } = customerNamed(operator, 'claire').person.contratsSignes!;
  const newest = items!.shift()!;
  const stores = await showLine(operator, marcs, 'HomeScreen');
  items!.unshift(newest);
  operator.switches.turn({ on: 'LineSelector', do: 'failing' });
  await act(() => follow(`zuvep://ma-conso/${newest.id}`, stores, jest.fn()));
  operator.switches.reset();
  await act(async () => void (await loadPerson(stores)));
  expect([getRouteName(), stores.lineSelectoreStore.currentContractId]).toEqual(['HomeScreen', marcs]);
});

test('whoever goes back from a change of plan that leads to the offer finds the line before it', async () => {
  const stores = await showLine(new Operator(), '81001001', 'OptionsScreen');
  await act(() => follow(`zuvep://changement-forfaits/${marcs}`, stores, jest.fn()));
  await waitFor(() => expect(getRouteName()).toBe('OfferScreen'));
  expect(stores.lineSelectoreStore.currentContractId).toBe(marcs);
  act(goBack);
  await waitFor(() => expect(getRouteName()).toBe('OptionsScreen'));
  await waitFor(() => expect(stores.lineSelectoreStore.currentContractId).toBe('81001001'));
});

test('a second link shows its own line, also in the screen that the first one has led away from', async () => {
  const stores = await showLine(new Operator(), '81001003', 'MyLinesNewNavigator');
  await act(() => follow('zuvep://offres/81001001', stores, jest.fn()));
  expect(getRouteName()).toBe('OfferScreen');
  await act(() => follow(`zuvep://mes-lignes/${marcs}`, stores, jest.fn()));
  expect(stores.lineSelectoreStore.currentContractId).toBe(marcs);
});

test('whoever picks a line while a link is prepared finds it again when they go back', async () => {
  const stores = await showLine(new Operator(), '81001003', 'MyLinesNewNavigator');
  await act(async () => {
    const isFollowed = follow('zuvep://offres/81001001', stores, jest.fn());
    stores.lineSelectoreStore.currentContractId = marcs;
    await isFollowed;
  });
  expect(stores.lineSelectoreStore.currentContractId).toBe('81001001');
  act(goBack);
  await waitFor(() => expect(stores.lineSelectoreStore.currentContractId).toBe(marcs));
});
