import { getConfigFlagKey } from '@/core/config/appConfig';
import { flag } from '@/core/config/tables/flag';
import type { DistantConfigStore } from '@/core/config/remote/DistantConfigStore';

import { flagKeyNames } from './flagKeyNames';
import type { FlagName } from './flagKeyNames';

/** The toggle service's name for each flag. A remote configuration doesn't change it. */
export { flag };

/** The same names as a remote configuration may have changed them, for the developer tools to compare. */
export const key = getConfigFlagKey();

/** Whether flags are on, each under the name by which screens read it. */
export type Flags<Name extends FlagName> = { [Key in Name as (typeof flagKeyNames)[Key]]: boolean };

export const readFlags = <Name extends FlagName>(
  { isToggleActive }: Pick<DistantConfigStore, 'isToggleActive'>,
  names: readonly Name[],
): Flags<Name> =>
  Object.fromEntries(
    names
      .filter((name) => Object.hasOwn(flagKeyNames, name))
      .map((name) => [flagKeyNames[name], isToggleActive(flag[name])]),
  ) as Flags<Name>;
