import { useStores } from '@/core/stores';
import type { Contract } from '@/core/types/contract';
import { nationalize } from '@/core/utils/phoneNumbers';
import { iconOf } from '@/screenHelpers/lineSelector/looks';

/** How a line is shown: its name above its number or, without a name, its number above its offer. */
export function useLineIdentity(line: Contract) {
  const { getLineNameOrNumber } = useStores().lineSelectoreStore;
  const offer = line.abonnement?.libelle;
  const title = getLineNameOrNumber(line);
  return {
    icon: iconOf(nationalize(line.numeroTel) ?? '', line),
    title: title ?? offer ?? '',
    // One that has no number yet goes by its offer alone.
    subtitle: title && getLineNameOrNumber(line, false, offer),
  };
}
