export enum ScreenName {
  ASSOC_EXPLANATION = 'AssocExplanation',
  GIGA_HOME_SCREEN = 'GigaDonFirstScreen',
  GIGA_HUB = 'GigaDonHub',
  GIGA_STEPPER = 'GigaGiftStepper',
  GIGA_END_SCREEN = 'GigaDonEndScreen',
  GIGA_ERROR = 'GigaDonErrorScreen',
}
