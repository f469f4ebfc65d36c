import { useEffect } from 'react';

import type { LineKind } from '@/core/enums';
import { TagCoType } from '@/core/tags/enums';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { getTypeLineForTracking } from '@/core/wording/lineTypeWords';
import { useTags } from '@/screenHelpers/tags/useTags';

import { getMyLinesPageParams } from './helpers/tags';

/** The page tag of a line's detail screens: at first and for another kind of line, not when the focus returns. */
export function useMyLinesPageTag(page: string, typeLine: LineKind): void {
  const { sendTags } = useTags();
  const send = useEffectEvent(() => {
    const pageVariante = `[typeLigne=${getTypeLineForTracking(typeLine)}]`;
    void sendTags(TagCoType.PAGE, { ...getMyLinesPageParams(page), pageVariante });
  });
  useEffect(() => send(), [page, typeLine]);
}
