import type { Loader } from '@/core/gateway/Loader';

export const loadNotifications: Loader = async (request) =>
  (await import('./loadNotifications')).loadNotifications(request);

/** Pushes are handled without any screen, so their code loads without the screens'. */
export const loadPushHandlers = () => import('./pushHandlers');
