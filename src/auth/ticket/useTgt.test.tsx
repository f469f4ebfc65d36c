import { renderHook } from '@testing-library/react-native';

import { StoresContext } from '@/core/stores';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../operator/operator';
import { useTgt } from './useTgt';

const operator = new Operator();

async function setUp(rme: string) {
  operator.reset();
  const stores = await operatorStores(operator);
  stores.authStore.setRme(rme);
  stores.authStore.setTgtId('TGT-old');
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <StoresContext value={stores}>{children}</StoresContext>
  );
  return { stores, renew: renderHook(useTgt, { wrapper }).result.current };
}

test('a ticket is asked for with a signed form, once at a time', async () => {
  const { stores, renew } = await setUp('rme+1/é');
  const [ticket, second] = await Promise.all([renew(), renew()]);
  expect(ticket).toMatch(/^TGT-(?!old)/);
  expect(second).toBeNull();
  expect(stores.authStore.tgtId).toBe(ticket);

  const asked = operator.journal.filter(({ path }) => path === '/cas/tickets');
  expect(asked).toHaveLength(1);
  expect([...new URLSearchParams(asked[0]?.body).keys()]).toEqual([
    'ssoId',
    'accessKeyId',
    'signatureVersion',
    'date',
    'signature',
  ]);
  expect(asked[0]?.body).toMatch(/^ssoId=rme%2B1%2F%C3%A9&accessKeyId=\w+.*&date=[\dT-]+%3A\d\d%3A\d\dZ&/);
});

test('the old one holds when there is no new one, and the next call asks again', async () => {
  const { stores, renew } = await setUp('');
  expect(await renew()).toBe('TGT-old');
  expect(stores.kaleon.traceError).toHaveBeenCalledWith(expect.any(Error), 'newTgtId');
  stores.authStore.setRme('rme');
  expect(await renew()).toMatch(/^TGT-(?!old)/);
});
