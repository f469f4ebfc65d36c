import type { SessionHeaders } from './types';

/** A page may neither read nor write the real ones, so the local operator's box knows these beside them. */
export const sessionHeaders: SessionHeaders = { setCookie: 'X-Set-Cookie', cookie: 'X-Cookie' };
