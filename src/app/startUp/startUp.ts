import { preferences, silentClientKey } from '@/core/services/preferences';
import type { RootStore } from '@/core/stores';
import { loadConsentService } from '@/modules/tagCommanderPrivacy';
import { sharedStorage } from '@/platform/sharedStorage';
import { tagManager } from '@/platform/tagManager';

import { followConsents } from './followConsents';
import { followNotices } from './followNotices';
import { readAfterPages } from './readAfterPages';
import { setUpCrashReports } from './setUpCrashReports';

export { setUpByConsent } from './followConsents';

/** Starts what works beside the screens. */
export async function startUp(root: RootStore): Promise<void> {
  setUpCrashReports(root.kaleon);
  void followNotices(root);
  readAfterPages(root);
  const { TagCoPrivacyEmitter, TagCoPrivacyModule } = await loadConsentService();
  followConsents(root, TagCoPrivacyEmitter);
  await sharedStorage.setName(preferences.filename);
  // The chat may have been in front when an earlier run ended.
  await sharedStorage.setString(silentClientKey, '');
  await tagManager.start();
  // The choices that an earlier run stored must not overwrite those that the SDK tells.
  await root.restored;
  await TagCoPrivacyModule.initSDK();
}
