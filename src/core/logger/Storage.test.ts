/*
 * Checks the storage's synchronous view against localStorage, where texts are placed beforehand as
 * an earlier run would leave them. Reads are exact only once loading has settled, so the tests
 * wait for the ready callback or for the loaded promise.
 */
import { Storage } from './Storage';

const ready = (prefix: string) =>
  new Promise<Storage>((resolve) => {
    // The callback runs after the constructor has returned, so the constant is already set when it
    // is read.
    const storage: Storage = new Storage(prefix, () => resolve(storage));
  });

test('reads what an earlier run stored under its prefix, and nothing else', async () => {
  new Storage('chat').setItem('.name', 'Ana');
  localStorage.setItem('other', 'x');

  const storage = await ready('chat');
  expect(storage.length).toBe(1);
  expect(storage.getItem(storage.key(0)!)).toBe('Ana');
  expect(storage.key(1)).toBeNull();
});

// Both calls run before loading gets past its first wait. Loading then skips a name that the
// mirror already holds.
test('what is written or removed while it loads holds', async () => {
  localStorage.setItem('chat.name', 'Ana');
  localStorage.setItem('chat.draft', 'Bonjour');
  const storage = new Storage('chat');
  storage.setItem('.name', 'Zoé');
  storage.removeItem('.draft');

  await storage.loaded;
  expect(storage.getItem('.name')).toBe('Zoé');
  expect(storage.getItem('.draft')).toBeUndefined();
});

test('clear removes everything known, also after the removal of an unknown key', async () => {
  localStorage.setItem('chat.name', 'Ana');
  localStorage.setItem('other', 'x');
  const storage = await ready('chat');
  storage.removeItem('.unknown');
  storage.clear();
  expect(Object.keys(localStorage)).toEqual(['other']);
  expect(storage.length).toBe(0);
});

test('a storage that cannot be read is ready all the same', async () => {
  const keys = jest.spyOn(Object, 'keys').mockImplementationOnce(() => {
    throw new Error('unreadable');
  });
  expect((await ready('chat')).length).toBe(0);
  keys.mockRestore();
});
