import { useStores } from '@/core/stores';
import type { Contract } from '@/core/types/contract';
import { nationalize } from '@/core/utils/phoneNumbers';

/** How a line is shown: its name above its number or, without a name, its number above its offer. */
export function useLineIdentity(line: Contract) {
  const { lineSelectoreStore } = useStores();
  return {
    icon: lineSelectoreStore.getIconAccordingToTheTypeOfLine(nationalize(line.numeroTel) ?? ''),
    title: lineSelectoreStore.getLineNameOrNumber(line) ?? '',
    subtitle: lineSelectoreStore.getLineNameOrNumber(line, false, line.abonnement?.libelle),
  };
}
