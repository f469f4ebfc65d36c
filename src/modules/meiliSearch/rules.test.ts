import { TypeLine } from '@/core/enums';

import type { Filter } from './client';
import { MeiliSearchStore } from './MeiliSearchStore';
import { filterClick, filterOf, getMeiliSearchTag, resultPage } from './rules';
import type { FilterItem } from './rules';

const faq: FilterItem = { attribute: 'univers', value: 'FAQ' };
const mobile: FilterItem = { attribute: 'categorie', value: 'Mobile' };
const box: FilterItem = { attribute: 'categorie', value: 'Box et TV' };

test.each<[FilterItem[], Filter]>([
  [[], []],
  [[mobile], ["categorie = 'Mobile'"]],
  [
    [faq, box, mobile],
    [["categorie = 'Box et TV'", "categorie = 'Mobile'"], "univers = 'FAQ'"],
  ],
])('the filter of %j', (selection, filter) => expect(filterOf(selection)).toEqual(filter));

test('the tag of a filter names its options as they were chosen', () => {
  expect(filterClick([faq, box]).nomclic).toBe('type_page=faq,categories=box_et_tv');
});

test.each<[Record<string, string>, string]>([
  [{}, '[BlocOutil=pasDeBloc][ClassementResultat=][TopResultat=][affichageDeResultat=false]'],
  [
    { assistance_liens_utiles: 'B', assistance_articles: 'A' },
    '[BlocOutil=pasDeBloc][ClassementResultat=Liens_utiles, Faq][TopResultat=Liens_utiles][affichageDeResultat=true]',
  ],
  [
    { assistance_outils: 'MeteoReseauMobile' },
    '[BlocOutil=mobileNetworkWeather][ClassementResultat=Guide_pratique][TopResultat=Guide_pratique][affichageDeResultat=true]',
  ],
])('the page tag for the first hits %j', (titles, pageVariante) => {
  const firstHits = new Map(Object.entries(titles).map(([uid, titre]) => [uid, { objectID: '', titre }]));
  expect(resultPage("à l'étranger", firstHits)).toMatchObject({
    page: 'Resultats_recherche_à_l_étranger',
    pageVariante,
  });
});

test.each([
  [['  box  ', ' '], ['box']],
  [
    ['box', 'wifi', 'box'],
    ['box', 'wifi'],
  ],
  [
    ['box', 'wifi', 'Wifi'],
    ['Wifi', 'wifi'],
  ],
])('the recent searches after %j', (searches, recent) => {
  const store = new MeiliSearchStore();
  searches.forEach((text) => store.addHistoryHit(text));
  expect(store.historyHits).toEqual(recent);
});

test.each([
  [TypeLine.FIXE, 'searchbarapp_fixe'],
  [TypeLine.KUBO4G, 'Searchbarapp_45gbox'],
  [TypeLine.KUBO5G, ''],
])('the search bar on the topic of %s is "%s" in the statistics', (lineType, name) => {
  expect(getMeiliSearchTag(lineType)).toBe(name);
});
