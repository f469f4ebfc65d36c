import { render, renderHook, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import type { Contract } from '@/core/types/contract';
import type { Person } from '@/core/types/person';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { useInvoices } from './useInvoices';
import { useIsOnlyOneLine } from './useIsOnlyOneLine';
import { profileRightsOf, useProfileRights } from './useProfileRights';
import { useProfileType } from './useProfileType';

let stores: RootStore;
const read = <Answer,>(useHelper: () => Answer): Answer =>
  renderHook(useHelper, {
    wrapper: ({ children }) => <StoresContext value={stores}>{children}</StoresContext>,
  }).result.current;

const line = (id: string, profilDroits?: string): Contract => ({
  id,
  numeroTel: `+336399800${id}`,
  utilisateur: { profilDroits },
});
const holds = (...items: Contract[]): Person => ({ contratsSignes: { items } });
const uses = (...items: Contract[]): Person => ({ contratsUtilises: { items } });

beforeEach(async () => (stores = await operatorStores(new Operator())));

test.each([
  ['a holder of one line', holds(line('01')), 'isHolder', undefined, 'Ma ligne'],
  ['a holder of two', holds(line('01'), line('02')), 'isHolder', undefined, 'Mes lignes'],
  ['a delegated user of two', uses(line('01', '2'), line('02')), 'isDelegated', 'Accès délégué', 'Ma ligne'],
  ['a restricted user', uses(line('01', '3')), 'isRestricted', 'Accès restreint', 'Ma ligne'],
  ['a user without a known right', uses(line('01'), line('02')), 'isOther', undefined, 'Mes lignes'],
])('%s', (_, person, flag, tag, title) => {
  runInAction(() => (stores.lineSelectoreStore.lineSelectorData = person));
  const { profileRights, ...rights } = read(() => useProfileRights());
  expect(Object.entries(profileRights).filter(([, holdsTrue]) => holdsTrue)).toEqual([[flag, true]]);
  expect(rights.isDelegatedOrRestricted).toBe(tag !== undefined);
  expect(read(useProfileType).tagWording).toBe(tag);
  expect(read(useIsOnlyOneLine).screenTitle('Ma ligne', 'Mes lignes')).toBe(title);
});

test('the right on the current line is another matter than that on the account', () => {
  const person = uses(line('01', '3'), line('02', '2'));
  stores.myLinesStore.lines.set(person);
  stores.lineSelectoreStore.lineSelectorData = person;
  stores.lineSelectoreStore.currentContractId = '02';
  expect(read(() => useProfileRights()).isRestricted).toBe(true);
  expect(read(() => useProfileRights(true)).isDelegated).toBe(true);
});

test('the case of a right does not matter', () => {
  expect(profileRightsOf('délégué')).toMatchObject({ isDelegated: true, isHolderOrDelegated: true });
});

test('the holder is named as people write their names', () => {
  const { useTextWithLocalizedValue: describeHolder } = read(useProfileType);
  render(describeHolder({ firstname: 'ODILE', lastname: 'ferrand' }));
  expect(screen.getByText(' Odile Ferrand')).toBeVisible();
});

test("a line's last invoice is the first one that covers it", () => {
  stores.lineSelectoreStore.lineSelectorData = holds(line('01'), line('02'), line('03'));
  const invoice = (id: string, ...lines: string[]) => ({ id, lines });
  stores.homeStore.setLastInvoices({
    'juin 2026': [invoice('4', '0639980002'), invoice('3', '0639980001', '0639980002')],
    'mai 2026': [invoice('2', '0639980001')],
  });
  const idOf = (contractId?: string) => read(() => useInvoices(contractId)).displayedInvoice?.id;
  expect([undefined, '', '01', '02', '03', '04'].map(idOf)).toEqual([
    '3',
    '3',
    '3',
    '4',
    undefined,
    undefined,
  ]);
});
