import { act, render, screen, waitFor } from '@testing-library/react-native';

import { StoresContext } from '@/core/stores';
import { getRouteName, goBack, navigate } from '@/navigation/navigate';
import { device } from '@/platform/device';
import { esim } from '@/platform/esim';
import { loadedStores, openedPage, press, showLine } from '@/testing/showLine';

import { contractsOf } from '../../../operator/gateway/RootField';
import { Operator } from '../../../operator/operator';
import { customerNamed } from '../../../operator/people/customers';
import { recordOf } from '../../../operator/people/lines';
import { EsimCard, getEsimCardInfos } from './components/EsimCard';
import { setUpRequestOf } from './rules';

const [plastic, digital] = ['81001001', '81001002'];
const operator = new Operator();
const failure = "L'installation n'a pas abouti";

async function install(contractId = digital, parentScreen?: string) {
  const stores = await showLine(operator, contractId, 'HomeScreen');
  await act(async () => navigate('EsimInstallScreen', { parentScreen }));
  await press('Sur ce téléphone');
  await press('Continuer');
  return stores;
}

let setUp: jest.SpiedFunction<typeof esim.setUp>;

beforeEach(() => {
  operator.reset();
  setUp = jest.spyOn(esim, 'setUp').mockResolvedValue(true);
});

afterEach(() => jest.restoreAllMocks());

test('Android gets the whole activation code, and iOS its two parts', () => {
  const sim = { contractId: '1', iccid: '2', codeActivation: 'K-9', adresseSmdp__PLUS: '' };
  expect(setUpRequestOf(sim)).toEqual({ address: '', confirmationCode: '1$esim.valmorin.example$K-9' });
  jest.spyOn(device, 'os').mockReturnValue('ios');
  expect(setUpRequestOf({ ...sim, adresseSmdp__PLUS: 'other.example' })).toEqual({
    address: 'other.example',
    confirmationCode: 'K-9',
  });
});

test.each([
  ['HomeScreen', 'HomeScreen'],
  ['MyLinesNewNavigator', 'MylinesBottomNavigator'],
  ['MyLinesNavigator', 'MylinesBottomNavigator'],
  [undefined, 'MylinesBottomNavigator'],
])('a success that began on %s ends on %s', async (parentScreen, route) => {
  await install(digital, parentScreen);
  await press('Terminer');
  await waitFor(() => expect(getRouteName()).toBe(route));
  expect(screen.queryByText('Terminer', { includeHiddenElements: true })).toBeNull();
});

test.each<[string, string, () => unknown]>([
  ['a phone without eSIM', digital, () => jest.spyOn(esim, 'isSupported').mockResolvedValue(false)],
  ['a phone that can’t tell', digital, () => jest.spyOn(esim, 'isSupported').mockRejectedValue(new Error())],
  ['an old Android', digital, () => jest.spyOn(device, 'osVersion').mockReturnValue('27')],
  ['a line without activation code', plastic, () => {}],
  [
    'a card that can’t be read',
    digital,
    () => operator.switches.turn({ on: 'ConsulterSim', do: 'refusing' }),
  ],
])('%s gets the web page, and the system is handed nothing', async (_, contractId, arrange) => {
  arrange();
  const stores = await install(contractId);
  expect(await openedPage(stores)).toContain(`/esim?iccid=893320${contractId}0`);
  expect(await screen.findByText(failure, { includeHiddenElements: true })).toBeTruthy();
  expect(setUp).not.toHaveBeenCalled();
});

test('a failure is traced by its code alone, and may be tried again once', async () => {
  setUp.mockRejectedValue(Object.assign(new Error('Bad code VT-81001002'), { code: '7' }));
  const stores = await install();
  await screen.findByText(failure);
  expect(stores.kaleon.traceError).toHaveBeenCalledWith(
    new Error('Erreur inconnue => Error Code : 7'),
    'useEsim',
  );

  await press("Recommencer l'installation");
  expect(await openedPage(stores)).toContain('/esim');
  await act(async () => stores.webviewStore.close());
  await press("Recommencer l'installation");
  expect(setUp).toHaveBeenCalledTimes(2);
});

test('after a failure the system is asked again, though nobody can read the SIM card', async () => {
  const stores = await showLine(operator, digital, 'HomeScreen');
  const unread = { markStale: () => {}, isOutdated: true };
  const failing = () => Promise.reject(new Error('No profile'));
  await stores.myLinesStore.profileOrders.at(digital).send(failing, { changes: [unread], read: failing });
  await act(async () => navigate('EsimInstallScreen'));
  await press('Sur ce téléphone');
  await press('Continuer');
  await waitFor(() => expect(setUp).toHaveBeenCalledTimes(1));
});

test('a download that is under way is joined, and not begun again', async () => {
  let finish = (_: boolean) => {};
  setUp.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  await install();
  await act(async () => goBack());
  await act(async () => navigate('EsimInstallScreen'));
  await press('Sur ce téléphone');
  await press('Continuer');
  await act(async () => finish(true));
  expect(await screen.findByText('Terminer')).toBeOnTheScreen();
  expect(setUp).toHaveBeenCalledTimes(1);
});

test('a profile that the operator knows to be on the phone is installed, whatever the system said', async () => {
  setUp.mockImplementation(async () => {
    const line = contractsOf(customerNamed(operator, 'claire')).find(({ id }) => id === digital);
    Object.assign(recordOf(line!), { etatPlateforme: 'INSTALLE' });
    throw Object.assign(new Error(), { code: '2' });
  });
  const stores = await install();
  expect(await screen.findByText('Terminer')).toBeOnTheScreen();
  expect(stores.myLinesStore.currentSimListItem?.etatPlateforme).toBe('INSTALLE');
});

test('an outcome that comes after the customer left changes no step of the next visit', async () => {
  let finish = (_: boolean) => {};
  setUp.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  await install();
  await act(async () => goBack());
  await act(async () => navigate('EsimInstallScreen'));
  await act(async () => finish(false));
  expect(screen.getByText('Continuer')).toBeOnTheScreen();
});

test.each([
  ['ACTIF', 'Active', 'SUCCESS'],
  ['INACTIF', 'Inactive', 'INFO'],
  ['SUPPRIME', 'A télécharger', 'INFO'],
  ['TELECHARGEMENT_EN_ERREUR', 'Erreur de téléchargement', 'ERROR'],
  ['INSTALLE', 'A télécharger', 'WARNING'],
])('the card tags a profile in state %s as "%s"', (state, status, tagVariant) => {
  expect(getEsimCardInfos(state)).toEqual({ status, tagVariant, content: expect.stringContaining('eSIM') });
});

test('the card offers a voucher’s profile, and leads to the web page where the application can’t install it', async () => {
  jest.spyOn(device, 'osVersion').mockReturnValue('27');
  const stores = await loadedStores(operator, '810100');
  render(
    <StoresContext value={stores}>
      <EsimCard />
    </StoresContext>,
  );
  expect(stores.myLinesStore.currentSimListItem).toMatchObject({
    support: 'ESIM_VOUCHER_PHYSIQUE',
    codeActivation: 'VT-81010001',
  });
  expect(screen.getByText('A télécharger')).toBeOnTheScreen();
  await press('Installer mon eSIM');
  expect(await openedPage(stores)).toContain('numero=0639981001');
});
