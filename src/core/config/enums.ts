export enum ShoppingAccessType {
  N_VOX = 'N&Vox',
  MOBILE = 'MOBILE',
  FIX = 'FIX',
  ACCESSORIES = 'ACCESSORIES',
  OPTIONS = 'OPTIONS',
  PHONES = 'PHONES',
  PUX = 'PUX',
}

/** How an entry of a help page is drawn, when not as a card. */
export enum AssistanceSectionDataType {
  LINK = 'LINK',
}
