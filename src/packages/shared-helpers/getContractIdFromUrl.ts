/** The contract that a path of the customer area is about: "/offre/123/details" gives "123". */
export const getContractIdFromUrl = (path: string): string | undefined => /\/(\d+)/.exec(path)?.[1];
