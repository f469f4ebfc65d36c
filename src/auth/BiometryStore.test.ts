import { BiometryStatePerm, Service, biometryMode } from '@/core/enums';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { keychain } from '@/platform/keychain';
import { journal } from '@/platform/standIn/outsideWorld';
import { phone } from '@/testing/phone';

import { BiometryStore } from './BiometryStore';

const { biometry, play } = phone;

const traceError = jest.fn();
const createStore = () => new BiometryStore({ traceError, traceInfo: jest.fn() } as unknown as KaleonHandler);
const { LOGIN, REFRESH_TOKEN, USERNAME } = Service;

const calls = (name: string) => journal().filter(({ call }) => call === name);
const titles = () => calls('prompt').map(({ details }) => (details[1] as { title: string }).title);

afterEach(() => {
  jest.restoreAllMocks();
  traceError.mockClear();
});

test('an unprotected secret opens without a prompt, and lets its owner in', async () => {
  const store = createStore();
  await store.setValueBiometric(false, 'token', REFRESH_TOKEN);
  await expect(store.getValueFromBiometry(REFRESH_TOKEN)).resolves.toEqual({
    secret: 'token',
    extraData: 'defaultExtraData',
  });
  expect(titles()).toEqual([]);
  expect(store).toMatchObject({ isUserAllowRtkLogin: true, isRtkStrong: false });
});

test('a protected secret is asked for by name, and lets its owner in once it was opened', async () => {
  const store = createStore();
  await store.setValueBiometric(true, 'token', REFRESH_TOKEN);
  await store.setValueBiometric(false, 'Ana', USERNAME);
  store.biometryRequested(REFRESH_TOKEN, false);
  expect(store.isUserAllowRtkLogin).toBe(false);
  await expect(store.getValueFromBiometry(REFRESH_TOKEN)).resolves.toMatchObject({ secret: 'token' });
  expect(titles()).toEqual([expect.stringMatching(/^Ana,\n {10}\S/)]);
  expect(store.isUserAllowRtkLogin).toBe(true);
});

test('reads one after the other, and a bad one holds up none', async () => {
  const store = createStore();
  await store.setValueBiometric(false, 'Ana', USERNAME);
  const log: string[] = [];
  const { read } = keychain;
  jest.spyOn(keychain, 'read').mockImplementation(async (service: string, prompt) => {
    log.push(`${service} begins`);
    await new Promise((resolve) => setTimeout(resolve));
    log.push(`${service} ends`);
    if (service === String(LOGIN)) throw new Error('The keychain is busy');
    return read(service, prompt);
  });
  const answers = [LOGIN, REFRESH_TOKEN, USERNAME].map((service) => store.getValueFromBiometry(service));
  await expect(Promise.all(answers)).resolves.toEqual([
    false,
    false,
    expect.objectContaining({ secret: 'Ana' }),
  ]);
  expect(log).toEqual([LOGIN, REFRESH_TOKEN, USERNAME].flatMap((name) => [`${name} begins`, `${name} ends`]));
});

test('while a secret is renewed, the old one is there', async () => {
  const store = createStore();
  await store.setValueBiometric(true, 'old', REFRESH_TOKEN);
  const { write } = keychain;
  let found: unknown;
  jest.spyOn(keychain, 'write').mockImplementation(async (...entry) => {
    found = await keychain.read(REFRESH_TOKEN);
    await write(...entry);
  });
  await store.updateService(REFRESH_TOKEN, 'new');
  expect(found).toMatchObject({ secret: 'old' });
  await expect(store.getValueFromBiometry(REFRESH_TOKEN)).resolves.toMatchObject({ secret: 'new' });
});

test('a reset empties the keychain, and answers the reads that wait', async () => {
  const store = createStore();
  await store.setValueBiometric(false, 'token', REFRESH_TOKEN);
  const reads = [store.getValueFromBiometry(REFRESH_TOKEN), store.getValueFromBiometry(REFRESH_TOKEN)];
  store.reset();
  const later = store.getValueFromBiometry(LOGIN);
  expect(store.hasDataInKeychain).toBe(false);
  await expect(Promise.all([...reads, later])).resolves.toEqual([
    expect.objectContaining({ secret: 'token' }),
    false,
    false,
  ]);
  await new Promise((resolve) => setTimeout(resolve));
  await expect(keychain.read(REFRESH_TOKEN)).resolves.toBe(false);
});

test('a reset leaves nothing of a secret that is just being written', async () => {
  const store = createStore();
  const { write } = keychain;
  jest.spyOn(keychain, 'write').mockImplementation(async (...entry) => {
    await new Promise((resolve) => setTimeout(resolve));
    await write(...entry);
  });
  const written = store.setValueBiometric(false, 'token', REFRESH_TOKEN);
  store.reset();
  await written;
  await new Promise((resolve) => setTimeout(resolve));
  await expect(keychain.read(REFRESH_TOKEN)).resolves.toBe(false);
  expect(store.hasDataInKeychain).toBe(false);
});

test('switches the protection of a secret that is there', async () => {
  const store = createStore();
  const before = store.biometricValuesInfos[REFRESH_TOKEN];
  await expect(store.switchServiceSafety(REFRESH_TOKEN)).resolves.toBe(false);
  expect(store.biometricValuesInfos[REFRESH_TOKEN]).toEqual(before);

  await store.setValueBiometric(false, 'token', REFRESH_TOKEN);
  await expect(store.switchServiceSafety(REFRESH_TOKEN)).resolves.toBe(true);
  expect(store.isRtkStrong).toBe(true);
  await store.updateService(REFRESH_TOKEN, 'newer');
  expect(store.isRtkStrong).toBe(true);
  await expect(store.getValueFromBiometry(REFRESH_TOKEN)).resolves.toMatchObject({ secret: 'newer' });
});

test('a protected secret is lost with the biometry of the phone, an unprotected one is not', async () => {
  const store = createStore();
  await store.setValueBiometric(true, 'token', REFRESH_TOKEN);
  await store.setValueBiometric(false, 'ana', LOGIN);
  biometry({ isEnrolled: false });
  await expect(store.getValueFromBiometry(REFRESH_TOKEN)).resolves.toBe(false);
  expect(store.biometricValuesInfos[REFRESH_TOKEN]).toEqual({
    needToBeUpdated: true,
    stored: false,
    strong: true,
  });
  jest.spyOn(keychain, 'read').mockRejectedValueOnce(new Error('The keychain is busy'));
  await expect(store.getValueFromBiometry(LOGIN)).resolves.toBe(false);
  expect(store.biometricValuesInfos[LOGIN]).toMatchObject({ stored: true, strong: false });
});

test('a failed write leaves the old secret in place, and tells what failed without the new one', async () => {
  const store = createStore();
  await store.setValueBiometric(false, 's3cret', REFRESH_TOKEN);
  jest.spyOn(keychain, 'write').mockRejectedValue(new Error('The keychain is full'));
  await expect(store.updateService(REFRESH_TOKEN, 's3cret2')).resolves.toBe(false);
  await expect(store.getValueFromBiometry(REFRESH_TOKEN)).resolves.toMatchObject({ secret: 's3cret' });
  expect(store.isUserAllowRtkLogin).toBe(true);
  expect(traceError.mock.calls).toEqual([
    [expect.objectContaining({ name: 'biometry: error settingValue' }), 'BiometryStore'],
  ]);
  const { message } = (traceError.mock.calls as [{ message: string }][])[0]![0];
  expect(message).toContain('The keychain is full');
  expect(message).not.toContain('s3cret');

  // With another protection the old one can't stay.
  await expect(store.setValueBiometric(true, 's3cret2', REFRESH_TOKEN)).resolves.toBe(false);
  expect(store.biometricValuesInfos[REFRESH_TOKEN]).toMatchObject({ stored: false });
  await expect(keychain.read(REFRESH_TOKEN)).resolves.toBe(false);
});

const { ACCEPTED, NOT_REGISTERED, REQUESTABLE, UNAVAILABLE } = BiometryStatePerm;
const { FACEID, TOUCHID } = biometryMode;

test.each([
  ['android', { sensor: null }, false, null, UNAVAILABLE],
  ['android', { sensor: 'face', isEnrolled: true }, true, FACEID, ACCEPTED],
  ['android', { sensor: 'fingerprint', isEnrolled: true }, true, TOUCHID, ACCEPTED],
  ['android', { sensor: 'fingerprint', isEnrolled: false }, true, TOUCHID, NOT_REGISTERED],
  ['ios', { sensor: 'fingerprint', isEnrolled: false }, true, TOUCHID, UNAVAILABLE],
  ['ios', { sensor: 'face', faceIdPermission: 'denied' }, true, FACEID, REQUESTABLE],
])('on %s, %j', async (os, owner, isAvailable, biometryType, biometryStatePerm) => {
  play({ os });
  biometry(owner);
  await expect(createStore().biometryAvailableType()).resolves.toEqual({
    isAvailable,
    biometryType,
    biometryStatePerm,
  });
});
