import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { tagManager } from '@/platform/tagManager';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../../operator/operator';
import { BoxAttachLine } from './BoxAttachLine';

jest.mock('@/navigation/navigate', () => ({ navigate: jest.fn() }));

const send = jest.spyOn(tagManager, 'send');
let stores: RootStore;
const press = (name: string | RegExp, role: 'button' | 'radio' = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));
const clicks = () =>
  send.mock.calls.map(([tag]) => {
    const { categorieclic, nomclic } = tag as Record<string, string>;
    return [categorieclic, nomclic];
  });

beforeEach(async () => {
  stores = await operatorStores(new Operator());
  jest.clearAllMocks();
  render(
    <StoresContext value={stores}>
      <BoxAttachLine />
    </StoresContext>,
  );
  press('Ajouter une ligne');
});

test.each([
  ['Forfait mobile N&VOX', 'souscrire_un_forfait_mobile_nvox', 'mobile-nvox', 'Forfait N&VOX'],
  ['Forfait mobile', 'souscrire_un_forfait_mobile', 'mobile', 'Forfait mobile'],
  ['Box Internet', 'souscrire_une_box_internet', 'box', 'Box Internet'],
])('%s is ordered on a page of the operator', async (name, category, page, title) => {
  press(name, 'radio');
  press('Continuer');
  expect(screen.queryByRole('radio')).toBeNull();
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(stores.webviewStore.params).toMatchObject({
    title,
    uri: expect.stringMatching(new RegExp(`/rattachement/${page}(\\?|$)`)),
  });
  expect(clicks()).toEqual([
    ['Mes_lignes', 'Souscrire_ou_rattacher_ma_ligne'],
    [`Mes_lignes_${category}`, 'Continuer'],
  ]);
});

test('a line that the customer has already is attached on a screen', () => {
  expect(screen.getByTestId('attachLineContinueButton')).toBeDisabled();
  press(/que j'ai déjà/, 'radio');
  press('Continuer');
  expect(navigate).toHaveBeenCalledWith('AttachLineScreen', { screen: 'Mes_lignes' });
  expect(clicks()[1]).toEqual(['Mes_lignes_rattacher_forfait_existant', 'Continuer']);

  press('Ajouter une ligne');
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
});
