import { device } from '@/platform/device';

/** The package also exists for web pages, and asks where it runs; here it is always on a phone. */
export const isMobile = true;
export const isIOS = device.os() === 'ios';
