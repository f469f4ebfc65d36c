import type { Host, Numeric } from './types';

export const toInteger = (value: Numeric | undefined): number => Number.parseInt(String(value), 10);

export const isTvBox = ({ devicetype, detected_devicetype }: Host): boolean =>
  devicetype === 'STB' || (devicetype === 'MISCELLANEOUS' && detected_devicetype === 'STB');

export const isActive = (host: Host): boolean => host.active === 1;

export const hasAddress = ({ ipaddress }: Host): boolean => !!ipaddress?.trim();

export function byPort({ ethernet: one }: Host, { ethernet: other }: Host): number {
  const difference = (first?: number, second?: number) =>
    first === undefined || second === undefined ? 0 : first - second;
  return difference(one?.port, other?.port) || difference(one?.physicalport, other?.physicalport);
}
