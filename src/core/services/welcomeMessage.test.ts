import { getAppConfig } from '@/core/config/appConfig';

import { getwelcomeMessage } from './welcomeMessage';

const now = new Date(2026, 4, 19, 12);
const rule = (wording: string, activate = true) => ({ wording, activate });
const at = (milliseconds: number) => new Date(now.getTime() + milliseconds).toISOString();

beforeEach(() => {
  jest.useFakeTimers({ now });
  getAppConfig().welcomMessage = {
    special: {
      firstLaunch: rule('Bienvenue {name}'),
      birthday: rule('Joyeux anniversaire {name}'),
      saintDay: rule('Bonne fête {name}'),
      longAbsence: rule('De retour, {name} ?'),
    },
    withDate: {},
    random: { a: rule('Lundi {name}'), b: rule('Mardi {name}'), c: rule('Jeudi'), d: rule('Mercredi') },
  };
});
afterEach(() => jest.useRealTimers());

const messages = () => getAppConfig().welcomMessage!;

test.each<[string, Parameters<typeof getwelcomeMessage>, string]>([
  ['a first launch', ['ANA', true, '1990-05-19', true], 'Bienvenue Ana'],
  ['a birthday', ['ana', false, '1990-05-19', true], 'Joyeux anniversaire Ana'],
  ['a name day', ['yves', false, '1990-05-20', true], 'Bonne fête Yves'],
  ['a long absence', ['ana', false, undefined, true], 'De retour, Ana ?'],
  ['any other Tuesday', ['ana', false, undefined, false], 'Lundi Ana'],
])('%s', (_, facts, greeting) => {
  // Two greetings are configured, so Tuesday's turn falls past the last one.
  delete messages().random.c;
  delete messages().random.d;
  expect(getwelcomeMessage(...facts)).toBe(greeting);
});

test('a rule that is switched off leaves its place to the next one', () => {
  messages().special.firstLaunch.activate = false;
  expect(getwelcomeMessage('ana', true, '1990-05-19', false)).toBe('Joyeux anniversaire Ana');
});

test('a campaign counts from its start to its end, both included', () => {
  messages().withDate = {
    ahead: { ...rule('Demain'), dateStart: at(1), dateEnd: at(2) },
    off: { ...rule('Arrêtée', false), dateStart: at(-1), dateEnd: at(1) },
    ending: { ...rule('Dernier jour, {name}'), dateStart: at(-1), dateEnd: at(0) },
  };
  expect(getwelcomeMessage('yves', false, undefined, true)).toBe('Dernier jour, Yves');
});

test('everyday greetings take turns', () => {
  const days = [18, 19, 20, 21, 22].map((day) => {
    jest.setSystemTime(new Date(2026, 4, day, 12));
    return getwelcomeMessage('Ana', false, undefined, false);
  });
  expect(days).toEqual(['Mardi Ana', 'Jeudi', 'Mercredi', 'Lundi Ana', 'Mardi Ana']);
});

test('without a configuration there is no greeting', () => {
  delete getAppConfig().welcomMessage;
  expect(getwelcomeMessage('Ana', true, undefined, false)).toBe('');
});
