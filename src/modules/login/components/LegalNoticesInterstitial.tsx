import type { TagFields } from '@/core/tags/pageVariables';
import { getLegalNoticeUrlKey } from '@/core/utils/survey';
import { Link, Text } from '@/design/app';
import { device } from '@/platform/device';

import { useSitePage } from '../helpers/useSitePage';
import { t } from '../wording.fr';

interface LegalNoticesInterstitialProps {
  /** The page as statistics know it, when it is not the usual one. */
  pageParams?: TagFields;
}

/** The foot of the signed-out screens. */
export function LegalNoticesInterstitial({ pageParams }: LegalNoticesInterstitialProps) {
  const openPage = useSitePage(pageParams);
  const handleLegalNotice = () => openPage({ uriKey: getLegalNoticeUrlKey, title: t('legalNotice') });
  return (
    <>
      <Link typo="has-text-centered" testId="legalNotice" onClick={handleLegalNotice}>
        {t('modules.connection.legalNotice')}
      </Link>
      <Text level="THREE" typo="has-text-centered" testId="versionSmall">
        {t('common.versionSmall', { appVersion: device.appVersion() })}
      </Text>
    </>
  );
}
