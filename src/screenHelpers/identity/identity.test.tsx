import { renderHook, waitFor } from '@testing-library/react-native';

import { Unconfirmed } from '@/core/gateway/ask';
import { graphDocument } from '@/core/gateway/graphDocument';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { tokensOf } from '../../../operator/signOn/Tokens';
import { useSubmitIdentity } from './useSubmitIdentity';
import { useUserData } from './useUserData';

const operator = new Operator();
const claire = '810010';
let stores: RootStore;
const wrapper = ({ children }: { children: React.ReactNode }) => (
  <StoresContext value={stores}>{children}</StoresContext>
);

beforeEach(async () => {
  operator.reset();
  stores = await operatorStores(operator);
});

const command = graphDocument('mutation Command { changed }');
const refusal = (error?: string) => ({
  errors: [{ message: 'Refused', extensions: { raw_body: error ? { error } : null } }],
});

test.each([
  ['ANCIEN_MDP_EGAL_NOUVEAU', /différent de l'ancien/],
  ['MDP_EGAL_LOGIN', /différent de votre identifiant/],
  ['AUTRE', /n'a pas abouti/],
  [undefined, /n'a pas abouti/],
])('a command refused with the code %s says why', async (code, message) => {
  const answered = globalThis.fetch;
  globalThis.fetch = async () => Response.json(refusal(code));
  const [onCompleted, onError] = [jest.fn(), jest.fn()];
  const submit = renderHook(useSubmitIdentity, { wrapper }).result.current;
  expect(await submit({ query: command }, { onCompleted, onError })).toBe(false);
  expect(onError.mock.calls).toEqual([[expect.stringMatching(message), code]]);
  expect(onCompleted).not.toHaveBeenCalled();
  globalThis.fetch = answered;
});

test('a command whose response holds errors beside its data may have been carried out', async () => {
  const answered = globalThis.fetch;
  globalThis.fetch = async () => Response.json({ data: { changed: { id: '1' } }, ...refusal() });
  const callbacks = { onCompleted: jest.fn(), onError: jest.fn() };
  const submit = renderHook(useSubmitIdentity, { wrapper }).result.current;
  await expect(submit({ query: command }, callbacks)).rejects.toBeInstanceOf(Unconfirmed);
  expect([callbacks.onCompleted.mock.calls, callbacks.onError.mock.calls]).toEqual([[], []]);
  globalThis.fetch = answered;
});

test('an access token tells whose it is', async () => {
  const { accessToken } = tokensOf(operator).issue(claire);
  const { result, rerender } = renderHook(useUserData, { wrapper, initialProps: '' });
  rerender(accessToken);
  await waitFor(() => expect(result.current).toEqual({ idIdentite: `9${claire}`, idPersonne: claire }));
  expect(JSON.stringify(jest.mocked(stores.kaleon.traceInfo).mock.calls)).not.toContain(claire);

  rerender('unknown');
  await waitFor(() => expect(result.current).toBeUndefined());
  expect(stores.kaleon.traceError).toHaveBeenCalledWith(new Error('Status 401'), 'useUserData');
});
