/*
 * Renders the consumption screen, and at times the cockpit, against a simulated operator and
 * checks what the customer reads and what statistics receive. A test picks a line by contract id,
 * may make some of the operator's answers slow, refused or failed, then shows the page and looks
 * for French texts and gauge labels. The operator, the tag spy and the app config are shared by
 * the tests, so they are put back before each one. Where no answer of the operator gives the
 * wanted case, the test writes into the stores instead.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { updateAppConfig } from '@/core/config/appConfig';
import { attribution } from '@/platform/attribution';
import { tagManager } from '@/platform/tagManager';
import { openedPage, press, showLine } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';

/**
 * The ids must exist among the operator's people, since each test relies on what the operator
 * holds for that line.
 */
const [traveller, unpaid, box] = ['81001001', '81001002', '81001004'];
const [child, box4G, key, notInService, restricted] = [
  '81001003',
  '81001005',
  '81001006',
  '81001007',
  '81005001',
];
const reload = 'Recharger mon Internet';
const incomplete = "Une partie de votre conso n'a pas pu être chargée";
const operator = new Operator();
/**
 * `spyOn` records the calls and still lets the real `send` run.
 */
const sendTag = jest.spyOn(tagManager, 'send');

/**
 * Reads the recorded calls afresh each time, oldest first, so it has to be called after the action
 * under test.
 */
const tags = () => sendTag.mock.calls.map(([tag]) => tag);

/**
 * Waits for the data management button, so it suits only lines whose page has one. Tests on a line
 * not in service, or on figures that fail to come, call `showLine` themselves and wait for another
 * text.
 */
async function show(contractId: string) {
  const stores = await showLine(operator, contractId, 'ConsumptionScreen');
  await screen.findByText('Gérer mon Internet');
  return stores;
}

// `mockClear` forgets earlier tags but keeps the spy in place. The threshold of 0 keeps low usage
// from hiding the refill button in tests that are not about it.
beforeEach(() => {
  operator.reset();
  sendTag.mockClear();
  updateAppConfig({ parameters: { consu_limit_show_reload_button: 0 } });
});

// `queryByText` gives null where `getByText` would throw, so presence and absence can both be
// compared with the expected boolean.
test.each([
  [traveller, true],
  [key, false],
  [box4G, false],
])('line %s offers its calls: %s', async (contractId, hasCalls) => {
  await show(contractId);
  expect(screen.queryByText('Appels') !== null).toBe(hasCalls);
});

// The two child rows enclose the share that line has used: the button is there with a threshold of
// 85.9 and gone with 86.9. The restricted user gets a threshold of -0.1, which any usage exceeds,
// so only the restriction can explain the missing button.
test.each([
  ['most is used', child, 86, true],
  ['most is used', child, 87, false],
  ['the user is restricted', restricted, 0, false],
])('%s: line %s, with a threshold of %i, offers a refill: %s', async (_, contractId, from, isOffered) => {
  updateAppConfig({ parameters: { consu_limit_show_reload_button: from - 0.1 } });
  await show(contractId);
  expect(screen.queryByText(reload) !== null).toBe(isOffered);
});

// The text is awaited first; looking for the retry button before the page has settled would pass
// for the wrong reason.
test.each(['ConsumptionScreen', 'MyLinesNewNavigator'])(
  'on %s, a line without a number is not in service yet, and nothing is asked for again',
  async (route) => {
    await showLine(operator, notInService, route);
    expect(await screen.findByText("Cette ligne n'est pas encore en service")).toBeOnTheScreen();
    expect(screen.queryByText('Réessayer')).toBeNull();
  },
);

// The last two tags must be the page's and then the click's, in that order. `toMatchObject` leaves
// other fields of the tags free, but the listed values must match exactly, including the alerts
// joined in `pageVariante`.
test('statistics hear of the alerts with the page, and with a press on a refill', async () => {
  const stores = await show(traveller);
  const alert = '[alerteDravelle=Forfait_hors_FR_EUR_DOM_rdm_atteint]';
  await press(reload);
  expect(await openedPage(stores)).toContain(`/recharge-internet?contrat=${traveller}`);
  expect(tags().slice(-2)).toMatchObject([
    {
      page: 'Synthese_conso',
      parcours: 'Consommation_hub',
      pageVariante: `[typeSyntheseConso=mobile]${alert}[alerteBlocage=blocageDSP2_connexion_reduite]`,
      variablesSpecifiques: 'blocDepassementForfait=true',
    },
    { categorieclic: 'Recharge_data', nomclic: 'Choisir_une_recharge_internet', parcours: 'Ma_conso' },
  ]);
});

// The answer about unblocking rights is held back for 300 ms. Expecting exactly one page tag, and
// the alert in that one, rules out an early tag without the alert followed by a corrected one.
test('the page tag waits for the alert of a line whose rights are still to come', async () => {
  operator.switches.turn({ on: 'ConsumptionEligibiliteDeblocage', do: 'slow', milliseconds: 300 });
  await show(traveller);
  const pageTags = () => tags().filter(({ page }) => page === 'Synthese_conso');
  await waitFor(() => expect(pageTags()).toHaveLength(1));
  expect(pageTags()[0]?.pageVariante).toContain('alerteDravelle=');
});

// The contract keeps its other fields but is left with a single unlimited counter for one zone,
// where -1 as the total stands for no limit.
test('an unlimited plan without an allowance abroad has one gauge, with a refill but nothing to manage', async () => {
  const { consumptionStore } = await show(traveller);
  const counter = {
    type: 'PRINCIPALE',
    typeBlocage: 'ILLIMITE_AFFICHE',
    quantiteTotale: -1,
    zonesGeographiques: [{ codeZoneGeographique: 'EU_CAN' }],
  };
  const contract = {
    ...consumptionStore.currentContract,
    suiviConsoMobile: { compteursConsoDATA: [counter] },
  };
  // `act` lets the observers render the new data before the assertions read the screen, and `void`
  // drops the value of the assignment.
  await act(async () => void (consumptionStore.data = [contract]));
  expect(screen.getAllByLabelText(/^Consommation/)).toHaveLength(1);
  expect(screen.getByText(reload)).toBeOnTheScreen();
  expect(screen.queryByText('Gérer mon Internet')).toBeNull();
});

// Two refill buttons against one management button show that the two are decided separately for
// each gauge.
test('abroad, an unlimited plan has an allowance that can be refilled and managed', async () => {
  await show('81012001');
  expect(screen.getAllByText(reload)).toHaveLength(2);
  expect(screen.getAllByText('Gérer mon Internet')).toHaveLength(1);
});

// The consumed quantity is given as text, hence the casts: '60' must still be read as a number,
// while 'inconnue' can't be and must leave no gauge behind.
test('a counter without an end says so, whatever it counts, and one that can’t be read has no gauge', async () => {
  const { consumptionStore } = await show(traveller);
  const endless = { quantiteConsommee: '60' as never, quantiteTotale: -1, typeBlocage: 'BLOCAGE' };
  const used = { ...endless, type: 'RECHARGE', modeValorisation: 'DECOMPTE' };
  const suiviConsoMobile = {
    compteursConsoDATA: [
      { ...endless, type: 'PRINCIPALE' },
      { ...used, libelleCompteur: 'Recharge' },
      { ...used, libelleCompteur: 'Avoir', unite: 'EURO' },
      { ...used, libelleCompteur: 'Illisible', quantiteConsommee: 'inconnue' as never },
      { ...used, type: 'ADDITIONNELLE', libelleCompteur: 'Option' },
    ],
    compteursConsoVOIX: [
      { ...endless, type: 'PRINCIPALE' },
      { ...endless, type: 'ADDITIONNELLE', libelleCompteur: 'Vers le Maroc' },
    ],
  };
  await act(
    async () => void (consumptionStore.data = [{ ...consumptionStore.currentContract, suiviConsoMobile }]),
  );
  await press('Mes autres recharges');
  const gauges = (figures: RegExp) => screen.queryAllByLabelText(figures).length;
  // Of the five data counters the unreadable one is dropped, which leaves four gauges: three count
  // bytes and read 60 o, and the one in euros reads 60,00 €.
  expect([/^Consommation/, /60\so \/ illimité$/, /60,00\s€ \/ illimité$/].map(gauges)).toEqual([4, 3, 1]);
  await press('Appels');
  // For calls the same 60 counts seconds, so both voice counters read 1min.
  expect([/^Consommation/, /1min \/\s+illimité$/].map(gauges)).toEqual([2, 2]);
});

// The empty suffix makes the whole out-of-plan object fail, the other only its total. Both must
// show a dash, because 0€ would tell the customer that nothing was charged.
test.each(['', '.montantTotalHorsForfaitTTC'])(
  'what was charged outside the plan%s is not nothing when it failed',
  async (field) => {
    const claire = customerNamed(operator, 'claire');
    claire.failing.push(`consulterPersonne.contratsSignes.items.suiviConsoMobile.horsForfait${field}`);
    await show(traveller);
    expect(screen.getByText('–')).toBeOnTheScreen();
    expect(screen.queryByLabelText('0€')).toBeNull();

    // Emptying the array in place ends the failure for the operator, which holds this same array.
    // The page still reports missing figures until the retry is pressed.
    claire.failing.length = 0;
    expect(screen.getByText(incomplete)).toBeOnTheScreen();
    await press('Réessayer');
    expect(await screen.findByLabelText('12€40')).toBeOnTheScreen();
    expect(screen.queryByText(incomplete)).toBeNull();
  },
);

// A failed quantity must not be drawn as a gauge at zero out of 150 Go. The same label appearing
// after the retry proves that the pattern would have matched had the gauge been there.
test.each(['ConsumptionScreen', 'MyLinesNewNavigator'])(
  'on %s, data is not unused when its quantity failed',
  async (route) => {
    const claire = customerNamed(operator, 'claire');
    claire.failing.push(
      'consulterPersonne.contratsSignes.items.suiviConsoMobile.compteursConsoDATA.quantiteConsommee',
    );
    await showLine(operator, traveller, route);
    await screen.findByText('Réessayer');
    expect(screen.queryByLabelText(/^Consommation.*150 Go/)).toBeNull();
    claire.failing.length = 0;
    await press('Réessayer');
    expect(await screen.findByLabelText(/^Consommation.*150 Go/)).toBeOnTheScreen();
  },
);

// Both requests are refused, so the page has no figures at all, unlike the tests where single
// fields fail within an answer.
test('figures that never came can be asked for again', async () => {
  const failing = ['Global', 'MobileAndLandlineConsumption'];
  failing.forEach((on) => operator.switches.turn({ on, do: 'refusing' }));
  await showLine(operator, traveller, 'ConsumptionScreen');
  await screen.findByText('Réessayer');
  operator.switches.reset();
  await press('Réessayer');
  expect(await screen.findByText('Gérer mon Internet')).toBeOnTheScreen();
});

// The retry is answered later, so the disappearance of the message has to be awaited rather than
// checked at once.
test.each(['ConsumptionScreen', 'MyLinesNewNavigator'])(
  'on %s, counters of a box that failed can be asked for again',
  async (route) => {
    const claire = customerNamed(operator, 'claire');
    claire.failing.push('consulterPersonne.contratsSignes.items.suiviConsoFixe.compteursConso');
    await showLine(operator, box, route);
    await screen.findByText(incomplete);
    claire.failing.length = 0;
    await press('Réessayer');
    await waitFor(() => expect(screen.queryByText(incomplete)).toBeNull());
  },
);

// The reason is awaited before the reload is made to reject, so the last check shows that a known
// answer survives a failed reload.
test('why a plan can’t be changed stays on view when it can’t be read again', async () => {
  const { myLinesStore } = await showLine(operator, unpaid, 'ConsumptionScreen');
  await screen.findByText(/impayée/);
  await act(async () => void (await myLinesStore.lines.reload(() => Promise.reject(new Error('Panne')))));
  expect(screen.getByText(/impayée/)).toBeOnTheScreen();
});

// The spy has to be in place before the page is shown, as it sees only later calls. The offers are
// in the second argument of the last call.
test('the attribution service hears of the offers', async () => {
  const track = jest.spyOn(attribution, 'track');
  await show(traveller);
  expect(track.mock.lastCall?.[1]?.offre).toContain('PULSARINE');
});

// The toggle is turned on after the page is shown, so this also checks that the page follows a
// change of configuration without being reopened.
test('the other form of what was used abroad names its destinations when asked', async () => {
  const { distantConfigStore } = await show(traveller);
  act(
    () =>
      void runInAction(() => (distantConfigStore.distantToggles = { 'enable-tesmir': { enabled: true } })),
  );
  expect(screen.getByText(/^8 Go\/35 Go utilisés/)).toBeOnTheScreen();
  await press("à l'étranger");
  expect(await screen.findByText('Europe/Outre-mer/')).toBeOnTheScreen();
});

// Emptying the list of purchasable refills for this line makes the cockpit swap the boost for two
// refills. The pattern accepts any whole number of Go, so the test doesn't depend on which sizes
// are offered.
test('the cockpit offers the boost that is left, or else shows the refills', async () => {
  const { myLinesStore } = await showLine(operator, traveller, 'MyLinesNewNavigator');
  expect(await screen.findByText(/^Boosts disponibles\s: 2$/)).toBeOnTheScreen();
  expect(screen.queryByText('Recharge 5 Go')).toBeNull();
  act(() => myLinesStore.details.rechargesDataAchetables.at(traveller).set({ rechargeData: [] }));
  expect(screen.getAllByText(/^Recharge \d+ Go$/)).toHaveLength(2);
});
