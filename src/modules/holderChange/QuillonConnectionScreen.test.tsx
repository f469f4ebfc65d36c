import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { getRouteName, navigate } from '@/navigation/navigate';
import { showLine } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';

const holderChange = 'QuillonConnectionScreen';
const retry = async () => userEvent.press(await screen.findByTestId('buttonRetry'));

test.each(['failing', 'refusing', 'partial'] as const)(
  'a %s retry says so and lets nobody in; one that succeeds does',
  async (behaviour) => {
    const operator = new Operator();
    await showLine(operator, '81011001', holderChange);
    operator.switches.turn({ on: 'ConsulterPersonne', do: behaviour });
    await retry();
    await screen.findByText(/n'a pas abouti/, {}, { timeout: 20_000 });
    await act(async () => navigate('OfferScreen'));
    expect(getRouteName()).toBe(holderChange);

    operator.switches.reset();
    await retry();
    await waitFor(() => expect(getRouteName()).toBe('HomeScreen'));
  },
);

test('whoever has no change under way is led home', async () => {
  await showLine(new Operator(), '81002001', holderChange);
  await waitFor(() => expect(getRouteName()).toBe('HomeScreen'));
});
