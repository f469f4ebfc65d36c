/**
 * Every edition whole, for tests and the gallery. The application takes its components by name from the
 * edition that it draws with.
 */
import * as chat from './chat';
import type * as classic from './classic';
import * as offerChange from './offerChange';
import * as orderTracking from './orderTracking';
import * as remoteContent from './remoteContent';
import * as restitution from './restitution';
import * as shopBanner from './shopBanner';

export type Classic = typeof classic;

/** Those of the older line: one table of cases runs over all of them. */
export const classicEditions = {
  offerChange,
  orderTracking,
  restitution,
  chat,
  remoteContent,
  shopBanner,
} satisfies Record<string, Classic>;

export type ClassicName = keyof typeof classicEditions;
