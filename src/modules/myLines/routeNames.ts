/** The screens of a line that its cockpit leads to. */
export enum MyLinesRouteName {
  ConsumptionScreen = 'ConsumptionScreen',
  OfferScreen = 'OfferScreen',
  EquipmentScreen = 'EquipmentScreen',
  OptionsScreen = 'OptionsScreen',
}

/** The screens with the details of a line. */
export const myLineNavigationScreenList = {
  BLOCKED_CALL_SCREEN: 'BlockedCallScreen',
  DETAILED_MOBILE_PACKAGE_SCREEN: 'DetailedMobilePackageScreen',
  DETAILED_PRICE_SCREEN: 'DetailedPriceScreen',
  MANAGE_AND_SETUP_LINE_SCREEN: 'ManageAndSetupLineScreen',
  MANAGE_LINE_SCREEN: 'ManageLineScreen',
  MANAGE_MY_PHONE_SCREEN: 'ManageMyPhoneScreen',
  MODAL_PRICE_SCREEN: 'ModalPriceScreen',
} as const;

/** What the screen about the price shows first, its parameter `activeIndex`. */
export enum EnumPricePackage {
  SEGMENT_PRICE,
  SEGMENT_PACKAGE,
}
