import { operatorHttpClient } from '@/testing/operatorHttpClient';

import { Operator } from '../../../operator/operator';
import { createSearchClient } from './client';
import { HelpSearch } from './HelpSearch';

const articles = 'assistance_articles';
const server = 'api.valmorin.example/search';
let operator: Operator;
let search: HelpSearch;

beforeEach(() => {
  operator = new Operator();
  search = new HelpSearch(createSearchClient(operatorHttpClient(operator)), { traceError: jest.fn() });
  search.registerIndex(articles, 4);
});

function find(text: string) {
  search.setRefineQuery(text);
  return search.search();
}

const titles = () => search.resultsOf(articles).results.map(({ titre }) => titre);

test.each([
  ['an unfinished word', 'télécharg', 'Télécharger une facture'],
  ['missing accents', 'redemarrer', 'Redémarrer ma box'],
  ['a missing hyphen', 'wifi', 'Améliorer la couverture de ma box'],
  ['a slip of the finger', 'consomation', 'Suivre ma consommation'],
])('the operator forgives %s', async (_, text, title) => {
  await find(text);
  expect(titles()[0]).toBe(title);
});

test('nothing is sent before the box has spoken, and the first limit of an index holds', async () => {
  await search.search();
  expect(operator.journal).toEqual([]);
  search.registerIndex(articles, 1);
  await find('');
  expect(titles()).toHaveLength(4);
});

test('two quick presses bring one page more, and a new text starts from the first page', async () => {
  await find('factur');
  const { totalHits, isLastPage } = search.resultsOf(articles);
  expect([totalHits, isLastPage]).toEqual([7, false]);
  await Promise.all([search.fetchMoreByIndex(articles), search.fetchMoreByIndex(articles)]);
  expect(new Set(titles()).size).toBe(7);
  expect(search.resultsOf(articles)).toMatchObject({ results: { length: 7 }, isLastPage: true });
  await find('');
  expect(search.resultsOf(articles)).toMatchObject({ results: { length: 4 }, isLastPage: false });
});

test.each<[string, () => Promise<void>]>([
  ['an earlier text', () => find('box')],
  ['a further page', () => search.fetchMoreByIndex(articles)],
])('a slow response for %s is dropped', async (_, ask) => {
  await find('factur');
  operator.switches.turn({ on: server, do: 'slow', milliseconds: 100 });
  const slow = ask();
  while (operator.journal.length < 2) await new Promise((resolve) => setTimeout(resolve, 1));
  operator.switches.reset();
  await Promise.all([find('technicien'), slow]);
  expect(titles()).toEqual(['Préparer la visite du technicien']);
});

test('a failed page keeps the hits; a failed search shows none of another text', async () => {
  await find('factur');
  operator.switches.turn({ on: server, do: 'failing' });
  await search.fetchMoreByIndex(articles);
  expect(search.resultsOf(articles)).toMatchObject({ results: { length: 4 }, hasMoreFailed: true });
  await find('box');
  expect([search.hasFailed, titles()]).toEqual([true, []]);
  operator.switches.reset();
  const retry = search.search();
  expect(titles()).toEqual([]);
  await retry;
  expect(titles()).toContain('Redémarrer ma box');
});

test('a filter leaves the counts of what it hides, also for another text', async () => {
  const links = 'assistance_liens_utiles';
  search.registerIndex(links, 4);
  search.setFilterQuery(["univers = 'FAQ'"]);
  for (const [text, findsNoLink] of [
    ['factur', false],
    ['redemarrer', true],
    ['factures', false],
  ] as const) {
    await find(text);
    const isEmpty = search.meiliSearchPrevNbOfResultFoundByIndice.get(links) === 0;
    expect([text, search.resultsOf(links).totalHits, isEmpty]).toEqual([text, 0, findsNoLink]);
  }
  expect([...search.getMeiliSearchIndicesInDisplayOrder().keys()]).toEqual([articles]);
});

test('what was found is told in the order of the screen, and all tools count as one', async () => {
  for (const uid of ['assistance_liens_utiles', 'assistance_outils']) search.registerIndex(uid, 4);
  expect(search.getMeiliSearchNbOfResultFound()).toBe(0);
  await find('');
  const [tools, links, faq] = [...search.getMeiliSearchIndicesInDisplayOrder().keys()];
  expect([tools, links, faq]).toEqual(['assistance_outils', 'assistance_liens_utiles', articles]);
  expect(search.resultsOf(tools!).totalHits).toBeGreaterThan(1);
  expect(search.getMeiliSearchNbOfResultFound()).toBe(
    1 + search.resultsOf(links!).totalHits + search.resultsOf(faq!).totalHits,
  );
});

test('a filter narrows the hits, unless suggestions are searched too', async () => {
  search.setFilterQuery([["categorie = 'Cle 4G'"], "univers = 'FAQ'"]);
  await find('');
  expect(search.resultsOf(articles).totalHits).toBe(2);
  search.registerIndex('assistance_query_suggestions', 6);
  await search.search();
  expect(search.resultsOf(articles).totalHits).toBe(33);
});
