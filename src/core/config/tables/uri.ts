import { buildSettings } from '../buildSettings';

/** Addresses by key, with base addresses and the caller's data in braces. */
export const uri = {
  kaleonEndPointProd: `${buildSettings.LOG_URL}/events`,
  i18nProd: `${buildSettings.CONFIG_URL}/labels/{version}.json`,
  pavoline: `${buildSettings.CONFIG_URL}/application/{version}.json`,
  togvane: `${buildSettings.CONFIG_URL}/toggles`,
};
