import type { Answered } from '@/core/types/Answered';
import { Alert, Link, Spacer, SpacerSize, StatusState, Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';

import { unknownReason } from './codes';
import {
  ineligibilityReasonsDescriptionLink,
  ineligibilityReasonsDescriptionStart,
  ineligibilityReasonsTitle,
} from './reasons';
import { t } from './wording.fr';

export type ReasonMessage = Answered<{ code: string }>;

interface IneligibilityNotificationProps {
  contractId: string;
  message: ReasonMessage | null | undefined;
}

/** One reason why a line's plan can't be changed. A change that is under way can be followed. */
export function IneligibilityNotification({ contractId, message }: IneligibilityNotificationProps) {
  const code = message?.code;
  if (!code) return null;
  const linkKey = ineligibilityReasonsDescriptionLink[code];
  const textKey =
    ineligibilityReasonsDescriptionStart[code] ??
    (linkKey ? undefined : ineligibilityReasonsDescriptionStart[unknownReason]);
  const followOrder = () =>
    navigate(RootScreens.MOBILE_MIGRATION_SCREEN, { contractId, route: 'OrderDetailsScreen' });
  return (
    <Alert
      status={StatusState.INFO}
      title={t(ineligibilityReasonsTitle[code] ?? ineligibilityReasonsTitle[unknownReason] ?? '')}
      description={
        <>
          {textKey && <Text>{t(textKey)}</Text>}
          {textKey && linkKey && <Spacer size={SpacerSize.ONE} />}
          {linkKey && <Link onClick={followOrder}>{t(linkKey)}</Link>}
        </>
      }
    />
  );
}
