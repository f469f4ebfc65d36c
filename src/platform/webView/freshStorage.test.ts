import { freshStorage } from './freshStorage';

/** A page of a site, with what the phone keeps for it. */
function site({ takesCookies = true } = {}) {
  let cookies = 'language=fr';
  const stored = new Map([['customer', 'Claire']]);
  const databases = ['chat'];
  const page = {
    document: {
      get cookie() {
        return cookies;
      },
      set cookie(text: string) {
        if (takesCookies) cookies += `; ${text.replace(/;.*/, '')}`;
      },
    },
    localStorage: stored,
    indexedDB: {
      databases: async () => databases.map((name) => ({ name })),
      deleteDatabase: (name: string) => void databases.splice(databases.indexOf(name), 1),
    },
  };
  return {
    stored,
    databases,
    clearCookies: () => (cookies = ''),
    load: async () => {
      // eslint-disable-next-line @typescript-eslint/no-implied-eval, @typescript-eslint/no-unsafe-call -- as a page does
      new Function(...Object.keys(page), freshStorage)(...Object.values(page));
      await Promise.resolve();
    },
  };
}

test('what pages stored goes with their cookies, and stays as long as they do', async () => {
  const { clearCookies, databases, load, stored } = site();
  await load();
  expect([stored.size, databases]).toEqual([0, []]);
  stored.set('customer', 'Hugo');
  await load();
  expect(stored.get('customer')).toBe('Hugo');
  clearCookies();
  await load();
  expect(stored.size).toBe(0);
});

test('a page that can keep no cookie loses nothing', async () => {
  const { load, stored } = site({ takesCookies: false });
  await load();
  expect(stored.size).toBe(1);
});
