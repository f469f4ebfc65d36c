import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import type { Maybe } from '@/core/types/Answered';
import type { PageParams } from '@/screenHelpers/webPages/PageRequest';

/** The page with every option that a line can have. */
export const allOptionsPage = (typeLine: LineKind, contractId: Maybe<string>, title: string): PageParams => ({
  title,
  uriKey: typeLine === TypeLine.FIXE ? 'faiOptions' : 'mobileOptions',
  uriParams: { id: contractId ?? '' },
});
