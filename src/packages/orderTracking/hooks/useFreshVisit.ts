import { useEffect } from 'react';

import { onRenewal } from '@/core/session/recoveries';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useIsThere, useVisit } from '@/packages/kit';

/** A visit that is made again when the session was renewed, as it is when the application comes back after a while. */
export function useFreshVisit(onVisit: () => unknown, key?: unknown): void {
  useVisit(onVisit, key);
  const isThere = useIsThere();
  const visit = useEffectEvent(onVisit);
  useEffect(() => onRenewal(() => void (isThere() && visit())), [isThere]);
}
