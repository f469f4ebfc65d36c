import { useState } from 'react';

import { getConfigFlagKey } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { alphabeticOrder } from '@/core/utils/texts';

import { holds } from '../texts';

export interface ComparedFlag {
  flag: string;
  /** The operator sent the toggle that carries the flag, on or off. */
  existsInDistant: boolean;
}

const missingFirst = (a: ComparedFlag, b: ComparedFlag) =>
  Number(a.existsInDistant) - Number(b.existsInDistant) || alphabeticOrder(a.flag, b.flag);

/** The application's flags that hold the search term, each with whether the operator knows of it. */
export function useCompareFlag() {
  const { distantToggles } = useStores().distantConfigStore;
  const [searchTerm, setSearchTerm] = useState('');
  const filteredToggles = Object.entries<string>(getConfigFlagKey() ?? {})
    .filter(([flag]) => holds(flag, searchTerm))
    .map(([flag, toggle]) => ({ flag, existsInDistant: Object.hasOwn(distantToggles, toggle) }))
    .sort(missingFirst);
  return { filteredToggles, searchTerm, setSearchTerm };
}
