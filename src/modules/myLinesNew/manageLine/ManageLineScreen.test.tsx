import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';

import { graphClientFor } from '@/core/gateway/useGraphClient';
import { StoresContext } from '@/core/stores';
import type { Contract } from '@/core/types/contract';
import { IconName } from '@/design/app';
import { loadLines } from '@/screenHelpers/lineSelector/loadLines';
import { loadedStores, openedPage, showLine } from '@/testing/showLine';

import { contractOf } from '../../../../operator/gateway/RootField';
import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';
import { listed, options } from '../../../../operator/people/options';
import { plans } from '../../../../operator/people/plans';
import type { Block, BlockFacts } from './blocks';
import { toPage } from './entries';
import { equipmentBlocks } from './equipmentBlocks';
import { ManageLineTemplate } from './ManageLineTemplate';
import { subscriptionBlocks } from './subscriptionBlocks';

const operator = new Operator();
const mobile: Contract = { id: '7', typeLigne: 'MOBILE', abonnement: plans.mobile20 };
const key: Contract = { ...mobile, abonnement: plans.dataKey };
const box: Contract = { id: '7', typeLigne: 'FIXE', abonnement: plans.adsl };
const box4G: Contract = { ...box, abonnement: plans.box4G };

const factsOf = (contract: Contract, changes?: Partial<BlockFacts>): BlockFacts => ({
  contract,
  isRestricted: false,
  isDelegatedOrRestricted: false,
  isBlockedCallsEnabled: true,
  isConsultTheManualOutside: false,
  isInsuredBySpb: false,
  tvApp: undefined,
  explainMove: jest.fn(),
  ...changes,
});

const shown = (blocks: Block[], facts: BlockFacts) =>
  blocks.flatMap((draw) => draw(facts).props.blocksData.filter((it) => it.actionDisplay));
const idsOf = (entries: { id: string }[]) => entries.map(({ id }) => id);

beforeEach(() => operator.reset());

test.each([
  ['mobile', mobile, ['linkMyLine', 'giveMyLine', 'suspendMyLine', 'noNeedMyLine'], '/resilier?contrat=7'],
  ['key', key, ['linkMyLine', 'giveMyLine', 'suspendMyLine', 'noNeedMyLine'], '/resilier?contrat=7'],
  ['box', box, ['moveMyLine', 'linkMyLine', 'giveMyLine', 'noNeedMyLine'], '/resilier-box?contrat=7'],
  ['4G box', box4G, ['moveMyLine', 'linkMyLine', 'giveMyLine', 'noNeedMyLine'], '/resilier-box?contrat=7'],
])('the administration of a %s line', (_, contract, ids, end) => {
  const entries = shown(subscriptionBlocks.slice(1), factsOf(contract));
  expect(idsOf(entries)).toEqual(ids);
  expect(entries.at(-1)?.actionLink).toContain(end);
});

test.each([
  ['+33639980101', 'numero=0639980101'],
  [null, 'numero='],
])('the page on which number %s changes is told of it', (numeroTel, told) => {
  const [entry] = shown(equipmentBlocks(mobile), factsOf({ ...mobile, numeroTel }));
  expect(entry?.actionLink).toMatch(new RegExp(`contrat=7&${told}$`));
});

test.each([
  [false, ['viewSepaMandates', 'suspendMyLine']],
  [true, []],
])(
  'of the subscription, a user who is restricted (%s) or else delegated may use %j',
  (isRestricted, allowed) => {
    const entries = shown(
      subscriptionBlocks,
      factsOf(mobile, { isRestricted, isDelegatedOrRestricted: true }),
    );
    expect(idsOf(entries.filter(({ restrict }) => !restrict))).toEqual(allowed);
  },
);

test.each([true, false])(
  'the blocked calls have a row only with their toggle (%s)',
  (isBlockedCallsEnabled) => {
    const ids = idsOf(shown(equipmentBlocks(box), factsOf(box, { isBlockedCallsEnabled })));
    expect(ids.includes('viewBlockedCalls')).toBe(isBlockedCallsEnabled);
  },
);

test.each([
  [true, 'qtv://'],
  [false, '/applications/q-tv/'],
])('a 4G box leads to the TV application where the phone has it (%s)', (canOpen, address) => {
  const entries = shown(equipmentBlocks(box4G), factsOf(box4G, { tvApp: { canOpen, uri: 'qtv://' } }));
  expect(entries.at(-1)?.actionLink).toContain(address);
});

test('an entry tells once when the page that it opened is closed', async () => {
  const onClose = jest.fn();
  const stores = await loadedStores(operator, '810010');
  const entry = { ...toPage('repare'), id: 'a', title: 'Réparations', actionDisplay: true, onClose };
  render(
    <StoresContext value={stores}>
      <ManageLineTemplate title="Mon mobile" iconName={IconName.MOBILE} blocksData={[entry]} />
    </StoresContext>,
  );
  await userEvent.press(screen.getByText('Réparations'));
  expect(await openedPage(stores)).toContain('/reparations');
  expect(onClose).not.toHaveBeenCalled();
  act(() => stores.webviewStore.close());
  act(() => stores.webviewStore.close());
  expect(onClose).toHaveBeenCalledTimes(1);
});

test("a change of user that can't be checked is not offered, says so, and is checked again", async () => {
  operator.switches.turn({ on: 'ConsulterEligibiliteChangementUtilisateur', do: 'refusing' });
  await showLine(operator, '81001001', 'ManageLineScreen');
  await screen.findByText("Le changement d'utilisateur est indisponible");
  const change = { name: "Changer d'utilisateur" };
  expect(screen.getByRole('button', change)).toBeDisabled();
  operator.switches.reset();
  await userEvent.press(screen.getByText('Réessayer'));
  await waitFor(() => expect(screen.getByRole('button', change)).toBeEnabled());
});

test('lines that could not be read after the page of their user leave the known name, and a notice', async () => {
  const stores = await showLine(operator, '81001001', 'ManageLineScreen');
  const change = { name: "Changer d'utilisateur" };
  await waitFor(() => expect(screen.getByRole('button', change)).toBeEnabled());
  await userEvent.press(screen.getByRole('button', change));
  expect(await openedPage(stores)).toContain('/utilisateur?contrat=81001001');
  operator.switches.turn({ on: 'LineSelector', do: 'refusing' });
  act(() => stores.webviewStore.close());
  await act(() => loadLines({ stores, client: graphClientFor(stores), idPerson: '810010' }));
  await screen.findByText("Votre ligne n'a pas pu être actualisée");
  expect(await screen.findByText('Fontanel Claire')).toBeOnTheScreen();
});

test("a child's options that failed say so, and come with a retry", async () => {
  const line = contractOf(customerNamed(operator, 'claire'), '81001003');
  line.offresAdditionnelles = { offresAdditionnelles: [listed(options.purchaseLock, 'ACTIVE')] };
  operator.switches.turn({ on: 'OffresAdditionnelles', do: 'refusing' });
  await showLine(operator, '81001003', 'ChildLineOptionsScreen');
  await screen.findByText("Certaines options n'ont pas pu être chargées");
  expect(screen.queryByText('Activée')).toBeNull();
  operator.switches.reset();
  await userEvent.press(screen.getByText('Réessayer'));
  expect(await screen.findByText('Activée')).toBeOnTheScreen();
});

test("a child's option whose price failed is not free", async () => {
  const { failing } = customerNamed(operator, 'claire');
  const offers = 'offresAdditionnellesSouscriptibles.offresAdditionnelles';
  failing.push(`consulterPersonne.contratsSignes.items.${offers}.montantPayeTTC`);
  await showLine(operator, '81001003', 'ChildLineOptionsScreen');
  await screen.findByText("Certaines options n'ont pas pu être chargées");
  expect(screen.getAllByText('Gratuit')).toHaveLength(2);
});

test.each(['', '.items.utilisateur'])(
  "a user's name that failed in the lines%s is asked for again",
  async (path) => {
    const { failing } = customerNamed(operator, 'claire');
    failing.push(`consulterPersonne.lignes${path}`);
    const stores = await showLine(operator, '81001001', 'ManageLineScreen');
    await screen.findByText("Le nom de l'utilisateur n'a pas pu être chargé");
    failing.pop();
    await act(() => loadLines({ stores, client: graphClientFor(stores), idPerson: '810010' }));
    expect(await screen.findByText('Fontanel Claire')).toBeOnTheScreen();
    expect(screen.queryByText(/Le nom de l'utilisateur/)).toBeNull();
  },
);

test('a line whose user has no name shows no empty label', async () => {
  for (const line of customerNamed(operator, 'claire').person.lignes?.items ?? []) line.utilisateur = null;
  await showLine(operator, '81001001', 'ManageLineScreen');
  await screen.findByText('Titulaire');
  expect(screen.queryByText('Nom et prénom')).toBeNull();
  expect(screen.queryByText(/Le nom de l'utilisateur/)).toBeNull();
});

test.each([
  ['coordonneesContact', 0],
  ['comptesAcces', 1],
])("when the account's %s failed, a box's address has %i notice", async (field, count) => {
  customerNamed(operator, 'claire').failing.push(`consulterPersonne.${field}`);
  const { myAccountStore } = await showLine(operator, '81001004', 'ManageLineScreen');
  await screen.findByText(/rue des Lilas/);
  expect(myAccountStore.account.isPartial).toBe(true);
  expect(screen.queryAllByText("Votre adresse n'a pas pu être chargée")).toHaveLength(count);
});
