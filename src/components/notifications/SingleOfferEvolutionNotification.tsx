import type { VisibleNotification } from '@/core/types/notification';
import { transformMetaInfos } from '@/core/utils/metaInfos';
import { Alert, IconName, StatusState, Text, TextLevels, TypographyColor } from '@/design/app';

import { useNoticeLink } from './useNoticeLink';
import { t } from './wording.fr';

interface SingleOfferEvolutionNotificationProps {
  notif: VisibleNotification;
  onClick?: ((notif: VisibleNotification) => void) | undefined;
}

/** Says that an offer changes, and leads to how. */
export function SingleOfferEvolutionNotification({ notif, onClick }: SingleOfferEvolutionNotificationProps) {
  const follow = useNoticeLink();
  const { contractId, metaInfos, shortLabel } = notif;

  function press() {
    onClick?.(notif);
    follow(notif, { ...transformMetaInfos(metaInfos), contractId, id: contractId });
  }

  const beginning = [shortLabel, t('modules.notifications.offerEvolution.seeMoreText')]
    .filter(Boolean)
    .join(' ');
  return (
    <Alert
      status={StatusState.INFO}
      iconName={IconName.INFOS_CIRCLE}
      onClick={press}
      description={
        <Text level={TextLevels.TWO}>
          {beginning}{' '}
          <Text level={TextLevels.TWO} typo={TypographyColor.TEXT_INFO}>
            {t('modules.notifications.offerEvolution.seeMoreLink')}
          </Text>
        </Text>
      }
    />
  );
}
