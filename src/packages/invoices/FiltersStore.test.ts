/*
 * Checks that FiltersStore keeps a tick (`selected`) apart from what is applied (`active`), and
 * that setFilters either adds to the known values or replaces them. Every test starts from a new
 * store with two types, two years and one line, none of them ticked.
 */
import { FiltersStore } from './FiltersStore';

let filters: FiltersStore;
const values = () => filters.filters.map(({ value }) => value);
const actives = () => filters.actives.map(({ value }) => value);

beforeEach(() => {
  filters = new FiltersStore();
  filters.setFilters(['monthly', 'purchase'], [2024, 2023], ['0639980101'], true);
});

test('new values join those that are known, which keep what was done to them', () => {
  filters.toggle('2024');
  filters.save();
  filters.setFilters(['monthly'], [2024, 2022], [], true);
  // 2022 comes last although it is a year: known values keep their places and new ones are
  // appended.
  expect(values()).toEqual(['monthly', 'purchase', '2024', '2023', '0639980101', '2022']);
  expect(filters.years.map(({ value }) => value)).toEqual(['2024', '2023', '2022']);
  expect(actives()).toEqual(['2024']);
  // Without `keep` the list starts afresh, so 2024 is offered again but no longer applied.
  filters.setFilters([], [2024], []);
  expect([values(), actives()]).toEqual([['2024'], []]);
});

test.each<[string, () => void, string[], string[]]>([
  ['a tick alone applies nothing', () => {}, ['2023', 'monthly'], ['monthly']],
  ['a tick is applied', () => filters.save(), ['2023', 'monthly'], ['2023', 'monthly']],
  ['a tick is dropped', () => filters.unselect(), ['monthly'], ['monthly']],
  ['one filter is cleared', () => filters.remove('monthly'), ['2023'], []],
  ['all are cleared', () => filters.reset(), [], []],
  [
    'a value that nobody offered changes nothing',
    () => filters.toggle('1999'),
    ['2023', 'monthly'],
    ['monthly'],
  ],
])('%s', (_, act, ticked, applied) => {
  filters.toggle('monthly');
  filters.save();
  // Ticked after the save, so each case starts with 2023 and monthly ticked, but only monthly
  // applied.
  filters.toggle('2023');
  act();
  const selected = filters.filters.filter((filter) => filter.selected).map(({ value }) => value);
  expect(selected.sort()).toEqual(ticked);
  expect(actives().sort()).toEqual(applied);
});
