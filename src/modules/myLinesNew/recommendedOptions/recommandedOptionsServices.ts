import type { Stores } from '@/core/stores';
import type { Answered, Maybe } from '@/core/types/Answered';
import { returnNotNullNorUndefinedArray } from '@/core/utils/values';
import { IconName } from '@/design/icons/iconNames';
import type { OptionItem } from '@/modules/myLines';

import { t } from '../cockpit/wording.fr';

/** An option or a bonus as the gateway's different answers name it. */
type RawOffer = Answered<
  Record<'idOffre' | 'idProduit' | 'libelleCommercial' | 'libelle' | 'typeOffre', string>
>;

/** What decides which options a line can have. */
export interface LineKind {
  isBox: boolean;
  isMobile: boolean;
  /** A box on the mobile network. */
  isXGBox: boolean;
}

type OptionsStore = Stores['recommandedOptionsStore'];

/** What the cockpit shows of offers. One that says nothing of itself is left out. */
export const formattedData = (offers: Maybe<RawOffer[]>): OptionItem[] =>
  returnNotNullNorUndefinedArray(offers).flatMap((offer) => {
    const idOffre = offer.idOffre || offer.idProduit;
    const libelleCommercial = offer.libelleCommercial || offer.libelle;
    const { typeOffre } = offer;
    const item = {
      ...(idOffre && { idOffre }),
      ...(libelleCommercial && { libelleCommercial }),
      ...(typeOffre && { typeOffre }),
    };
    return Object.keys(item).length > 0 ? [item] : [];
  });

export function getRecommendedOptionsData(kind: LineKind, store: OptionsStore): Maybe<RawOffer[]> {
  if (kind.isBox) return store.allFixOptions;
  return kind.isMobile || kind.isXGBox ? store.allMobileOptions : [];
}

export const getBonusOffersData = ({ isMobile }: LineKind, store: OptionsStore): RawOffer[] =>
  isMobile ? store.allMobileAdvantages : [];

/** Puts the way to more options first. It is the only one with an icon of its own. */
export const recommandedOptionsWithAddOptions = (options: OptionItem[] = []): OptionItem[] => [
  {
    iconName: IconName.PLUS,
    libelleCommercial: t('modules.myLinesNew.solvantaCockpit.advantages.options.addOption'),
  },
  ...options,
];

export const slicedArray = <Item>(items: Item[], size: number): Item[][] =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, row) =>
    items.slice(row * size, (row + 1) * size),
  );
