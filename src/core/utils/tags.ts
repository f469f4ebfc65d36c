import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';

import { getTypeLine } from './lineTypes';

const words: Record<LineKind, string> = {
  [TypeLine.MOBILE]: 'mobile',
  [TypeLine.FIXE]: 'kubo',
  [TypeLine.MOBILE_DATA_FIXE]: 'box_4G_5G',
  [TypeLine.KUBO4G]: 'box_4G_5G',
  [TypeLine.KUBO5G]: 'box_4G_5G',
  [TypeLine.CLE4G]: 'cle_4G_5G',
  [TypeLine.CLE5G]: 'cle_4G_5G',
  [TypeLine.NONE]: 'mobile',
};

/** A line's kind as click tags name it. */
export const getTypeForTag = (contract: Maybe<Contract>): string => words[getTypeLine(contract)];

/** The variant of a page, which tags carry as one text: "[offre=12][type=box]". */
export const objectToString = (record: Record<string, Maybe<string | number | boolean>>): string =>
  Object.entries(record)
    .map(([name, value]) => `[${name}=${value}]`)
    .join('');
