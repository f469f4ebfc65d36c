import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { Contract } from '@/core/types/contract';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../../operator/operator';
import { LineSelector } from './LineSelector';
import { SelectorBox } from './SelectorBox';

jest.mock('./SelectorBox', () => {
  const original = jest.requireActual<{ SelectorBox: () => null }>('./SelectorBox');
  return { SelectorBox: jest.fn(original.SelectorBox) };
});

let stores: RootStore;

const line = (index: number): Contract => ({
  id: `${index}`,
  numeroTel: `+336399800${String(index).padStart(2, '0')}`,
  typeLigne: 'MOBILE',
  abonnement: { libelle: 'Forfait Internet 50 Go pour clé 4G' },
});
const linesOf = (count: number) => Array.from({ length: count }, (_, index) => line(index + 1));

const show = () =>
  render(
    <StoresContext value={stores}>
      <NavigationContainer>
        <LineSelector />
      </NavigationContainer>
    </StoresContext>,
  );
/** The boxes must be these, and no others. */
function expectBoxes(...names: string[]) {
  expect(screen.queryAllByRole('radio')).toHaveLength(names.length);
  for (const name of names) expect(screen.getByRole('radio', { name })).toBeVisible();
}
const expectChosen = (text: RegExp) =>
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(text);
const add = 'Ajouter une ligne';

beforeEach(async () => {
  stores = await operatorStores(new Operator());
  jest.clearAllMocks();
});

test('waits for the lines, and then shows them with what the holder calls them', () => {
  show();
  expectBoxes();
  expect(screen.queryByText(add)).toBeNull();

  const personalizedName = 'La ligne de mes vacances à la mer';
  act(() => {
    stores.lineSelectoreStore.lineSelectorData = { contratsSignes: { items: linesOf(2) } };
    stores.lineSelectoreStore.names.set('2', { personalizedName });
  });
  expectBoxes('06 39 98 00 01, Forfait Internet 50 Go pour clé 4G', `${personalizedName}, 06 39 98 00 02`);
  expect(screen.getByText('La ligne de mes vacanc...')).toBeVisible();
  expectChosen(/06 39 98 00 01/);
  expect(screen.getByText(add)).toBeVisible();
});

test('a line without a number has its name and its offer', () => {
  stores.lineSelectoreStore.lineSelectorData = {
    contratsSignes: { items: linesOf(2).map((ordered) => ({ ...ordered, numeroTel: null })) },
  };
  stores.lineSelectoreStore.names.set('2', { personalizedName: 'Léo' });
  stores.lineSelectoreStore.currentContractId = '2';
  show();
  expectBoxes('Forfait Internet 50 Go pour clé 4G', 'Léo, Forfait Internet 50 Go pour clé 4G');
});

test('a holder whose lines have no number yet can add one', () => {
  stores.lineSelectoreStore.setStoreStatus(StoreStatus.ONLINE);
  stores.lineSelectoreStore.lineSelectorData = { contratsSignes: { items: [] } };
  show();
  expect(screen.getByText(add)).toBeVisible();
});

test('whoever is no holder sees numbers, and adds nothing', () => {
  stores.lineSelectoreStore.lineSelectorData = { contratsUtilises: { items: linesOf(1) } };
  show();
  expectBoxes('06 39 98 00 01');
  expect(screen.queryByText(add)).toBeNull();
});

test('a press chooses a line, and draws two boxes again', () => {
  stores.lineSelectoreStore.lineSelectorData = { contratsSignes: { items: linesOf(9) } };
  show();
  jest.mocked(SelectorBox).mockClear();
  fireEvent.press(screen.getByText('06 39 98 00 05'));
  expect(stores.lineSelectoreStore.currentContractId).toBe('5');
  expectChosen(/06 39 98 00 05/);
  expect(SelectorBox).toHaveBeenCalledTimes(2);
});
