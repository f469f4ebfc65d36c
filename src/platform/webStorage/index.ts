import { requireNativeModule } from 'expo';

import type { WebStorage } from './types';

/** Our own module: see native/web-storage. */
export const webStorage: WebStorage = requireNativeModule<WebStorage>('WebStorage');
