import { dropFailedItems } from './failedItems';
import type { GraphAnswer, GraphClient, GraphRequest } from './GraphClient';
import type { Forward, GraphLink, Operation } from './GraphLink';

const beginning = /^\s*(?:(query|mutation)\b\s*(\w+)?|\{)/;

/** Reads how a document begins. The gateway reads the rest, and the parser needn't be loaded for a request. */
function readBeginning(query: string): Pick<Operation, 'type' | 'name'> {
  const match = beginning.exec(query);
  if (!match) throw new Error('A document begins with its query or its mutation; fragments come after it');
  const [, type = 'query', name] = match;
  return { type: type as Operation['type'], ...(name && { name }) };
}

const nowhere: Forward = async () => {
  throw new Error('None of the links leads to the gateway');
};

/** A client whose requests go through the given links, the last of which reaches the gateway. */
export function createGraphClient(links: GraphLink[]): GraphClient {
  const send = links.reduceRight<Forward>(
    (forward, link) => (operation) => link(operation, forward),
    nowhere,
  );
  return {
    async query<Data, Variables>({ query, variables, context = {} }: GraphRequest<Data, Variables>) {
      const operation = { ...readBeginning(query), query, variables: variables as object, context };
      return dropFailedItems((await send(operation)) as GraphAnswer<Data>);
    },
  };
}
