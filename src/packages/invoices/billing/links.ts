/*
 * Finds by relation name the links and actions that a record offers, in two shapes: a list
 * searched by `rel`, and an object keyed by relation. For each shape, some functions return what
 * was found, or undefined, and others only tell whether it is there. `createAction` builds the
 * keyed shape, so what it returns can be read with the REST functions here.
 */
import type { Maybe } from '@/core/types/Answered';
import type { Link } from '@/core/types/contract';

import { HttpVerbs } from '../enums';
import type { Action } from '../types';

/** The gateway lists what leads on from a record; the REST back end keeps it under the names of the relations. */

interface Linked {
  _linksList?: Maybe<Link[]>;
}
interface Acting {
  _actionsList?: Maybe<Action[]>;
}

export interface RestAction {
  action: string;
  method: HttpVerbs;
}
interface RestLinked {
  _links?: Record<string, { href: string }>;
}
interface RestActing {
  _actions?: Record<string, RestAction>;
}

/**
 * When a relation is listed twice, the first entry counts.
 */
export const getLink = ({ _linksList }: Linked, relation: string): Link | undefined =>
  _linksList?.find(({ rel }) => rel === relation);

export const hasLink = (record: Linked, relation: string): boolean => getLink(record, relation) !== undefined;

export const getAction = ({ _actionsList }: Acting, relation: string): Action | undefined =>
  _actionsList?.find(({ rel }) => rel === relation);

export const hasAction = (record: Acting, relation: string): boolean =>
  getAction(record, relation) !== undefined;

/**
 * Looks at own keys only, so a relation called "toString" would not be found on an empty object.
 * The default replaces undefined, not null.
 */
export const hasLinkRest = ({ _links = {} }: RestLinked, relation: string): boolean =>
  Object.hasOwn(_links, relation);

export const getLinkRest = ({ _links }: RestLinked, relation: string): { href: string } | undefined =>
  _links?.[relation];

export const hasActionRest = ({ _actions = {} }: RestActing, relation: string): boolean =>
  Object.hasOwn(_actions, relation);

export const getActionPathRest = ({ _actions }: RestActing, relation: string): string | undefined =>
  _actions?.[relation]?.action;

/** An action as the REST back end would have offered it. */
export const createAction = (
  action: string,
  relation: string,
  method = HttpVerbs.POST,
): Required<RestActing> => ({ _actions: { [relation]: { action, method } } });
