import { reachable } from '@/platform/addresses';

import type { GraphAnswer } from './GraphClient';
import type { GraphLink } from './GraphLink';
import { mergeHeaders } from './headerLinks';

/** The gateway responded, but not to the request. What it wrote is left out, since errors are traced. */
export class ResponseError extends Error {
  constructor(
    message: string,
    readonly statusCode: number,
  ) {
    super(message);
  }
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

async function readResponse(response: Response): Promise<GraphAnswer<unknown>> {
  const { ok, status } = response;
  if (!ok) throw new ResponseError(`The gateway responded with status ${status}`, status);
  const text = await response.text();
  const answer = parse(text);
  // The phone takes what came of a response that broke off for the whole. A browser fails with this kind of error.
  if (answer === undefined && !text.startsWith('<')) throw new TypeError('The response broke off');
  const isAnswer = typeof answer === 'object' && answer !== null && ('data' in answer || 'errors' in answer);
  if (!isAnswer) throw new ResponseError('The gateway responded with something else than an answer', status);
  return answer as GraphAnswer<unknown>;
}

/** Posts to an address, which is looked up for each request: developers change environments while clients live. */
export const httpTo =
  (address: () => string): GraphLink =>
  async ({ name, query, variables, context, signal }) =>
    readResponse(
      await fetch(reachable(address()), {
        method: 'POST',
        headers: mergeHeaders(
          { Accept: 'application/json', 'Content-Type': 'application/json' },
          context.headers,
        ),
        body: JSON.stringify({ operationName: name, query, variables }),
        ...(signal && { signal }),
      }),
    );
