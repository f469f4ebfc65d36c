import { Refusal } from '@/core/gateway/ask';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../../operator/operator';
import { requestForm } from './requestForm';

const order = { _actions: { payerCommande: { action: '/payer', input: { idCommande: '1' } } } };

test.each([
  ['no response', [null]],
  ['no order', [{ _actions: null }]],
  ['no form', [order, null]],
  ['a form that is no web page', [order, { form_url: 'javascript:alert(1)' }]],
])('with %s nobody can have paid', async (_, responses) => {
  const root = await operatorStores(new Operator());
  root.authStore.setAuthToken('token');
  const post = jest.spyOn(root.httpClient, 'post');
  for (const data of responses) post.mockResolvedValueOnce({ data, status: 200 } as never);
  const payment = { paymentAction: { action: '/demandes-paiement' }, paymentElements: [{ id: 'F1' }] };
  await expect(requestForm(root, payment)).rejects.toThrow(Refusal);
  expect(post).toHaveBeenCalledTimes(responses.length);
});
