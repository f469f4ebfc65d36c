/** What can be added to the account. */
export enum lpChoice {
  MOBILE = 'mobile',
  MOBILEN_VOX = 'mobileNVox',
  BOX = 'box',
  EXISTING_LINE = 'existingLine',
}
