import { createGraphClient } from '@/core/gateway/createGraphClient';
import type { GraphAnswer, GraphClient, GraphError, GraphRequest } from '@/core/gateway/GraphClient';
import type { GraphDocument } from '@/core/gateway/graphDocument';
import type { GraphLink } from '@/core/gateway/GraphLink';
import { graphqlLinks } from '@/core/gateway/graphqlLinks';
import type { Tracer } from '@/core/gateway/settle';

/** What went wrong: either no answer came, or the gateway could not answer everything. */
export interface ClientError {
  networkError?: unknown;
  graphQLErrors?: readonly GraphError[];
}

export interface ClientSettings {
  /** The gateway's address, for links that don't lead to one themselves. */
  host: string;
  accessToken: string;
  errorHandler?: ((error: ClientError) => void) | undefined;
  links?: GraphLink[] | undefined;
}

/** The package's way to the gateway. Nothing is asked before it is set up, nor after it is closed. */
class InvoicesClient implements GraphClient {
  private settled: { client: GraphClient; errorHandler: ClientSettings['errorHandler'] } | undefined;

  setup({ host, accessToken, errorHandler, links = [] }: ClientSettings): void {
    const way = links.length ? links : [graphqlLinks.httpTo(() => host)];
    const client = createGraphClient([graphqlLinks.auth(accessToken), ...way]);
    this.settled = { client, errorHandler };
  }

  close(): void {
    this.settled = undefined;
  }

  async query<Data, Variables>(request: GraphRequest<Data, Variables>): Promise<GraphAnswer<Data>> {
    if (!this.settled) throw new Error('The invoices are not set up');
    const { client, errorHandler } = this.settled;
    try {
      const answer = await client.query(request);
      if (answer.errors) errorHandler?.({ graphQLErrors: answer.errors });
      return answer;
    } catch (networkError) {
      errorHandler?.({ networkError });
      throw networkError;
    }
  }
}

export const client = new InvoicesClient();

/** For the stores: the package has no log of its own, and the client tells its `errorHandler` of failed requests. */
export const untraced: Tracer = { traceError() {} };

/** Rejects only when no answer came. */
export const request = <Data, Variables>(
  query: GraphDocument<Data, Variables>,
  variables: NoInfer<Variables>,
  options?: Pick<GraphRequest<Data, Variables>, 'context'>,
): Promise<GraphAnswer<Data>> => client.query({ query, variables, ...options });
