import { getConfigParameter } from '@/core/config/appConfig';
import type { Answered } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { findIndexBox } from '@/core/utils/boxes';

/** The bar code of a contract's box. */
export function boxCodeOf({ equipementsFixes }: Contract): string | undefined {
  const equipment = equipementsFixes?.items ?? [];
  return equipment[findIndexBox(equipment)]?.gencod ?? undefined;
}

/** The options that the configuration recommends and that can be added to a line. */
export function suggestedOptionsOf({ offresAdditionnellesSouscriptibles: offers }: Contract): string[] {
  const recommended = getConfigParameter('recommanded_options_mobile') ?? [];
  return (offers?.offresAdditionnelles ?? []).flatMap(({ idOffre }) =>
    idOffre && recommended.includes(idOffre) ? idOffre : [],
  );
}

/** Phones in the order in which they are recommended; those without a place come first. */
export const byRecommendation = <Phone extends Answered<{ gencode: string }>>(
  phones: Phone[],
  gencodes: string[],
): Phone[] => {
  const placeOf = ({ gencode }: Phone) => gencodes.indexOf(gencode ?? '');
  return [...phones].sort((a, b) => placeOf(a) - placeOf(b));
};
