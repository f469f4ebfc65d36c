import type { Maybe } from '@/core/types/Answered';

import { contractList } from '../contractList';
import type { MyLinesAnswer } from '../documents/lines';

/** Whether there is any line to show. */
export const isDataUsable = (answer: Maybe<MyLinesAnswer>): answer is MyLinesAnswer =>
  (contractList(answer?.consulterPersonne)?.items?.length ?? 0) > 0;
