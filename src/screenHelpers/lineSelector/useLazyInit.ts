import { useLoader } from '@/core/gateway/useLoader';
import type { LoaderOptions } from '@/core/gateway/useLoader';

import { loadLines } from './loadLines';
import type { LinesSettings } from './loadLines';

/** For screens after which the lines are different: gives what loads them again. */
export const useLazyInit = (options: LoaderOptions & LinesSettings) =>
  useLoader((request) => loadLines(request, options), options);
