import type { SessionHeaders } from './types';

export const sessionHeaders: SessionHeaders = { setCookie: 'Set-Cookie', cookie: 'Cookie' };
