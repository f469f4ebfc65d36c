import { network } from '@/platform/network';
import type { NetworkState } from '@/platform/network/types';

const phone = (globalThis as unknown as { device: { network: (change: object) => void } }).device;

test('a lost network is told, fails requests, and comes back', async () => {
  const told: NetworkState['type'][] = [];
  const end = network.onChange(({ type }) => told.push(type));
  await network.state();
  phone.network({ type: 'none' });
  await expect(network.state()).resolves.toMatchObject({ isConnected: false, isInternetReachable: false });
  await expect(fetch('data:,text')).rejects.toThrow('Failed to fetch');
  phone.network({ type: 'wifi' });
  await expect(fetch('data:,text')).resolves.toBeDefined();
  end();
  phone.network({ type: 'cellular' });
  expect(told).toEqual(['wifi', 'none', 'wifi']);
});
