/*
 * Sorts the items of a line into bonuses and options, and opens the web page of either. The same
 * test, `isBonus`, decides the list an item goes to and the title of its page, so the two agree.
 */
import { useStores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { isMobile } from '@/core/utils/lineTypes';
import { TypeOffre } from '@/modules/myLines';
import type { OptionItem } from '@/modules/myLines';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../cockpit/wording.fr';

const bonuses: string[] = [TypeOffre.BONUS, TypeOffre.SERVICE_OFFERT];

const isBonus = ({ typeOffre }: OptionItem): boolean => bonuses.includes(typeOffre ?? '');

/** A box counts all that it has as options. */
export const getBonusOffersData = (contract: Maybe<Contract>, items: OptionItem[]): OptionItem[] =>
  isMobile(contract) ? items.filter(isBonus) : [];

/**
 * Complements `getBonusOffersData`, so no item is lost or shown twice. Five items with two bonuses
 * give 2 and 3 on a mobile line; on a box they give 0 and 5.
 */
export const getRecommendedOptionsData = (contract: Maybe<Contract>, items: OptionItem[]): OptionItem[] =>
  isMobile(contract) ? items.filter((item) => !isBonus(item)) : items;

/** Opens the page of an option or a bonus that the current line has. */
export function useOpenOption() {
  const { myLinesStore } = useStores();
  const openPage = useWebView();
  return function openOptionsWebview(option: OptionItem): void {
    const { idOffre } = option;
    const { id, isKubo } = myLinesStore.currentContract;
    // Both pages need the contract's id, so without one a press does nothing.
    if (!id) return;
    const title = t(`modules.myLines.options.${isBonus(option) ? 'bonus' : 'options'}WebviewTitle`);
    void openPage({
      params: isKubo
        ? { title, uriKey: 'faiOption', uriParams: { id, idOffre } }
        : { title, uriKey: 'go2option', uriParams: { contractId: id, n_offre: idOffre } },
    });
  };
}
