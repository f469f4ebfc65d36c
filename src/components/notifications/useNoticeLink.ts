import { identifyRoute } from '@/core/deepLinks/identifyRoute';
import type { UrlData } from '@/core/config/urls';
import type { VisibleNotification } from '@/core/types/notification';
import { useRedirectToRoute } from '@/screenHelpers/screen/useRedirectToRoute';

/**
 * Leads to where a notice points, its link filled with the parameters; a link to nowhere changes nothing.
 * `parentScreen` is the screen to come back to.
 */
export function useNoticeLink() {
  const redirect = useRedirectToRoute();

  return (notice: VisibleNotification, parameters: UrlData, parentScreen?: string): void => {
    const route = identifyRoute(parameters, notice.link);
    if (route) void redirect(route, notice.webviewTitle, parentScreen);
  };
}
