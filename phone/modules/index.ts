import type { Android } from '../android/Android';
import { activity } from './activity';
import { animations } from './animations';
import { basicViews } from './basicViews';
import { browser } from './browser';
import { calendar } from './calendar';
import { camera } from './camera';
import { cookies } from './cookies';
import { crypto } from './crypto';
import { device } from './device';
import { dialogs } from './dialogs';
import { esim } from './esim';
import { fetch } from './fetch';
import { files } from './files';
import { intentLauncher } from './intentLauncher';
import { keychain } from './keychain';
import { linking } from './linking';
import { location } from './location';
import { maps } from './maps';
import { messaging } from './messaging';
import { netInfo } from './netInfo';
import { networking } from './networking';
import { notifications } from './notifications';
import { permissions } from './permissions';
import { picker } from './picker';
import { reactNative } from './reactNative';
import { safeArea } from './safeArea';
import { screens } from './screens';
import { storage } from './storage';
import { svg } from './svg';
import { video } from './video';
import { webView } from './webView';
import { wifi } from './wifi';

/** Installs every native module on a new phone. A walk finds what each returns in `phone.modules`. */
export const installModules = (android: Android) => ({
  activity: activity(android),
  animations: animations(android),
  basicViews: basicViews(android),
  browser: browser(android),
  calendar: calendar(android),
  camera: camera(android),
  cookies: cookies(android),
  crypto: crypto(android),
  device: device(android),
  dialogs: dialogs(android),
  esim: esim(android),
  fetch: fetch(android),
  files: files(android),
  intentLauncher: intentLauncher(android),
  keychain: keychain(android),
  linking: linking(android),
  location: location(android),
  maps: maps(android),
  messaging: messaging(android),
  netInfo: netInfo(android),
  networking: networking(android),
  notifications: notifications(android),
  permissions: permissions(android),
  picker: picker(android),
  reactNative: reactNative(android),
  safeArea: safeArea(android),
  screens: screens(android),
  storage: storage(android),
  svg: svg(android),
  video: video(android),
  webView: webView(android),
  wifi: wifi(android),
});
