/*
 * Presents the two steps that lead to other screens: the box's set-up and the naming of the lines.
 * Their main buttons navigate away and don't call `handleNext`, which is left to the button that
 * skips. The set-up returns to the stepper with a parameter that ends the step, whereas the lines'
 * screen opens the tabs itself.
 */
import { isIOS } from '@/core/utils/device';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { boxHandlerScreenList } from '@/modules/boxHandler';
import { navigate } from '@/navigation/navigate';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { OnboardingTemplate, pageOf } from '../components/OnboardingTemplate';
import { ScreenName } from '../ScreenName';
import { textsOf } from './helpers';
import type { StepProps } from './helpers';

const boxPicture = require('@/assets/heroOnboarding/onBoardingLocalNetwork.webp') as ImageSource;
const linesPicture = require('@/assets/heroOnboarding/onBoardingLinesScreen.webp') as ImageSource;
const boxPage = pageOf('Acces_reseau_local');
// Statistics know the lines' step under the same name.
const linesPage = pageOf('Acces_reseau_local', 'Onboarding');

/** Opens the box's set-up, which hands the customer back to the next step. */
export function LocalNetworkStepper({ handleNext }: StepProps) {
  // The count must match the wording: 3 reads `item1` to `item3` of this step.
  const { text, content } = textsOf('localNetwork', 3);
  usePageTag(boxPage, 'mount');
  return (
    <OnboardingTemplate
      {...content}
      backgroundSrc={boxPicture}
      subDescription={text('subdescription')}
      buttonFnText={text(isIOS ? 'ios-button' : 'android-button')}
      buttonFn={() =>
        navigate(ScreenName.ON_BOARDING_FIX_NAVIGATOR, { screen: boxHandlerScreenList.ONBOARDING_START })
      }
      buttonPassText={text('buttonNext')}
      buttonPass={handleNext}
      pageParams={boxPage}
      testId="nextStepOnBoardingLocalNetwork"
    />
  );
}

/**
 * This step is the last one whenever it is included, so `handleNext` ends the first launch here,
 * which is why its second button reads 'Terminer'.
 */
export function MylinesStepper({ handleNext }: StepProps) {
  const { text, content } = textsOf('lines', 2);
  return (
    <OnboardingTemplate
      {...content}
      backgroundSrc={linesPicture}
      description={text('description')}
      buttonFnText={text('button')}
      buttonFn={() => navigate(ScreenName.LINES_SCREEN)}
      buttonPassText={text('buttonNext')}
      buttonPass={handleNext}
      pageParams={linesPage}
      testId="nextStepOnBoardingMyLines"
    />
  );
}
