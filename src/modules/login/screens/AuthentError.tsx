import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { MessageLayout } from '@/components/layout/MessageLayout';
import { stateRequest, useAppFlow } from '@/core/appFlow/useAppFlow';
import { onRecovery } from '@/core/session/recoveries';
import { secondsToTimer } from '@/core/utils/durations';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Button, Spacer, SpacerSize, Text } from '@/design/app';
import { goBack } from '@/navigation/navigate';
import { network } from '@/platform/network';

import { useErrorAndTimerHandling } from '../helpers/useErrorAndTimerHandling';
import { t } from '../wording.fr';

/**
 * Signs in by itself once the network is back or, where something else may have passed, the customer. Whoever leaves
 * comes back too, from the logout page, and isn't signed in again.
 */
function useReturn(mayPass: boolean, isLeaving: boolean): void {
  const { requestInfo, retryConnection } = useAppFlow();
  const isOffline = requestInfo.subcode === 'MOBILE_ERROR_NETWORK_OFF';
  const retry = useEffectEvent(retryConnection);
  useEffect(() => {
    if (isLeaving) return undefined;
    if (isOffline) void network.state().then(({ isInternetReachable }) => isInternetReachable && retry());
    return isOffline || mayPass ? onRecovery(() => void retry()) : undefined;
  }, [isLeaving, isOffline, mayPass]);
}

/** Says why a sign-in failed, and leads on. A locked sign-in waits here until it is open again. */
export const AuthentError = observer(function AuthentError() {
  const { requestInfo, retryConnection } = useAppFlow();
  const { screenInfo, timer } = useErrorAndTimerHandling();
  const [isLeaving, setLeaving] = useState(false);
  useReturn(!!screenInfo.mayPass, isLeaving);
  const { title, subtitle, linkContent, ctaContent, ctaFunction, lockDate, ...rest } = screenInfo;
  const { secondCtaContent, secondCtaFunction = goBack, sendTags } = rest;

  const tellPage = useEffectEvent(() => sendTags?.());
  useEffect(() => tellPage(), []);

  const isLocked = !!lockDate && timer > 0;
  const waiting = isLocked && t('modules.connection.newTryIn', { timer: secondsToTimer(timer) ?? '' });

  function press() {
    if (ctaFunction) ctaFunction();
    else if (!retryConnection()) goBack();
  }

  function leave() {
    setLeaving(true);
    secondCtaFunction();
  }

  return (
    <MessageLayout
      title={title}
      buttons={
        <>
          {(ctaContent || lockDate) && (
            <Button
              variant="PRIMARY"
              disabled={isLocked}
              loading={requestInfo.requestState === stateRequest.SENT}
              onClick={press}
            >
              {ctaContent || waiting || t('modules.connection.buttonConnection')}
            </Button>
          )}
          {secondCtaContent && (
            <Button variant="SECONDARY" onClick={leave}>
              {secondCtaContent}
            </Button>
          )}
        </>
      }
    >
      <Text level="TWO" typo="has-text-centered">
        {subtitle}
      </Text>
      {linkContent && (
        <>
          <Spacer size={SpacerSize.THREE} />
          <Text level="TWO" typo={['has-text-centered', 'has-text-info']}>
            {linkContent}
          </Text>
        </>
      )}
    </MessageLayout>
  );
});
