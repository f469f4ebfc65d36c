import { sharedStorage } from '@/platform/sharedStorage';

test('a text belongs to the chosen file, can be emptied, and is empty when nobody wrote it', async () => {
  await sharedStorage.setName('preferences');
  await sharedStorage.setString('client', 'SFDC');
  await sharedStorage.setName('others');
  await expect(sharedStorage.getString('client')).resolves.toBe('');
  await sharedStorage.setName('preferences');
  await expect(sharedStorage.getString('client')).resolves.toBe('SFDC');
  await sharedStorage.setString('client', '');
  await expect(sharedStorage.getString('client')).resolves.toBe('');
});
