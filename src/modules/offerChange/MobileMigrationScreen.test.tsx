/*
 * Opens the plan change screen for several lines of a simulated operator, then checks the route
 * reached, the text shown or the requests in the operator's journal. Each test builds its own
 * Operator, so no journal carries over.
 */
import { screen, waitFor } from '@testing-library/react-native';

import { buildSettings } from '@/core/config/buildSettings';
import { defaultEnvsConfig, setCurrentEnv, stubbedEnvsConfig } from '@/core/config/environments';
import { getRouteName } from '@/navigation/navigate';
import { showLine } from '@/testing/showLine';

import { Operator } from '../../../operator/operator';

/**
 * The line's id goes in twice: to choose the line shown, and as the route parameter that the
 * screen reads.
 */
const open = (operator: Operator, contractId: string) =>
  showLine(operator, contractId, 'MobileMigrationScreen', { contractId });

test.each([
  ['a box', '81001004'],
  ['a line that somebody only consults', '81005001'],
])('the operator says that the plan of %s is not changed here, which leads to its offer', async (_, id) => {
  // The journal is read only after the route has changed, so the eligibility request must have
  // been made by then, and no simulation may have been.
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

test('a build for developers sends its requests to the bench of its environment', async () => {
  jest.replaceProperty(buildSettings, 'DEVELOPER_MODE', 'on');
  const [production] = defaultEnvsConfig.envs;
  stubbedEnvsConfig.value = { ...defaultEnvsConfig, envs: [{ ...production!, name: 'AP2' }] };
  setCurrentEnv('AP2');
  const operator = new Operator();
  await open(operator, '81001001');
  // A function, so that each attempt of waitFor searches the journal again. The expected value is
  // the environment's name followed by 101: AP2 gives AP2101.
  const simulation = () => operator.journal.find(({ operation }) => operation === 'SimulateImpactOffer');
  await waitFor(() => expect(simulation()?.body).toContain('"AP2101"'));
});
