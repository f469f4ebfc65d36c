/** Route names of the first launch. */
export const ScreenName = {
  APP_CONFIGURATION: 'OnboardingHomeScreen',
  ON_BOARDING_FIX_NAVIGATOR: 'OnBoardingFixNavigator',
  STEPPER_SCREEN: 'StepperScreen',
  LINES_SCREEN: 'LinesScreen',
  RENAME_LINE_SCREEN: 'RenameLineScreen',
} as const;
