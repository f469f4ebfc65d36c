import { getConfigParameter } from '@/core/config/appConfig';

const defaultLockTime = 300_000;

/** How long the sign-in stays locked, in milliseconds; 0 once it is open again. */
export function lockTimeLeft(lockDate: number, now = Date.now()): number {
  const lockTime = getConfigParameter('locked_login_timer') || defaultLockTime;
  return Math.max(0, lockDate + lockTime - now);
}
