/*
 * Asks for the permission to read the phone's state, explains a refusal in a modal, and lets the
 * customer skip. A grant moves on, whether it comes from the button or is found on return to the
 * foreground. The modal's two buttons both close it and move on, one of them opening the settings
 * as well. Failures go to `attempt`, which traces them and leaves the step in place.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { IconName } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { permissions } from '@/platform/permissions';
import { settings } from '@/platform/settings';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { OnboardingModalTemplate } from '../components/modals';
import { OnboardingTemplate, pageOf } from '../components/OnboardingTemplate';
import { modalTextsOf, textsOf, useAttempt, useHasNoLinesStep, useReturnCheck } from './helpers';
import type { StepProps } from './helpers';
import { t } from './wording.fr';

const picture = require('@/assets/heroOnboarding/onBoardingNetworkAuthorization.webp') as ImageSource;
const pageParams = pageOf('Activer_permission_telephone');

/** Asks to read the phone's state, by which the network's quality is measured. */
export const NetworkAuthorizationStepper = observer(function NetworkAuthorizationStepper({
  handleNext,
}: StepProps) {
  const { text, content } = textsOf('network-authorization', 3);
  // Without a lines' step this one ends the first launch, so its second button reads 'Terminer'
  // instead of 'Passer cette étape'. The value is read from observed data, hence the `observer`
  // around the component.
  const isLast = useHasNoLinesStep();
  const openPage = useWebView();
  const attempt = useAttempt();
  const [isOpen, setOpen] = useState(false);
  usePageTag(pageParams, 'mount');

  // Anything but 'granted' opens the modal. If the request itself fails, no modal opens, but the
  // customer can still press the button that skips.
  async function ask() {
    if ((await permissions.request('phoneState')) === 'granted') handleNext();
    else setOpen(true);
  }

  // A return without the permission does nothing, so that coming back from another application
  // doesn't raise the modal.
  useReturnCheck(async () => {
    if ((await permissions.status('phoneState')) === 'granted') handleNext();
  });

  // This modal has no `onModalHide`, so moving on has to be called here.
  function closeAndGoOn() {
    setOpen(false);
    handleNext();
  }

  // The step is left before the settings open. The customer therefore comes back to what follows,
  // whatever was chosen there, and a page that fails to open holds nobody up.
  function openSettings() {
    closeAndGoOn();
    attempt(settings.openApplicationPage());
  }

  const openPolicy = () =>
    void openPage({ params: { uriKey: 'ruzoDaDeriPolicy', title: text('ruzoDaDeriPolicy') }, pageParams });

  return (
    <>
      <OnboardingTemplate
        {...content}
        backgroundSrc={picture}
        description={text('description')}
        subDescription={text('subdescription')}
        link={{ label: text('link'), onClick: openPolicy }}
        buttonFnText={text('button')}
        buttonFn={() => attempt(ask())}
        buttonPassText={
          isLast ? t('modules.onBoarding.modal.template.delegatedOrRestrictedBackButton') : text('buttonNext')
        }
        buttonPass={handleNext}
        pageParams={pageParams}
        testId="nextStepOnBoardingNetworkAuthorization"
      />
      <OnboardingModalTemplate
        {...modalTextsOf('phoneState')}
        isOpen={isOpen}
        iconName={IconName.INFOS_CIRCLE}
        tagPage="Modale_activer_telephone"
        buttonFn={openSettings}
        buttonNextFn={closeAndGoOn}
      />
    </>
  );
});
