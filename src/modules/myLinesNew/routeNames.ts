/** The cockpit's own screens. */
export enum ScreenName {
  /**
   * The value, not the member's name, is what `RouteParams` in `routes.ts` repeats as its key.
   */
  MANAGE_LINE_SCREEN = 'ManageLineScreen',
  CHILD_LINE_OPTIONS_SCREEN = 'ChildLineOptionsScreen',
  BOOST_DATA_FIRST_SCREEN = 'BoostDataFirstScreen',
  BOOST_DATA_HUB = 'BoostDataHub',
  BOOST_DATA_SAVED = 'BoostDataSaved',
}
