import { GraphQLError } from 'graphql';
import { Hono } from 'hono';
import type { Context } from 'hono';

import { answerSelection } from '../gateway/answerSelection';
import type { Execution } from '../gateway/answerSelection';
import { graph, publicGraph } from '../gateway/graph';
import { readOperation } from '../gateway/readOperation';
import type { GatewayRequest, Operation } from '../gateway/readOperation';
import type { Operator } from '../operator';
import type { Customer } from '../people/Customer';
import { bearerOf } from '../signOn/bearer';

const unavailable = {
  message: 'Service indisponible',
  path: [],
  extensions: { classification: 'INTERNAL_ERROR' },
};

/** Whether the gateway is up may be asked by anybody. */
const isProbe = ({ selectionSet: { selections } }: Operation) =>
  selections.every((node) => 'name' in node && node.name?.value === '__typename');

const isPublic = ({ selectionSet: { selections } }: Operation) =>
  selections.every((node) => 'name' in node && Object.hasOwn(publicGraph, node.name?.value ?? ''));

/** Binds the graph to the person who asks. */
const graphFor = (operator: Operator, customer: Customer) =>
  Object.fromEntries(
    Object.entries(graph).map(([name, answer]) => [
      name,
      (args: Record<string, unknown>) => answer({ customer, args, operator }),
    ]),
  );

function answerOperation(operation: Operation, record: object, failing: string[] = []) {
  const execution: Execution = { ...operation, failing, errors: [] };
  const answers = answerSelection(record, [operation.selectionSet], execution);
  const isAnyAnswered = Object.values(answers).some((answer) => answer !== null);
  return {
    // Errors that leave nothing to answer leave no data either.
    data: isAnyAnswered || !execution.errors.length ? answers : null,
    errors: execution.errors,
  };
}

/** The GraphQL gateway, for whoever a request says it comes from. */
export const gatewayFor = (whoAsks: (operator: Operator, context: Context) => Customer | undefined) => {
  return (operator: Operator) =>
    new Hono()
      .onError((error, context) => {
        if (!(error instanceof GraphQLError)) throw error;
        return context.json({ errors: [error.toJSON()] }, 400);
      })
      .post('/graphql', async (context) => {
        const operation = readOperation(await context.req.json<GatewayRequest>());
        if (isProbe(operation)) return context.json({ data: answerOperation(operation, {}).data });

        const customer = whoAsks(operator, context);
        if (!customer && !isPublic(operation))
          return context.json({ errors: [{ message: 'Jeton inconnu ou expiré' }] }, 401);

        const behaviour = context.get('behaviour');
        if (behaviour === 'refusing') return context.json({ data: null, errors: [unavailable] });
        const fields = { ...publicGraph, ...(customer && graphFor(operator, customer)) };
        const { data, errors } = answerOperation(operation, fields, customer?.failing);
        if (behaviour === 'partial') errors.push(unavailable);
        return context.json({ data, ...(errors.length ? { errors } : {}) });
      });
};

export const gateway = gatewayFor(bearerOf);
