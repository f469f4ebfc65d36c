import { offer } from '../standIn/outsideWorld';
import { localKey } from './localKey';
import type { DeviceKey } from './types';

let key = localKey;

export const deviceKey: DeviceKey = { getKey: async () => key };

/** Makes the application one that was built with another key. */
offer('deviceKey', (other: string) => void (key = other));
