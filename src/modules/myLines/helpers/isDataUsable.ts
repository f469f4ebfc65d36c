import type { Maybe } from '@/core/types/Answered';

import type { MyLinesAnswer } from '../documents/lines';

/** Whether there is any line to show: one that the person uses or, where these weren't asked for, one of their own. */
export function isDataUsable(answer: Maybe<MyLinesAnswer>): answer is MyLinesAnswer {
  const { contratsSignes, contratsUtilises } = answer?.consulterPersonne ?? {};
  return !!(contratsUtilises?.items ?? contratsSignes?.items)?.length;
}
