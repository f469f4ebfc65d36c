/**
 * Gives the two assistance route names, kept as literal types.
 */
export const assistanceNavigationScreenList = {
  ASSISTANCE_SCREEN: 'AssistanceScreen',
  ASSISTANCE_ITEM_SCREEN: 'AssistanceItemScreen',
} as const;
