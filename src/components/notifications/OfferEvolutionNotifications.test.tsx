import { render, screen } from '@testing-library/react-native';

import { StoresContext } from '@/core/stores';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { OfferEvolutionNotifications } from './OfferEvolutionNotifications';

test('a change of prices that concerns many lines is said once', async () => {
  const stores = await operatorStores(new Operator());
  const notice = (id: string, shortLabel: string) => ({
    id,
    contractId: id,
    shortLabel,
    keyWording: 'alerte_ENRICHISSEMENT_AVANT_MIG_MOBILE',
  });
  const items = [
    notice('1', 'Vos forfaits évoluent.'),
    notice('2', 'Vos forfaits évoluent.'),
    notice('3', 'Autre.'),
  ];
  stores.notificationsStore.personId = '810010';
  stores.notificationsStore.list.set({ items });
  render(
    <StoresContext value={stores}>
      <OfferEvolutionNotifications />
    </StoresContext>,
  );
  expect(screen.getAllByText(/évoluent|Autre/)).toHaveLength(2);
});
