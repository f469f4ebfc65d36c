import { Link, Text } from '@/design/app';
import { device } from '@/platform/device';

import { t } from '../wording.fr';

/** The foot of the signed-out screens. */
export function LegalNoticesInterstitial() {
  return (
    <>
      <Link typo="has-text-centered" testId="legalNotice" onClick={() => {}}>
        {t('modules.connection.legalNotice')}
      </Link>
      <Text level="THREE" typo="has-text-centered" testId="versionSmall">
        {t('common.versionSmall', { appVersion: device.appVersion() })}
      </Text>
    </>
  );
}
