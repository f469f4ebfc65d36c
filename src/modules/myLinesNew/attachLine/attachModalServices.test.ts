import { getLineTypes, headingOf } from './attachModalServices';

const both = { showMobileLine: true, showBoxLine: true };
const mobile = { showMobileLine: true, showBoxLine: false, isAddingPackage: true };
const box = { showMobileLine: false, showBoxLine: true, isAddingPackage: true };
const neither = { showMobileLine: false, showBoxLine: false, isAddingPackage: true };
const own = (line: string) => `Rattacher ${line} que j'ai déjà`;
const mobilePlans = ['Forfait mobile N&VOX', 'Forfait mobile'];

test.each([
  ['any line', both, 'Ajouter une ligne', /^$/, [...mobilePlans, 'Box Internet', own('une ligne')]],
  [
    'a mobile plan that saves money',
    { ...mobile, amount: -7.5 },
    'Ajouter un forfait mobile',
    /atteignent 7,50\s€\/mois/,
    [...mobilePlans, own('un forfait mobile')],
  ],
  [
    'a box, when nobody knows what it saves',
    { ...box, amount: 0 },
    'Ajouter une box Internet',
    /vous payez moins/,
    ['Box Internet', own('une box')],
  ],
  ['nothing new', neither, 'Ajouter une ligne', /^$/, [own('une box')]],
])('offers %s', (_, offer, title, description, ways) => {
  expect(headingOf(offer)).toEqual({ title, description: expect.stringMatching(description) });
  const shown = getLineTypes(offer).filter(({ show }) => show);
  expect(shown.map((way) => way.description)).toEqual(ways);
});
