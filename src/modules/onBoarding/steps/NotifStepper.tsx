/*
 * Asks for the permission to send notifications, records the answer and moves on. A plain refusal
 * is an answer like a grant, but a blocked permission opens a modal that leads to the settings.
 * The return check picks up a grant made there while the modal is open. Each answer goes through
 * `finish`, while skipping usually calls `handleNext` alone and records nothing.
 */
import { useState } from 'react';

import { isAndroid, isAndroid13Plus, isIOS } from '@/core/utils/device';
import { IconName } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { HAS_NOTIFICATIONS_POPIN_, setPermissionNotif } from '@/modules/notifications';
import { usePushSubscribe } from '@/navigation/usePushSubscribe';
import { permissions } from '@/platform/permissions';
import { settings } from '@/platform/settings';
import { storage } from '@/platform/storage';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { OnboardingModalTemplate } from '../components/modals';
import { OnboardingTemplate, pageOf } from '../components/OnboardingTemplate';
import { modalTextsOf, textsOf, useAttempt, useReturnCheck } from './helpers';
import type { StepProps } from './helpers';

const picture = require('@/assets/heroOnboarding/onBoardingNotifScreen.webp') as ImageSource;
const pageParams = pageOf('Activer_les_notifications');

/**
 * Android before 13 has no prompt for notifications, so the current status is read instead. On iOS
 * the stored flag is written after the request has settled, and a failed request writes none.
 */
async function askForNotices() {
  if (!isIOS && !isAndroid13Plus()) return permissions.status('notifications');
  const status = await permissions.request('notifications');
  if (isIOS) await storage.setItem(HAS_NOTIFICATIONS_POPIN_, 'true');
  return status;
}

export function NotifStepper({ handleNext }: StepProps) {
  const { text, content } = textsOf('notif', 4);
  const subscribeToPush = usePushSubscribe();
  const attempt = useAttempt();
  const [isOpen, setOpen] = useState(false);
  usePageTag(pageParams, 'mount');

  // Saving isn't awaited: if it fails, it is traced and the customer moves on all the same.
  function finish(isEnabled: boolean) {
    attempt(setPermissionNotif(isEnabled));
    handleNext();
  }

  // The subscription runs beside the question, so its failure doesn't stop the step. 'granted'
  // ends in `finish(true)`, 'denied' in `finish(false)`, and 'blocked' stays here.
  async function ask() {
    attempt(subscribeToPush());
    const status = await askForNotices();
    if (status === 'blocked') setOpen(true);
    else finish(status === 'granted');
  }

  // Without `isOpen`, returning with a permission already granted would end the step before the
  // customer had pressed anything. The modal's settings button leaves it open for that reason.
  useReturnCheck(async () => {
    if (isOpen && (await permissions.status('notifications')) === 'granted') finish(true);
  });

  return (
    <>
      <OnboardingTemplate
        {...content}
        backgroundSrc={picture}
        subDescription={text('subdescription')}
        buttonFnText={text('button')}
        buttonFn={() => attempt(ask())}
        buttonPassText={text('buttonNext')}
        // Older phones show notices without asking.
        buttonPass={isAndroid && !isAndroid13Plus() ? () => finish(false) : handleNext}
        pageParams={pageParams}
        testId="nextStepOnBoardingNotif"
      />
      <OnboardingModalTemplate
        {...modalTextsOf('notif')}
        isOpen={isOpen}
        iconName={IconName.INFOS_CIRCLE}
        tagPage="Modale_notifications_deja_refusee"
        buttonFn={() => attempt(settings.openNoticePage())}
        buttonNextFn={handleNext}
      />
    </>
  );
}
