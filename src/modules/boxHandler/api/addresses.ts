/*
 * Builds the base addresses of the box at home and of the remote API, and names the paths that are
 * appended to them.
 */
import { buildSettings } from '@/core/config/buildSettings';
import { getUrl } from '@/core/config/urls';

export const BOX_ROUTES = {
  // An empty base falls back to the setting as well. The result ends in a slash, so paths are
  // appended without one.
  BASE_URL: (base?: string) => `${base || buildSettings.HOME_BOX_URL}/api/`,
  IHM_BASE_URL: () => getUrl({ key: 'veskApi' }).url,
  WEB_URL: (url?: string) => url || buildSettings.HOME_BOX_URL,
};

/** The same paths at home and remotely. */
export const apiList = {
  OAUTH: 'oauth',
  LOGIN: 'login',
  TOKEN: 'token',
  RESET_PASSWORD: 'reset_password',
  RECOVERY: 'recovery',
  RECOVERY_VERIFY: 'recovery_verify',
  SESSION_INFO: 'session_info',
  SUMMARY: 'summary',
  HOSTS_ME: 'hosts_me',
  HOSTS: 'hosts',
  REPEATER: 'repeater',
  ZOLV_REPEATER: 'zolv_repeater',
  IP: 'ip',
  DEVICE: 'device',
  WIRELESS: 'wireless',
  PARENT_CONTROL: 'parent_control',
  PARENT_CONTROL_HOST: 'parent_control_host',
  REBOOT: 'reboot',
  WIRELESS_WIFI_GUEST: 'wireless_wifi_guest',
  WIRELESS_WIFI_GUEST_STATUS: 'wireless_wifi_guest_status',
} as const;

/**
 * Encoding keeps characters such as & or + in a token from changing the query: "a+b" becomes
 * "a%2Bb".
 */
export const withBtoken = (path: string, token: string) => `${path}?btoken=${encodeURIComponent(token)}`;
