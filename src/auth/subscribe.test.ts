import { waitFor } from '@testing-library/react-native';

import { setupAirship } from '@/core/services/sdk/setupAirship';
import type { RootStore } from '@/core/stores';
import { push } from '@/platform/push';
import { operatorStores } from '@/testing/operatorStores';
import { phone } from '@/testing/phone';

import { Operator } from '../../operator/operator';
import { customerNamed } from '../../operator/people/customers';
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

const phones = () => customerNamed(operator, 'claire').phones;
const follow = (token: string) => subscribe({ role: Role.SUBSCRIBE, token, rootStore });

test('a new push token takes the place of the one before, and is told once', async () => {
  await expect(follow('first')).resolves.toEqual({ description: 'new subscribe ok', isError: false });
  await follow('second');
  expect(phones()).toEqual(['second']);
  const asked = operator.journal.length;
  await expect(follow('second')).resolves.toMatchObject({ isError: false });
  expect(operator.journal).toHaveLength(asked);
});

describe('after a sign-out', () => {
  const tokenOfPhone = () => setupAirship(rootStore.deepLinkStore, rootStore.kaleon);

  test('the operator no longer pushes to the phone, also if it hears of it only later', async () => {
    await follow('phone');
    operator.switches.turn({ on: 'api.valmorin.example', do: 'failing' });
    await rootStore.resetUserInfo();
    await waitFor(() => expect(operator.journal.at(-1)).toMatchObject({ status: 500 }));
    operator.switches.reset();
    await waitFor(() => {
      phone.toBackground();
      phone.toForeground();
      expect(phones()).toEqual([]);
    });
  });

  test('the phone has another token, and none until the last customer’s is given up', async () => {
    const first = await tokenOfPhone();
    const forgetToken = jest.spyOn(push, 'forgetToken').mockRejectedValue(new Error('No network'));
    await rootStore.resetUserInfo();
    await expect(tokenOfPhone()).resolves.toBe('');
    expect(rootStore.deepLinkStore.formerToken).toBe(first);

    forgetToken.mockRestore();
    await expect(tokenOfPhone()).resolves.toMatch(/./);
    expect(rootStore.deepLinkStore).toMatchObject({
      formerToken: '',
      token: expect.not.stringMatching(first),
    });
  });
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
