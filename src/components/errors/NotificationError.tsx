import { useEffect } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { Alert, IconName, Spacer, SpacerSize, StatusState } from '@/design/app';
import { useConnectionErrorMapper } from '@/screenHelpers/connectionErrors/useConnectionErrorMapper';

interface NotificationErrorProps {
  /** A notice of the screen's own, shown while there is none about the last sign-in. */
  customError?: { open: boolean; title: string };
}

/** Says why the last sign-in failed, unless an error screen does. */
export function NotificationError({ customError }: NotificationErrorProps) {
  const { requestInfo } = useAppFlow();
  const describe = useConnectionErrorMapper();
  const { isError, subcode } = requestInfo;
  const { isErrorScreen, title, sendTags } = describe(subcode ?? '');

  useEffect(() => {
    if (isError && !isErrorScreen) sendTags?.();
    // Once for each failure, however often it is described.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isError, isErrorScreen]);

  const notice = isErrorScreen ? !isError && customError?.open && customError.title : title;
  if (!notice) return null;
  return (
    <>
      <Spacer size={SpacerSize.TWO} />
      <Alert status={StatusState.INFO} iconName={IconName.EXCLAMATION_CIRCLE} title={notice} />
      <Spacer size={SpacerSize.FOUR} />
    </>
  );
}
