/*
 * Runs the consumption screen of a box line against a simulated operator and checks the tabs,
 * gauges, footprint and links a customer gets. Most cases start with show, which opens the screen
 * and waits for its first figures. Some then use load to put other counters straight into the
 * store, without asking the operator. The operator is shared by the tests and reset before each,
 * so a failure set up in one doesn't reach the next.
 */
import { act, screen } from '@testing-library/react-native';

import type { RootStore } from '@/core/stores';
import type { BoxCounter } from '@/core/types/consumption';
import { navigate } from '@/navigation/navigate';
import { links } from '@/platform/links';
import { openedPage, press, showLine } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';
import { dataType } from '../enums';

const box = '81001004';
const operator = new Operator();

const tabs = () => screen.getAllByRole('tab').length;
const isChosen = (name: string) => screen.queryByRole('tab', { name, selected: true }) !== null;

/**
 * Waits for the footprint's link, so that the first load is over before a test replaces its
 * result. Lines where that link doesn't appear, or whose counters fail, call showLine themselves.
 */
async function show() {
  const stores = await showLine(operator, box, 'ConsumptionScreen');
  await screen.findByText('Comprendre ce chiffre');
  return stores;
}

/** As after a load that brings other counters. */
const load = ({ consumptionStore }: RootStore, compteursConso: BoxCounter[]) =>
  act(async () => {
    // The line must be loaded already: its contract is copied, and only its counters change.
    const contract = consumptionStore.currentContract!;
    // A new list with a new contract, as a real load would give, so currentContract changes and
    // what observes it is rendered again.
    consumptionStore.data = [{ ...contract, suiviConsoFixe: { ...contract.suiviConsoFixe, compteursConso } }];
  });

/**
 * Counters of data keep their quantities under this name too, in bytes: 1024 of 4096 reads "1 Ko /
 * 4 Ko" and fills 25 percent.
 */
const data = (quantiteConsommee: number) => ({
  typeConsoFixe: 'DATA',
  compteursConsoOptionnelVOIP: [{ quantiteConsommee, quantiteTotal: 4096 }],
});

beforeEach(() => operator.reset());

// The first tab comes and goes, so the same tab changes its place: calls are second of two, then
// third of three. The mark has to follow the tab and not the place.
test('the tab of data is there as long as data was used, and the marked tab is the one on view', async () => {
  const stores = await show();
  expect([tabs(), isChosen('Internet')]).toEqual([3, true]);
  await load(stores, [data(1024)]);
  expect(screen.getByLabelText(/1 Ko \/ 4 Ko/)).toHaveProp('aria-valuenow', 25);

  // Data was the chosen tab. Once it is gone, the videos take over.
  await load(stores, [data(0)]);
  expect([tabs(), isChosen('Vidéo')]).toEqual([2, true]);
  await press('Appels');
  await load(stores, [data(1024)]);
  expect([tabs(), isChosen('Appels')]).toEqual([3, true]);
  expect(screen.getByText('Appels payants')).toBeTruthy();
});

test('whoever comes for the videos finds them', async () => {
  await show();
  // The screen is already open on data. A new source remounts the tabs, which is what lets them
  // open on the videos.
  act(() => navigate('ConsumptionScreen', { params: { source: dataType.VOD } }));
  expect(isChosen('Vidéo')).toBe(true);
  expect(await screen.findByLabelText('8€98')).toBeTruthy();
});

test('the videos are known though the counters failed', async () => {
  const claire = customerNamed(operator, 'claire');
  // Only the path of the counters fails. The videos are fetched separately and must still come.
  claire.failing.push('consulterPersonne.contratsSignes.items.suiviConsoFixe.compteursConso');
  await showLine(operator, box, 'ConsumptionScreen');
  await press('Vidéo');
  expect(await screen.findByLabelText('8€98')).toBeTruthy();
  expect(screen.getByText('–')).toBeTruthy();
});

test('calls have a gauge where there is something to measure', async () => {
  const stores = await show();
  // Quantities are in seconds. 300 of 3725 is 5 minutes of 1 hour and 2 minutes, 8 percent. The
  // last two give no gauge: one is unlimited with a total of 0, the other lacks what was used.
  const counters = [
    { libelle: 'limited', quantiteConsommee: 300, quantiteTotal: 3725 },
    { libelle: 'unlimited', illimite: true, quantiteConsommee: 3725, quantiteTotal: -1 },
    { libelle: 'empty', illimite: true, quantiteConsommee: 300, quantiteTotal: 0 },
    { libelle: 'unknown', quantiteTotal: 300 },
  ];
  await load(stores, [{ typeConsoFixe: 'VOIP', compteursConsoOptionnelVOIP: counters }]);
  await press('Appels');
  expect(screen.getAllByTestId('consumptionProgressTitle')).toHaveLength(2);
  expect(screen.getByLabelText(/05m \/ +01h02m/)).toHaveProp('aria-valuenow', 8);
  expect(screen.getByLabelText(/01h02m \/ +illimité/)).toHaveProp('aria-valuenow', 100);
});

test('a box without a counter of data is told what others emit', async () => {
  const stores = await show();
  await load(stores, []);
  // The dots match whichever space stands between figures and units.
  expect(screen.getByText(/220.Go par mois.*3.960.g/)).toBeTruthy();
  expect(screen.queryByText('Comprendre ce chiffre')).toBeNull();
});

test('a box without an allowance has a full ring, and no footprint when none was measured', async () => {
  await showLine(operator, '81004002', 'ConsumptionScreen');
  // The label ends after the amount used, so no limit is named.
  expect(await screen.findByLabelText(/120 Go$/)).toHaveProp('aria-valuenow', 100);
  expect(operator.journal.map(({ operation }) => operation)).not.toContain('ImpactCarbone');
  expect(screen.queryByText(/empreinte/i)).toBeNull();
});

test('the explanation of the footprint leads to the companion’s page and to the operator’s', async () => {
  // Replaced so that the test sees the address without opening anything.
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const stores = await show();
  await press('Comprendre ce chiffre');
  await press('Vqolt');
  expect(open).toHaveBeenCalledWith(expect.stringContaining('/empreinte-carbone/android'));
  await press('Découvrir nos engagements');
  expect(await openedPage(stores)).toContain('/impact-carbone');
  expect(stores.webviewStore.params.title).toBe('Economie Circulaire');
});
