import { keychain } from '@/platform/keychain';
import { journal } from '@/platform/standIn/outsideWorld';

const { biometry } = (globalThis as unknown as { device: { biometry: (change: object) => void } }).device;

const entry = { account: 'login', secret: 's3cret' };
const prompt = { title: 'Déverrouillez', subtitle: 'Posez votre doigt', cancel: 'Annuler' };
const prompts = () => journal().filter(({ call }) => call === 'prompt').length;

test('an unprotected entry opens without a prompt, a protected one asks, and neither secret is noted', async () => {
  await keychain.write('plain', entry, { isProtected: false });
  await keychain.write('guarded', entry, { isProtected: true });
  await expect(keychain.read('plain', prompt)).resolves.toEqual(entry);
  expect(prompts()).toBe(0);
  await expect(keychain.read('guarded', prompt)).resolves.toEqual(entry);
  expect(prompts()).toBe(1);
  expect(JSON.stringify(journal())).not.toContain(entry.secret);
});

test('a cancelled prompt rejects, and the entry stays', async () => {
  await keychain.write('guarded', entry, { isProtected: true });
  biometry({ prompt: 'cancelled' });
  await expect(keychain.read('guarded', prompt)).rejects.toThrow('cancelled');
  biometry({ prompt: 'answered' });
  await expect(keychain.read('guarded', prompt)).resolves.toEqual(entry);
});

test('removing succeeds for an entry that is there and for one that is not', async () => {
  await keychain.write('plain', entry, { isProtected: false });
  await keychain.remove('plain');
  await keychain.remove('plain');
  await expect(keychain.read('plain')).resolves.toBe(false);
});
