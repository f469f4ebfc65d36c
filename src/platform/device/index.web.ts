import { version } from '../../../version.json';
import { kept } from '../standIn/kept';
import { note, offer } from '../standIn/outsideWorld';
import type { Device, OperatingSystem } from './types';

interface Played {
  os: OperatingSystem;
  appVersion: string;
  phoneNumber?: string;
}

const played = kept<Played>('played', { os: 'android', appVersion: version });

export const device: Device = {
  os: () => played.read().os,
  osVersion: () => (played.read().os === 'ios' ? '19.2' : '36'),
  maker: () => (played.read().os === 'ios' ? 'Apple' : 'browser'),
  model: () => (played.read().os === 'ios' ? 'iPhone18,1' : 'browser'),
  appVersion: () => played.read().appVersion,
  phoneNumber: async () => played.read().phoneNumber ?? '',
};

/** Makes the browser another phone, or another version of the application; it stays so after a reload. */
offer('play', (change: Partial<Played>) => {
  note('device', 'play', change);
  played.change(change);
});
