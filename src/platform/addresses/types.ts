/**
 * The application speaks to hosts. The hosts of the local operator exist nowhere: their names end in
 * `.example`, and one process answers for all of them. This gives the address at which it does.
 */
export type Reachable = (url: string) => string;

const localHost = /^https:\/\/([a-z0-9.-]+\.example)(?=[/?#]|$)/i;
const reachedHost = /^\/@([a-z0-9.-]+\.example)(?=[/?#]|$)/i;

/** `https://api.valmorin.example/graphql` becomes `<operator>/@api.valmorin.example/graphql`. */
export const through = (operator: string): Reachable => {
  return (url) => url.replace(localHost, (_, host: string) => `${operator}/@${host.toLowerCase()}`);
};

/** The way back: which address on its host a reached one stands for. Any other stays as it is. */
export const behind = (operator: string): Reachable => {
  return (url) =>
    url.startsWith(operator) && reachedHost.test(url.slice(operator.length))
      ? url.slice(operator.length).replace(reachedHost, 'https://$1')
      : url;
};
