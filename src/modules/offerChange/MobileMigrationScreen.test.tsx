import { fireEvent, screen } from '@testing-library/react-native';

import { getRouteName } from '@/navigation/navigate';
import { showLine } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';

test.each(['MobileMigrationScreen', 'MobileMigrationLineSelector'])(
  'by a link to %s, whoever only consults a line reads that its holder decides',
  async (route) => {
    const operator = new Operator();
    await showLine(operator, '81005001', route, { contractId: '81005001' });
    await screen.findByText(/demandez à son titulaire/);
    expect(screen.queryByRole('radio')).toBeNull();
    expect(operator.journal.map(({ operation }) => operation)).not.toContain('SimulateImpactOffer');
  },
);

test.each(['81001004', '81001006'])('the box or data key %s is sent on to its offer', async (contractId) => {
  await showLine(new Operator(), contractId, 'MobileMigrationScreen', { contractId });
  fireEvent.press(await screen.findByText('Voir mon offre'));
  expect(getRouteName()).toBe('OfferScreen');
});
