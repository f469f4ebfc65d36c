import { TrackerIdHandler } from './trackerId';

async function start() {
  const handler = new TrackerIdHandler();
  const atOnce = handler.getTrackerID();
  await new Promise(process.nextTick);
  return { atOnce, soon: handler.getTrackerID() };
}

test('an installation keeps its identifier from one start to the next', async () => {
  const first = await start();
  expect(first.atOnce).toMatch(/^[\da-f-]{36}$/);
  expect(first.soon).toBe(first.atOnce);
  expect((await start()).soon).toBe(first.atOnce);
});
