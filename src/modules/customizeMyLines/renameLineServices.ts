import type { Contract } from '@/core/types/contract';
import { isBox } from '@/core/utils/lineTypes';

import { t } from './wording.fr';

const texts = 'modules.customizeMyLines';

export const renameLineServices = () => ({
  getContractName: (isSingle: boolean) => ({
    title: t(`${texts}.renameAllLines.${isSingle ? 'titleSingular' : 'titlePlurial'}`),
  }),
  getPlaceholder: (line: Contract) =>
    t(`${texts}.renameMyLine.input.${isBox(line) ? 'placeholderBox' : 'placeHolderOthers'}`),
});
