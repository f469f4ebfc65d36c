/*
 * Runs the equipment page against a simulated operator and checks where its entries lead, which
 * click tags they send and which sections appear or stand first. `show` opens the page for one
 * contract and waits for its SIM section before it hands back the stores. The operator and the spy
 * on tags are shared, so both are cleared before each test. Where a test changes a customer or a
 * toggle, it does so before the opening that should see the change.
 */
import { screen } from '@testing-library/react-native';

import { getRouteName } from '@/navigation/navigate';
import { tagManager } from '@/platform/tagManager';
import { openedPage, press, showLine } from '@/testing/showLine';

import { remoteConfiguration } from '../../../../operator/backends/configuration';
import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';

const [mobile, young, box, box4G, key] = ['81001001', '81001003', '81001004', '81001005', '81001006'];
const operator = new Operator();
const sendTag = jest.spyOn(tagManager, 'send');

/**
 * Gathers one field over the tags sent since the spy was last cleared. A tag without the field
 * gives an empty array, which `flatMap` flattens away.
 */
const tagged = (field: string) => sendTag.mock.calls.flatMap(([tag]) => tag[field] ?? []);
const claire = () => customerNamed(operator, 'claire');

/**
 * The SIM entries have no condition in the sections table, so their title tells that the page has
 * left its skeleton, whatever the line type.
 */
async function show(contractId: string) {
  const stores = await showLine(operator, contractId, 'EquipmentScreen');
  await screen.findByText('Gérer ma SIM');
  return stores;
}

beforeEach(() => {
  operator.reset();
  sendTag.mockClear();
});

// A row holds a contract id, the text to press, a part of the address that should open and the
// exact list of click names. An empty list means that the press must send no click name.
test.each([
  [mobile, 'Choisir mon nouveau mobile', `/renouvellement?contrat=${mobile}`, ['Changer_de_mobile']],
  [mobile, 'Faire estimer mon mobile', '/reprise-mobile', ['Je_fais estimer_mon_mobile']],
  [mobile, 'Suivre une réparation', '/reparations', ['Suivi_de_reparation']],
  [mobile, 'Débloquer ou remplacer ma SIM', `/carte-sim?contrat=${mobile}`, []],
  // It has no number yet.
  ['81001007', 'Débloquer ou remplacer ma SIM', '/carte-sim?contrat=81001007', []],
  [young, 'Voir les téléphones', 'systeme=android', ['Changer_de_telephone']],
  [box, 'Dépanner ma ligne', '/box/depannage', ['Depanner_ma_ligne']],
  [box, 'Équiper ma maison', '/accessoires', ['Ajouter_des_equipements_pour_Kubo']],
  [box, "Mon code d'achat", `/code-achat?contrat=${box}`, []],
  [box4G, 'Voir la liste des chaînes', '/television/chaines', []],
  [key, "Trouver de l'aide", `/depannage?contrat=${key}`, ['Trouver_de_l_aide']],
  [key, 'Suivre le guide', '/cle-internet/installation', []],
])('on line %s, "%s" opens %s', async (contractId, text, page, clicks) => {
  const stores = await show(contractId);
  // Opening the page sends tags of its own; they are dropped so that the list compared below comes
  // from the press.
  sendTag.mockClear();
  await press(text);
  expect(await openedPage(stores)).toContain(page);
  expect(tagged('nomclic')).toEqual(clicks);
});

test('the resale stands above the help for a phone that can be renewed, and below it otherwise', async () => {
  // Matches come in the order of the rendered tree, so the first one tells which card stands
  // higher. As a function, it reads the screen anew after each opening.
  const firstOfBoth = () => screen.getAllByText(/^(Revendez|Urgence)/)[0] as unknown;
  await show(mobile);
  expect(firstOfBoth()).toHaveTextContent('Revendez votre mobile');
  expect(tagged('pageVariante')).toContain('[typeline=Mobile][abTest=Reprise_avec_prix]');
  screen.unmount();

  // A line that isn't eligible leaves the `resaleForRenewal` row for the `resale` row, which
  // follows the help. With the toggle off as well, the card is still expected, with a sentence
  // that names no amount.
  claire().person.contratsSignes!.items![0]!.eligibilitesRenouvellement!.eligible = false;
  operator.remember(remoteConfiguration).toggles['enable-resell-mobile'] = false;
  await show(mobile);
  expect(firstOfBoth()).toHaveTextContent('Urgence et dépannage');
  expect(screen.getByText('Votre mobile a encore de la valeur.')).toBeOnTheScreen();
  expect(screen.queryByText('Choisir mon nouveau mobile')).toBeNull();
});

test('somebody who only uses a line is sold no phone', async () => {
  await show('81005001');
  expect(screen.getByText(/ne vous est pas proposé/)).toBeOnTheScreen();
  expect(screen.queryByText('Voir les téléphones')).toBeNull();
});

test('a box that the operator can’t reach has no way into its manager', async () => {
  // Waiting for the box card matters: it replaces a skeleton once the products arrive, and before
  // that a missing button would prove nothing.
  await show('81004002');
  await screen.findByText('Modèle');
  expect(screen.queryByText('Gérer ma Kubo')).toBeNull();
});

test('a box’s offer leads to the return of its equipment, unless two notices tell of one', async () => {
  operator.remember(remoteConfiguration).toggles['enable-equipment-restitution'] = true;
  await showLine(operator, box, 'OfferScreen');
  await press('Rendre mon équipement');
  expect(getRouteName()).not.toBe('OfferScreen');
  screen.unmount();

  // The `!` counts on the customer having such a notice from the start. Its copy differs by `id`
  // alone, which makes one more notice with the same wording.
  const notice = claire().notices.find(({ keyWording }) => keyWording?.includes('Restitution'))!;
  claire().notices.push({ ...notice, id: 'second' });
  // The text awaited next shows that the offer page is drawn, so the absence checked after it
  // isn't just a late answer.
  await showLine(operator, box, 'OfferScreen');
  await screen.findByText('Tous mes services');
  expect(screen.queryByText('Un équipement à rendre')).toBeNull();
});
