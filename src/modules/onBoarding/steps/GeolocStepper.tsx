/*
 * Asks for the location permission and moves on once it is granted, or once a modal about the
 * refusal has been closed. The button's answer and the check on return to the foreground both end
 * in `conclude`. That function either calls `handleNext` or opens the modal, whose state remembers
 * whether it was already shown.
 */
import { useState } from 'react';

import type { ImageSource } from '@/design/components/BackgroundImage';
import { permissions } from '@/platform/permissions';
import { settings } from '@/platform/settings';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { OnboardingModalTemplate } from '../components/modals';
import { OnboardingTemplate, pageOf } from '../components/OnboardingTemplate';
import { modalTextsOf, textsOf, useAttempt, useReturnCheck } from './helpers';
import type { StepProps } from './helpers';

const picture = require('@/assets/heroOnboarding/onBoardingGeolocScreen.webp') as ImageSource;
const pageParams = pageOf('Activer_geolocalisation');

/** It can't be skipped: the permission or the modal leads on. */
export function GeolocStepper({ handleNext }: StepProps) {
  const { text, content } = textsOf('geoloc', 2);
  const openPage = useWebView();
  const attempt = useAttempt();
  // Goes from 'unseen' to 'open' to 'answered' and never back, so a later refusal can't open the
  // modal a second time.
  const [modal, setModal] = useState<'unseen' | 'open' | 'answered'>('unseen');
  usePageTag(pageParams, 'mount');

  // The updater reads the latest state, since the button and the return check may both report a
  // refusal: the first opens the modal, the second changes nothing.
  function conclude(isGranted: boolean) {
    if (isGranted) handleNext();
    else setModal((before) => (before === 'unseen' ? 'open' : before));
  }

  // Just 'denied' can still be asked. Another refusal, such as 'blocked', goes straight to the
  // modal. After a failure `status` is undefined, which counts as a refusal, and the error still
  // reaches `attempt`.
  async function ask() {
    let status;
    try {
      status = await permissions.status('location');
      if (status === 'denied') status = await permissions.request('location');
    } finally {
      // Also when the system fails to answer, or nobody could leave this step.
      conclude(status === 'granted');
    }
  }

  useReturnCheck(async () => conclude((await permissions.status('location')) === 'granted'));

  // Closing the modal is what moves on, through `onModalHide`, so this neither calls `handleNext`
  // nor waits for the settings to open.
  function openSettings() {
    setModal('answered');
    attempt(settings.openApplicationPage());
  }

  const openPolicy = () =>
    void openPage({
      params: { uriKey: 'legalPrivacyPolicy', title: text('privacyPolicyTitle') },
      pageParams,
    });

  return (
    <>
      <OnboardingTemplate
        {...content}
        backgroundSrc={picture}
        subDescription={text('subdescription')}
        link={{ label: text('link'), onClick: openPolicy }}
        buttonFnText={text('button')}
        buttonFn={() => attempt(ask())}
        pageParams={pageParams}
        testId="nextStepOnBoardingGeoloc"
      />
      <OnboardingModalTemplate
        {...modalTextsOf('geoloc')}
        isOpen={modal === 'open'}
        tagPage="Modale_activer_geolocalisation"
        buttonFn={openSettings}
        buttonNextFn={() => setModal('answered')}
        onModalHide={handleNext}
      />
    </>
  );
}
