const { inputsOf, storeByInputs } = require('./cacheByInputs');

const key = Buffer.from('key');
const first = { settings: 'off', listings: 'Button' };

function memoryStore() {
  const entries = new Map();
  return {
    get: async (name) => entries.get(name.toString('hex')) ?? null,
    set: async (name, value) => entries.set(name.toString('hex'), value),
  };
}

test.each([
  ['export const one = 1;', { settings: 'on', listings: 'Card' }, true],
  ['process.env.EXPO_PUBLIC_DEVELOPER_MODE', { settings: 'on' }, false],
  ['process.env.EXPO_PUBLIC_DEVELOPER_MODE', { listings: 'Card' }, true],
  ["import { Button } from '@/design/app';", { listings: 'Card' }, false],
  ["import { Button } from '@/design/app';", { settings: 'on' }, true],
])('%s, after a change to %j, is taken from the cache: %s', async (source, change, isReused) => {
  const disk = memoryStore();
  const result = { output: 'compiled', inputs: inputsOf(source) };
  await storeByInputs(disk, first).set(key, result);

  expect(await storeByInputs(disk, { ...first, ...change }).get(key)).toEqual(isReused ? result : null);
  expect(await storeByInputs(disk, first).get(key)).toEqual(result);
});
