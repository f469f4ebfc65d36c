import { enableNetworkProviderAsync, getCurrentPositionAsync } from 'expo-location';

import type { Position } from './types';

/** Indoors, a phone may search for ever. In milliseconds. */
const patience = 20_000;

export const position: Position = {
  async current() {
    // Where the location is off, the system asks to switch it on, and the person takes the time that they need.
    await enableNetworkProviderAsync();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const timeout = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error('The phone found no position in time')), patience);
    });
    try {
      const { coords } = await Promise.race([getCurrentPositionAsync(), timeout]);
      return { latitude: coords.latitude, longitude: coords.longitude };
    } finally {
      clearTimeout(timer);
    }
  },
};
