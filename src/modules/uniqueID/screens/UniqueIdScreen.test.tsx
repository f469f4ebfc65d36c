import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { graphClientFor } from '@/core/gateway/useGraphClient';
import { navigate } from '@/navigation/navigate';
import { showApplication } from '@/testing/showApplication';
import { signedInStores } from '@/testing/showLine';

import { Operator } from '../../../../operator/operator';
import { customersOf } from '../../../../operator/people/customers';

const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

test('the address by which the customer is reached is theirs to choose, also when it came late', async () => {
  const idPerson = '810100';
  const operator = new Operator();
  // It is none of those that the operator proposes.
  customersOf(operator).find(({ scope }) => scope === 'thomas')!.person.comptesAcces = [];
  const stores = await signedInStores(operator, idPerson);
  stores.authStore.setIdIdentite(`9${idPerson}`);
  await showApplication(stores, {
    isAuthent: true,
    sendGraphqlData: () =>
      stores.myAccountStore.fetchAccount({ stores, idPerson, client: graphClientFor(stores) }),
  });
  act(() => navigate('UniqueIdScreen'));
  await type('Adresse e-mail', 'thomas@mail.example');
  await type('Nouveau mot de passe', 'Grand-Large7');
  await type('Répétez le mot de passe', 'Grand-Large7');
  await type('Numéro de mobile', '0639981001');

  const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirmer' }));
  confirm();
  await screen.findByText(/n'a pas abouti/);
  await waitFor(() => expect(stores.myAccountStore.contactEmail).toBeDefined());
  confirm();
  expect(await screen.findByText('Votre identifiant unique est prêt')).toBeTruthy();
});
