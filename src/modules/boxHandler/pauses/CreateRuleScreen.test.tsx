import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigate';
import { becomeAdministrator } from '@/testing/boxStores';
import { showLine } from '@/testing/showLine';

import { homesOf } from '../../../../operator/features/box/homes';
import { Operator } from '../../../../operator/operator';
import type { Rule } from '../types';

const press = async (role: 'button' | 'checkbox', name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));

let operator: Operator;
const rulesOf = () => homesOf(operator).box.boxPauses.rules;
const pauses = () => rulesOf().map(({ start, end }) => `${start.day} ${start.hour}-${end.hour}`);
const removeElsewhere = (...days: string[]) =>
  (homesOf(operator).box.boxPauses.rules = rulesOf().filter(({ start }) => !days.includes(start.day)));

/** Opens the pause of Monday, Tuesday and Thursday, from 21 to 23, and has it begin an hour earlier. */
beforeEach(async () => {
  jest.useFakeTimers();
  operator = new Operator();
  const stores = await showLine(operator, '81001004', 'HomeScreen');
  await act(() => becomeAdministrator(stores));
  await act(async () => navigate('BoxHandler', { screen: 'AccessControl' }));
  await press('button', /^Pause 1/);
  fireEvent(await screen.findByLabelText('Heure de début'), 'onChange', '20');
});

afterEach(() => jest.useRealTimers());

test('a day that somebody else has removed meanwhile doesn’t come back', async () => {
  removeElsewhere('Tuesday');
  await press('button', 'Enregistrer');
  await screen.findByText("Votre pause d'Internet est enregistrée");
  expect(screen.getByText('Lundi, jeudi')).toBeOnTheScreen();
  expect(pauses()).toEqual(['Monday 20-23', 'Thursday 20-23']);
});

test('a pause that somebody else has removed waits for the days that it shall have now', async () => {
  removeElsewhere('Monday', 'Tuesday', 'Thursday');
  await press('button', 'Enregistrer');
  await screen.findByText('Choisissez les jours de la pause');
  expect(pauses()).toEqual([]);
  await press('checkbox', 'mardi');
  await press('button', 'Enregistrer');
  await screen.findByText("Votre pause d'Internet est enregistrée");
  expect(pauses()).toEqual(['Tuesday 20-23']);
});

test('a pause that changes nothing says so, as long as all of them are switched off', async () => {
  homesOf(operator).box.boxPauses.enable = 0;
  await act(async () => navigate('BoxHandler', { screen: 'CreateRuleScreen' }));
  await press('checkbox', 'mardi');
  fireEvent(screen.getByLabelText('Heure de fin'), 'onChange', '08');
  const isOff = /^Les pauses de la Kubo sont désactivées/;
  await screen.findByText(isOff);
  await press('button', 'Créer la pause');
  await screen.findByText("Votre pause d'Internet est enregistrée");
  expect(screen.getAllByText(isOff).length).toBeGreaterThan(1);
});

test('the next try creates again what a half-failed one has removed', async () => {
  const scheduler = homesOf(operator).box.boxPauses;
  let { rules } = scheduler;
  let isLost = false;
  Object.defineProperty(scheduler, 'rules', {
    get: () => rules,
    set(next: Rule[]) {
      rules = next;
      if (rules.length > 0 || isLost) return;
      isLost = true;
      operator.switches.turn({ on: 'POST mabox.kubo.example', do: 'failing' });
    },
  });
  await press('button', 'Enregistrer');
  await screen.findByText(/peut-être enregistrée que pour certains jours/);
  expect(pauses()).toEqual([]);
  operator.switches.reset();
  await press('button', 'Enregistrer');
  await screen.findByText("Votre pause d'Internet est enregistrée");
  expect(pauses()).toEqual(['Monday 20-23', 'Tuesday 20-23', 'Thursday 20-23']);
});
