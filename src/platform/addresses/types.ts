/**
 * The application speaks to hosts. The hosts of the local operator exist nowhere: their names end in
 * `.example`, and one process answers for all of them. This gives the address at which it does.
 */
export type Reachable = (url: string) => string;

const localHost = /^https:\/\/([a-z0-9.-]+\.example)(?=[/?#]|$)/i;

/** `https://api.valmorin.example/graphql` becomes `<operator>/@api.valmorin.example/graphql`. */
export const through = (operator: string): Reachable => {
  return (url) => url.replace(localHost, (_, host: string) => `${operator}/@${host.toLowerCase()}`);
};
