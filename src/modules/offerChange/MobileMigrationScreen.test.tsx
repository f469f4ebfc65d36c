import { screen, waitFor } from '@testing-library/react-native';

import { getRouteName } from '@/navigation/navigate';
import { showLine } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';

const open = (operator: Operator, contractId: string) =>
  showLine(operator, contractId, 'MobileMigrationScreen', { contractId });

test.each([
  ['a box', '81001004'],
  ['a line that somebody only consults', '81005001'],
])('the operator says that the plan of %s is not changed here, which leads to its offer', async (_, id) => {
  const operator = new Operator();
  await open(operator, id);
  await waitFor(() => expect(getRouteName()).toBe('OfferScreen'));
  const asked = operator.journal.map(({ operation }) => operation);
  expect(asked).toContain('ConsultEligibilityMaintenanceOffers');
  expect(asked).not.toContain('SimulateImpactOffer');
});

test('of a data key, the operator knows no other plan', async () => {
  await open(new Operator(), '81001006');
  await screen.findByText(/déjà le meilleur forfait/);
});
