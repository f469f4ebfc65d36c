/** The places of banners. Each is the key of its content in the cache, and of its view among those in sight. */
export enum keyBanner {
  HOME_BANNER = 'homeBanner',
  CONVERGENT_BANNER = 'convergentBanner',
  MY_LINES_SECTION_BANNER = 'myLinesSectionBanner',
  HOME_CANCELLED_CUSTOMERS_BANNER = 'homeCancelledCustomersBanner',
  MY_LINES_CANCELLED_BANNER = 'myLinesCancelledBanner',
  OFFER_BANNER = 'offerBanner',
  BOX_HANDLER_BANNER = 'boxHandlerBanner',
  SHOP_BANNER = 'shopBanner',
  OMBREL_BANNER = 'ombrelBanner',
  SHOP_BANNER_CONTENT_EDITOR_ONE = 'shopBannerContentEditorOne',
  SHOP_BANNER_CONTENT_EDITOR_TWO = 'shopBannerContentEditorTwo',
}
