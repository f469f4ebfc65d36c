/*
 * Builds two tables of root fields as the module loads: the full graph, and the one open to
 * anybody. A name that is defined twice makes joinFields throw, so a clash shows at import.
 */
import { features } from '../features';
import { catalogueFields } from './catalogueFields';
import { chargeFields } from './chargeFields';
import { consumptionFields } from './consumptionFields';
import { joinFields } from './joinFields';
import { lineFields } from './lineFields';
import { offerFields } from './offerFields';
import { personFields } from './personFields';
import type { RootFields } from './RootField';

/** Everything that the gateway answers. A feature brings its own fields, through `features/list.ts`. */
export const graph: RootFields = joinFields(
  personFields,
  lineFields,
  offerFields,
  catalogueFields,
  consumptionFields,
  chargeFields,
  ...features.map(({ fields = {} }) => fields),
);

// Shared fields may reuse a taken name. Each receives a function that runs the previous answer
// only when called, and gives undefined if there was none. When two features share a name, the
// later one wraps the earlier.
for (const [name, answer] of features.flatMap(({ sharedFields = {} }) => Object.entries(sharedFields))) {
  const others = graph[name];
  graph[name] = (request) => answer(request, () => others?.(request));
}

/** What it answers to anybody. */
export const publicGraph = joinFields(...features.map(({ publicFields = {} }) => publicFields));
