import { GRAPHQL_URL } from '@/core/config/constants';

import type { GraphError } from './GraphClient';

const prefix = '\u2638\uFE0F  [GraphQL]';

const join = (parts: (string | false)[]): string => parts.filter(Boolean).join(' ');

/** What an error says, without the headers and answers that an HTTP client hangs on it. */
const tellingFields = ({ name, message, statusCode }: Error & { statusCode?: number }) =>
  JSON.stringify({ name, message, statusCode });

export const networkErrorText = (operationName: string, error: Error): string =>
  join([
    prefix,
    `Operation ${operationName}`,
    'Network Error:',
    tellingFields(error),
    `| Is host <${GRAPHQL_URL()}> unreachable?`,
  ]);

export const graphErrorText = (operationName: string, { message, path, extensions }: GraphError): string => {
  const classification = extensions?.classification;
  return join([
    prefix,
    typeof classification === 'string' && `${classification}:`,
    `Operation ${operationName}:`,
    message,
    path !== undefined && `@ (${path.join(' \u279D ')})`,
  ]);
};
