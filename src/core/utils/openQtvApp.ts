import { getConfigParameter } from '@/core/config/appConfig';
import { applications } from '@/platform/applications';

import { isIOS } from './device';

/** The address of the operator's TV application, and whether the phone has it. */
export async function openQtvApp(): Promise<{ canOpen: boolean; uri: string }> {
  const uri = getConfigParameter(isIOS ? 'qtvAppIosSchemeURL' : 'qtvAppAndroidSchemeURL') ?? '';
  return { canOpen: await applications.canOpenApp(uri), uri };
}
