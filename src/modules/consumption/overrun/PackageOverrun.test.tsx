import { act, screen, userEvent } from '@testing-library/react-native';

import { tagManager } from '@/platform/tagManager';
import { openedPage, showLine } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { customerNamed } from '../../../../operator/people/customers';

const [traveller, box] = ['81001001', '81001005'];
const operator = new Operator();
const sendTag = jest.spyOn(tagManager, 'send');

const tagged = (field: string) => sendTag.mock.calls.flatMap(([tag]) => tag[field] ?? []);

beforeEach(() => operator.reset());

test.each([
  ["Consulter les tarifs à l'étranger", 'tarifs-internationaux', 'Consulter_tarifs_a_letranger'],
  [
    'Plafonner ou bloquer mes achats sur facture',
    '/conso/achats',
    'Plafonner_bloquer_mes_achats_sur_facture',
  ],
  ['Gérer mes abonnements sur facture', '/conso/abonnements', 'Gerer_mes_abonnement_sur_facture'],
])('"%s" is tagged and opens %s', async (text, page, click) => {
  const stores = await showLine(operator, traveller, 'PackageOverrun');
  await screen.findByLabelText('31€');
  sendTag.mockClear();
  await userEvent.press(screen.getByText(text));
  expect(await openedPage(stores)).toContain(`${page}?contrat=${traveller}`);
  expect(tagged('nomclic')).toEqual([click]);
  expect(tagged('page')).toEqual(['Info_depassement_de_forfait']);
});

test('without the detail its links are left, and no amount reads as nothing charged', async () => {
  operator.switches.turn({ on: 'ConsumptionHorsForfait', do: 'failing' });
  await showLine(operator, traveller, 'PackageOverrun');
  await screen.findByText('Vos dépenses détaillées sont indisponibles');
  expect(screen.getByText('Gérer mes abonnements sur facture')).toBeOnTheScreen();
  expect(screen.queryByText('Mes communications')).toBeNull();
  operator.switches.reset();
  await userEvent.press(screen.getByText('Réessayer'));
  await screen.findByText('Mes communications');
});

test('a part of the detail that failed is not nothing', async () => {
  const claire = customerNamed(operator, 'claire');
  claire.failing.push('consulterDetailUsagesHorsForfait.sections');
  await showLine(operator, traveller, 'PackageOverrun');
  await screen.findByText('Mes communications');
  expect(screen.getAllByText('–')).toHaveLength(3);
  expect(screen.queryByLabelText('0€')).toBeNull();
});

test('a box has its total and its links: no detail is asked for, and none reads as nothing charged', async () => {
  const { consumptionStore } = await showLine(operator, box, 'PackageOverrun');
  const suiviConsoMobile = { horsForfait: { montantTotalHorsForfaitTTC: 5.2 } };
  await act(
    async () => void (consumptionStore.data = [{ ...consumptionStore.currentContract, suiviConsoMobile }]),
  );
  expect(screen.getByLabelText('5€20')).toBeOnTheScreen();
  expect(screen.getByText('Le détail sera sur votre prochaine facture')).toBeOnTheScreen();
  expect(screen.getByText('Gérer mes abonnements sur facture')).toBeOnTheScreen();
  expect(screen.queryByLabelText('0€')).toBeNull();
  expect(JSON.stringify(operator.journal)).not.toContain('ConsumptionHorsForfait');
});
