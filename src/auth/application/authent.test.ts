import { serverless } from '@/platform/serverless';

import { authent } from './authent';

const environment = { appli_env: 'PROD', cognito_env: 'PROD' };
const password = { ...environment, userId: 'claire', pwd: 'secret' };
const kaleon = { trace: jest.fn(), traceError: jest.fn() };
const httpClient = { post: jest.fn() };

const ask = (params: object, isHttp = false) => {
  const distantConfigStore = { uniqueId: 'phone', isToggleActive: () => isHttp };
  return authent(params, { distantConfigStore, httpClient, kaleon } as unknown as Parameters<
    typeof authent
  >[1]);
};

afterEach(() => jest.restoreAllMocks());

test.each([
  { ...environment, userId: 'claire' },
  { ...password, cognito_env: '' },
])('asks nobody with %j', async (params) => {
  await expect(ask(params, true)).resolves.toMatchObject({ isError: true });
  expect(httpClient.post).not.toHaveBeenCalled();
});

test('asks the back end, or a function in the cloud', async () => {
  httpClient.post.mockResolvedValue({ data: { payload: 'http' } });
  await expect(ask(password, true)).resolves.toEqual({ payload: 'http' });
  expect(httpClient.post).toHaveBeenCalledWith('https://api.valmorin.example/authentification', {
    context: expect.objectContaining({ client: expect.objectContaining({ installation_id: 'phone' }) }),
    event: expect.objectContaining(password),
  });

  jest.spyOn(serverless, 'signIn').mockResolvedValue();
  const invoke = jest.spyOn(serverless, 'invoke').mockResolvedValue({ Payload: '{"payload":"cloud"}' });
  await expect(ask({ ...environment, rmeId: 'kept' }, true)).resolves.toEqual({ payload: 'cloud' });
  const call = invoke.mock.calls[0]![1];
  expect(call.FunctionName).toMatch(/backendqrv-authentification$/);
  expect(JSON.parse(atob(call.ClientContext))).toMatchObject({ client: { installation_id: 'phone' } });
});

test('a failure is traced and answers nothing', async () => {
  await expect(ask(password)).resolves.toBeNull();
  expect(kaleon.traceError).toHaveBeenCalledWith(expect.any(Error), 'authentication');
});
