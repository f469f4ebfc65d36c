import { useEffect, useState } from 'react';

import { lockTimeLeft } from '@/auth/lockTimeLeft';
import { useStores } from '@/core/stores';

/** The seconds until the sign-in is open again. For observing screens. */
export function useLockTimer(): number {
  const { lockDate } = useStores().loginStore;
  const [now, setNow] = useState(Date.now);
  const seconds = Math.round(lockTimeLeft(lockDate, now) / 1000);
  const isLocked = seconds > 0;

  useEffect(() => {
    if (!isLocked) return undefined;
    // The time is read anew at each beat, since the phone stops the beat while the application is away.
    const beat = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(beat);
  }, [isLocked]);

  return seconds;
}
