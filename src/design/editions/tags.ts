import type { ComponentType } from 'react';

type Component = ComponentType<Record<string, unknown>>;

const isComponent = (entry: [string, unknown]): entry is [string, Component] =>
  typeof entry[1] === 'function' && 'displayName' in entry[1];

/**
 * What content from outside may name as a tag: the components of an edition. Enumerations, helpers and names
 * that every object inherits are none, and would stop the screen that draws them.
 */
export const tagsOf = (edition: object): ReadonlyMap<string, Component> =>
  new Map(Object.entries(edition).filter(isComponent));
