/*
 * Compares the client category of the offer store with three rights, so that a screen can ask for
 * a flag.
 */
import { UserRight } from '@/packages/shared-helpers';

import { useStore } from '../stores';

export function useProfilRight() {
  const { clientCategory } = useStore('offerStore');
  return {
    clientCategory,
    isHolder: clientCategory === UserRight.HOLDER,
    isDelegated: clientCategory === UserRight.DELEGATED,
    isRestricted: clientCategory === UserRight.RESTRICTED,
  };
}
