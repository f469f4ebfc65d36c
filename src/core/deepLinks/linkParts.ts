/** Links have every scheme, and half-filled ones hold braces: they are cut as texts, and never rewritten. */
const form = /^([^?#]*)(?:\?([^#]*))?([^]*)$/;

function cut(link: string) {
  const [, address = '', query, fragment = ''] = form.exec(link) ?? [];
  return { address, pairs: query ? query.split('&') : [], fragment };
}

const join = ({ address, pairs, fragment }: ReturnType<typeof cut>) =>
  address + (pairs.length > 0 ? `?${pairs.join('&')}` : '') + fragment;

interface LinkParts {
  /** What stands behind "://", without a port. */
  host: string;
  path: string;
  query: Record<string, string | undefined>;
}

export function readLink(link: string): LinkParts {
  const { address, pairs } = cut(link);
  const [, authority = '', path = ''] = /^[^:/]*:(?:\/\/([^/]*))?([^]*)$/.exec(address) ?? [];
  return {
    host: authority.replace(/^.*@/, '').replace(/:\d*$/, ''),
    path,
    query: Object.fromEntries(new URLSearchParams(pairs.join('&'))),
  };
}

/** Adds parameters to those that a link has. */
export function withParameters(link: string, parameters: Record<string, string | undefined>): string {
  const { pairs, ...parts } = cut(link);
  const added = Object.entries(parameters).flatMap(([name, value]) =>
    value === undefined ? [] : `${encodeURIComponent(name)}=${encodeURIComponent(value)}`,
  );
  return join({ ...parts, pairs: [...pairs, ...added] });
}

export function withoutParameters(link: string, ...names: string[]): string {
  const { pairs, ...parts } = cut(link);
  return join({ ...parts, pairs: pairs.filter((pair) => !names.includes(pair.replace(/=.*/, ''))) });
}
