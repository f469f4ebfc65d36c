import { act, screen, waitFor } from '@testing-library/react-native';

import { getRouteName, goBack, navigate, navigationRef } from '@/navigation/navigate';
import { settings } from '@/platform/settings';
import { openedPage, press, showLine } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';

const [phone, box, box4G, key, restricted] = ['81001001', '81001004', '81001005', '81001006', '81005001'];
const operator = new Operator();

const passes = 'Mes pass Internet voyage';
const travel = /Vous partez à l'étranger/;
const invoices = 'Toutes mes factures';
const plan = 'Adapter mon forfait';
const offer = 'Adapter mon offre';
const carbon = 'Mon impact sur le climat';
const prices = "Tarifs à l'étranger";
const internet = 'Ma conso Internet';
const sections = [passes, travel, invoices, plan, offer, carbon, prices, internet];

const shown = () => sections.filter((text) => screen.queryByText(text));

async function show(contractId: string, ...toggles: string[]) {
  const stores = await showLine(operator, contractId, 'ConsumptionScreen');
  await screen.findByText('Liens utiles');
  act(() => stores.distantConfigStore.setDistantToggles(toggles.map((name) => ({ name, enabled: true }))));
  return stores;
}

beforeEach(() => operator.reset());

test.each([
  [phone, [], [passes, invoices, plan, carbon, prices, internet]],
  [key, [], [travel, invoices, plan, carbon, prices, internet]],
  [restricted, [], [travel, carbon, prices, internet]],
  [box4G, ['enable-remove-fix-consumption'], [invoices, offer, internet]],
  [box4G, ['enable-remove-mobile-consumption'], [internet]],
  [box, ['enable-remove-mobile-consumption'], [invoices, offer, prices]],
  [box, ['enable-remove-fix-consumption'], [prices]],
])('line %s with the toggles %j has its sections', async (contractId, toggles, expected) => {
  await show(contractId, ...toggles);
  expect(shown()).toEqual(expected);
});

test.each([
  ['Acheter un autre pass', phone, `/recharge-voyage?contrat=${phone}`],
  [prices, box, `/tarifs-internationaux?contrat=${box}`],
  ['Changer de forfait', key, key],
])('"%s" opens its page for line %s', async (text, contractId, address) => {
  const stores = await show(contractId, 'enable-mobile-migration');
  await press(text);
  expect(await openedPage(stores)).toContain(address);
});

test('a phone changes its plan in the application, which is told where to return', async () => {
  await show(phone, 'enable-mobile-migration');
  await press('Changer de forfait');
  expect(navigationRef.getRootState()?.routes[0]?.state?.routes.at(-1)).toMatchObject({
    name: 'MobileMigrationScreen',
    params: { contractId: phone, fromPath: 'ConsumptionScreen' },
  });
});

test('a plan whose eligibility failed to load says so, and can be changed after a retry', async () => {
  operator.switches.turn({ on: 'ConsulterEligibiliteMaintenanceOffres', do: 'refusing' });
  await show(phone);
  const change = { name: 'Changer de forfait' };
  expect(screen.getByRole('button', change)).toBeDisabled();
  operator.switches.reset();
  await press('Réessayer');
  await waitFor(() => expect(screen.getByRole('button', change)).toBeEnabled());
});

test('the carbon comparison says that it failed, and comes with the retry', async () => {
  operator.switches.turn({ on: 'ImpactCarbone', do: 'refusing' });
  await show(phone);
  await press('Comprendre ce chiffre');
  await screen.findByText('Réessayer');
  operator.switches.reset();
  await press('Réessayer');
  await screen.findByText(/soit autant que .* en voiture/);
  expect(screen.queryByText('Réessayer')).toBeNull();
  expect(screen.getByText('Vqolt')).toBeOnTheScreen();
});

test('the third visit, and no other, invites to allow notices', async () => {
  const openSettings = jest.spyOn(settings, 'openNoticePage').mockResolvedValue();
  const allow = 'Activer les notifications';
  async function visit() {
    act(goBack);
    await act(async () => navigate('ConsumptionScreen'));
    expect(getRouteName()).toBe('ConsumptionScreen');
  }

  const { consumptionStore } = await show(phone);
  await visit();
  expect(screen.queryByText(allow)).toBeNull();
  await visit();
  await press(allow);
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(consumptionStore.lastNotificationIncitationDate).not.toBeNull();
  await visit();
  await visit();
  expect(screen.queryByText(allow)).toBeNull();
  expect(consumptionStore.notificationIncitationVisitCounter).toBe(4);
});
