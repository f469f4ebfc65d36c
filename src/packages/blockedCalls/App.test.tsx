import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { View } from 'react-native';

import { hostPage } from '@/platform/hostPage';
import { pageHistory } from '@/platform/pageHistory';
import { packageProps } from '@/testing/packageProps';

import { Operator } from '../../../operator/operator';
import { App } from '.';

const [claire, somebodyElse] = ['810010', '810020'];
const failure = "Oups... Ce n'est pas vous, c'est nous";
const goToLine = (contractId: string, number: string) =>
  act(() => pageHistory.push(`/mes-appels-bloques/${contractId}/${number}`));

let operator: Operator;
const propsOf = (personId: string, userType?: string) => ({
  ...packageProps(operator, personId, userType),
  number: '',
  contractId: '',
  onComplete: jest.fn(),
});
const requests = () => operator.asked('GetBlockedCalls');

beforeEach(() => {
  operator = new Operator();
  goToLine('81001001', '0639980101');
});

test.each([
  ['CLIENT', ['08 99 00 XX XX', '08 92 70 XX XX', '08 97 65 XX XX']],
  ['CDC', ['08 99 00 12 34', '08 92 70 45 18', '08 97 65 03 21']],
])('a user of type %s reads %j', async (userType, numbers) => {
  render(<App {...propsOf(claire, userType)} />);
  await screen.findByText(/^\d\d\/\d\d\/\d{4} à 20:07$/);
  const rows = screen.getAllByText(/^08 /);
  expect(rows).toHaveLength(numbers.length);
  numbers.forEach((number, index) => expect(rows[index]).toHaveTextContent(number));
});

test('the path chooses the line, the page is tagged once, and the return leads to the offer', async () => {
  const goTo = jest.spyOn(hostPage, 'goTo').mockResolvedValue();
  const props = propsOf(claire);
  render(<App {...props} />);
  await screen.findByText('08 99 00 XX XX');

  goToLine('81001002', '0639980102');
  expect(screen.queryByText('08 99 00 XX XX')).toBeNull();
  fireEvent.press(await screen.findByRole('button', { name: 'Retour' }));
  expect(goTo).toHaveBeenCalledWith('/offre/81001002');
  expect(props.onComplete).not.toHaveBeenCalled();
  expect(props.sendTags.mock.calls).toMatchObject([
    [
      {
        parcours: 'Numeros_bloques_mobile',
        client_id_contrat: '81001001',
        pageVariante: { aucunAppel: 'true' },
      },
    ],
  ]);
});

test.each([
  ['failing', false],
  ['refusing', false],
  ['partial', true],
] as const)('a %s gateway shows the notice, with rows: %s, and a retry heals', async (behaviour, hasRows) => {
  operator.switches.turn({ on: 'GetBlockedCalls', do: behaviour });
  render(<App {...propsOf(claire)} />);
  await screen.findByText(failure);
  expect(!!screen.queryByText('08 99 00 XX XX')).toBe(hasRows);

  operator.switches.reset();
  fireEvent.press(screen.getByRole('link', { name: 'Réessayer' }));
  await screen.findByText('08 99 00 XX XX');
  expect(screen.queryByText(failure)).toBeNull();
});

test('without a number nothing is sent, and the skeleton gives way to the notice', async () => {
  pageHistory.push('/mes-appels-bloques');
  render(<App {...propsOf(claire)} />);
  await screen.findByText(failure);
  expect(requests()).toEqual([]);
});

test('a second mounting, with another token, leaves the client and the headers of the first alone', async () => {
  const [first, second] = [propsOf(claire), propsOf(somebodyElse)];
  const page = (hasSecond: boolean) => (
    <View>
      <View testID="first">
        <App {...first} />
      </View>
      {hasSecond && <App {...second} />}
    </View>
  );
  render(page(false));
  await screen.findByText('08 99 00 XX XX');
  screen.rerender(page(true));
  // The line is not the second person's.
  await screen.findByText(failure);

  goToLine('81001002', '0639980102');
  await within(screen.getByTestId('first')).findByText(/^Aucun appel bloqué/);
  const bearer = `Bearer ${first.dataConfig.config.accessToken}`;
  const own = requests().filter(({ headers }) => headers.authorization === bearer);
  expect(own).toHaveLength(2);
  expect(own[1]?.headers).toEqual(own[0]?.headers);
});
