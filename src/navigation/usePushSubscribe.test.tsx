import { renderHook } from '@testing-library/react-native';

import { StoresContext } from '@/core/stores';
import { push } from '@/platform/push';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../operator/operator';
import { usePushSubscribe } from './usePushSubscribe';

async function setUp(idPerson: string) {
  const operator = new Operator();
  const stores = await operatorStores(operator);
  stores.authStore.setIdPersonne(idPerson);
  stores.authStore.setLogin('claire@mail.example');
  stores.distantConfigStore.setDistantToggles([{ name: 'enable-subscribe-druvian', enabled: true }]);
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <StoresContext value={stores}>{children}</StoresContext>
  );
  const subscribe = renderHook(usePushSubscribe, { wrapper }).result.current;
  return {
    stores,
    async requests() {
      await subscribe();
      await new Promise((resolve) => setTimeout(resolve, 5));
      return operator.journal.filter(({ path }) => path.endsWith('/abonnement-push')).length;
    },
  };
}

test('the operator hears of a token once, and only for somebody who is signed in', async () => {
  expect(await (await setUp('')).requests()).toBe(0);
  const { stores, requests } = await setUp('810010');
  expect(await requests()).toBe(1);
  stores.deepLinkStore.setOldToken(await push.token());
  expect(await requests()).toBe(1);
});

test('a phone that can receive nothing asks for nothing', async () => {
  const { requests } = await setUp('810010');
  jest.spyOn(push, 'token').mockRejectedValueOnce(new Error('No service'));
  expect(await requests()).toBe(0);
});
