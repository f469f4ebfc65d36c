/*
 * Plays the phone's other applications: a kept list of schemes decides what can be opened, and
 * opening one is only noted.
 */
import { kept } from '../standIn/kept';
import { note, offer } from '../standIn/outsideWorld';
import type { Applications } from './types';

const phone = kept('applications', { installed: [] as string[] });

export const applications: Applications = {
  canOpenApp: async (address) => phone.read().installed.some((scheme) => address.startsWith(scheme)),
  openApp: async (address) => note('applications', 'openApp', address),
};

/** Leaves these applications, and no others, on the phone: `window.device.install('qtv://')`. */
offer('install', (...schemes: string[]) => phone.change({ installed: schemes }));
