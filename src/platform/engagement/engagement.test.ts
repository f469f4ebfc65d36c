import { engagement } from '@/platform/engagement';

const phone = (
  globalThis as unknown as { device: Record<'play' | 'showContent', (...args: unknown[]) => void> }
).device;

test('a place has its content, wrapped as each system wraps it', async () => {
  const content = ['Text', {}, 'Été'];
  phone.showContent('/home', content);
  const android = await engagement.send('/home', {});
  expect(JSON.parse(android!.optimizations![0]!.data!)).toEqual(content);
  phone.play({ os: 'ios' });
  const ios = await engagement.send('/home', {});
  const wrapped = JSON.parse(Buffer.from(ios!.optimizations![0]!.data!, 'base64').toString()) as {
    actions: { asset: { content: string } }[];
  };
  expect(JSON.parse(wrapped.actions[0]!.asset.content)).toEqual(content);
  await expect(engagement.send('/elsewhere', {})).resolves.toBeNull();
});
