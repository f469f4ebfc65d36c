let host = '';

/** Where the packages' requests beside the gateway go, from the configuration that a package is mounted with. */
export function setupREST({ config }: { config?: { host: string } }): void {
  if (config) host = config.host;
}

/** A link of the operator's back end as an address; "" without a link. */
export const getURI = (link: string | null | undefined): string => {
  if (!link || /^https?:/.test(link)) return link ?? '';
  return `${host.replace(/\/$/, '')}/${link.replace(/^\//, '')}`;
};
