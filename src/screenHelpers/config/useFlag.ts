import type { FlagName } from '@/core/flags/flagKeyNames';
import { readFlags } from '@/core/flags/flags';
import type { Flags } from '@/core/flags/flags';
import { useStores } from '@/core/stores';

/**
 * Which features are on: `const { isEsimV2Enabled } = useFlag('ENABLE_ESIM_V2')`. An observing screen draws
 * again when they change.
 */
export const useFlag = <Name extends FlagName>(...names: Name[]): Flags<Name> =>
  readFlags(useStores().distantConfigStore, names);
