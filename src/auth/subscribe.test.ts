import type { RootStore } from '@/core/stores';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../operator/operator';
import { customersOf } from '../../operator/people/customers';
import { tokensOf } from '../../operator/signOn/Tokens';
import { Role, subscribe } from './subscribe';

const operator = new Operator();
let rootStore: RootStore;

beforeEach(async () => {
  operator.reset();
  rootStore = await operatorStores(operator);
  const { authStore, distantConfigStore } = rootStore;
  distantConfigStore.setDistantToggles([{ name: 'enable-subscribe-druvian', enabled: true }]);
  authStore.setLogin('claire@mail.example');
  authStore.setIdPersonne('810010');
  authStore.setAuthToken(tokensOf(operator).issue('810010').accessToken);
});

const phones = () => customersOf(operator)[0]!.phones;
const follow = (token: string) => subscribe({ role: Role.SUBSCRIBE, token, rootStore });

test('a new push token takes the place of the one before, and is told once', async () => {
  await expect(follow('first')).resolves.toEqual({ description: 'new subscribe ok', isError: false });
  await follow('second');
  expect(phones()).toEqual(['second']);
  const asked = operator.journal.length;
  await expect(follow('second')).resolves.toMatchObject({ isError: false });
  expect(operator.journal).toHaveLength(asked);
});

test('a sign-out ends the subscription while the operator still knows who asks', async () => {
  await follow('phone');
  await rootStore.resetUserInfo();
  expect(phones()).toEqual([]);
  expect(rootStore.deepLinkStore.oldToken).toBe('');
});

test('a refusal, or a service that is switched off, is tried again at the next start', async () => {
  rootStore.authStore.setAuthToken('unknown');
  await expect(follow('phone')).resolves.toEqual({ description: 'new subscribe ko', isError: true });
  rootStore.distantConfigStore.setDistantToggles([]);
  await expect(follow('phone')).resolves.toEqual({
    description: 'deprecated subscribe method',
    isError: false,
  });
  expect(rootStore.deepLinkStore.oldToken).toBe('');
});
