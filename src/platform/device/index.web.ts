import { version } from '../../../package.json';
import { note, offer } from '../standIn/outsideWorld';
import type { Device, OperatingSystem } from './types';

interface Played {
  os: OperatingSystem;
  appVersion: string;
}

const key = 'device.played';
const asSold: Played = { os: 'android', appVersion: version };

const played = (): Played => ({
  ...asSold,
  ...(JSON.parse(localStorage.getItem(key) ?? '{}') as Partial<Played>),
});

export const device: Device = {
  os: () => played().os,
  osVersion: () => (played().os === 'ios' ? '19.2' : '36'),
  model: () => (played().os === 'ios' ? 'iPhone18,1' : 'browser'),
  appVersion: () => played().appVersion,
};

/** Makes the browser another phone, or another version of the application; it stays so after a reload. */
offer('play', (change: Partial<Played>) => {
  note('device', 'play', change);
  localStorage.setItem(key, JSON.stringify({ ...played(), ...change }));
});
