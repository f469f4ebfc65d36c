import maxBy from 'lodash/maxBy';

import type { ResolverParams } from './router';
import type { PackageRoute, ScreenComponent } from './routes';

export interface Match {
  route: PackageRoute;
  params?: ResolverParams;
  /** The nested modal that is open over the route's screen. */
  modal?: ScreenComponent;
}

const segmentsOf = (path: string) => path.split('/').filter(Boolean);
const isParameter = (segment: string) => segment.startsWith(':');

function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

function readParams(pattern: string, path: string): ResolverParams | undefined {
  const [expected, given] = [segmentsOf(pattern), segmentsOf(path)];
  if (expected.length !== given.length) return undefined;
  const params: ResolverParams = {};
  for (const [index, segment] of expected.entries()) {
    if (isParameter(segment)) params[segment.slice(1)] = decode(given[index] ?? '');
    else if (segment !== given[index]) return undefined;
  }
  return params;
}

/** Of several routes that fit, the one with the fewest parameters; of those, the first. */
export function matchRoute(routes: readonly PackageRoute[], path: string): Match | undefined {
  const candidates = routes.flatMap((route): Match[] => [
    { route, params: readParams(route.path, path) },
    ...(route.params?.web?.modals ?? []).map((modal) => ({
      route,
      params: readParams(`${route.path}/${modal.path}`, path),
      modal: modal.component,
    })),
  ]);
  const matches = candidates.filter(({ params }) => params);
  return maxBy(matches, ({ params = {} }) => -Object.keys(params).length);
}

export const fillPath = (pattern: string, params: ResolverParams): string =>
  pattern.replace(/:(\w+)/g, (_, name: string) => encodeURIComponent(params[name] ?? ''));
