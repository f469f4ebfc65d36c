import { useStores } from '@/core/stores';

import { getBoostUnite } from './boostUnits';

/** For observing components: what the current line's boost brings, "5 Go", and for how long, "1 jour". */
export function useBoostTexts() {
  const { myLinesStore: boost } = useStores();
  return {
    availableBoostData: `${boost.availableBoostVolume} ${getBoostUnite(boost.availableBoostVolumeUnit)}`,
    boostDataDuration: `${boost.availableBoostDuration} ${getBoostUnite(boost.unitDurationValidity)}`,
  };
}
