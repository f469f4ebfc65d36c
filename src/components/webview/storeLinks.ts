import { getConfigParameter } from '@/core/config/appConfig';
import { isIOS } from '@/core/utils/device';

const parameters = isIOS
  ? (['redirectToApps', 'redirectToAItmsppss'] as const)
  : (['redirectToMarket', 'redirectToGooglePlay'] as const);

/** Whether an address leads to the system's store of applications, which has an application of its own. */
export const isStoreLink = (url: string): boolean =>
  parameters.some((name) => {
    const beginning = getConfigParameter(name);
    return !!beginning && url.startsWith(beginning);
  });
