import { useLoader } from '@/core/gateway/useLoader';
import type { LoaderOptions } from '@/core/gateway/useLoader';

import { loadConsumption } from '../loadConsumption';

/** For screens after which the figures are different: gives what loads them again. */
export const useLazyInit = (options: LoaderOptions) => useLoader(loadConsumption, options);
