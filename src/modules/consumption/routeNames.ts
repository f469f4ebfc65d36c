/**
 * Holds the route name under which the overrun page is registered.
 */
export enum ConsumptionScreens {
  PACKAGE_OVERRUN_SCREEN = 'PackageOverrun',
}
