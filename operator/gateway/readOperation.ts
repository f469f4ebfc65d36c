import {
  getOperationAST,
  GraphQLError,
  GraphQLSchema,
  Kind,
  KnownFragmentNamesRule,
  NoFragmentCyclesRule,
  NoUndefinedVariablesRule,
  NoUnusedFragmentsRule,
  NoUnusedVariablesRule,
  parse,
  UniqueArgumentNamesRule,
  UniqueVariableNamesRule,
  validate,
  valueFromASTUntyped,
} from 'graphql';
import type { DocumentNode, OperationDefinitionNode } from 'graphql';

import type { Execution } from './answerSelection';

export interface GatewayRequest {
  query: string;
  operationName?: string;
  variables?: Record<string, unknown>;
}

export type Operation = Pick<Execution, 'fragments' | 'variables' | 'sent'> &
  Pick<OperationDefinitionNode, 'selectionSet'>;

/** The rules that a document can be checked by without knowing the types behind it. */
const rules = [
  KnownFragmentNamesRule,
  NoFragmentCyclesRule,
  NoUndefinedVariablesRule,
  NoUnusedFragmentsRule,
  NoUnusedVariablesRule,
  UniqueArgumentNamesRule,
  UniqueVariableNamesRule,
];
const anySchema = new GraphQLSchema({ assumeValid: true });

const fragmentsOf = ({ definitions }: DocumentNode) =>
  Object.fromEntries(
    definitions.flatMap((node) => (node.kind === Kind.FRAGMENT_DEFINITION ? [[node.name.value, node]] : [])),
  );

/** The values of the variables that an operation declares. Whatever else came with it is ignored. */
function variablesOf({ variableDefinitions = [] }: OperationDefinitionNode, given: Record<string, unknown>) {
  return Object.fromEntries(
    variableDefinitions.map(({ variable, type, defaultValue }) => {
      const name = variable.name.value;
      const value =
        given[name] === undefined && defaultValue ? valueFromASTUntyped(defaultValue) : given[name];
      if (value == null && type.kind === Kind.NON_NULL_TYPE)
        throw new GraphQLError(`Il manque la variable $${name}`);
      return [name, value];
    }),
  );
}

/** Reads a request, or throws what is wrong with it. */
export function readOperation({ query, operationName, variables }: GatewayRequest): Operation {
  const document = parse(query);
  const [fault] = validate(anySchema, document, rules);
  if (fault) throw fault;
  const operation = getOperationAST(document, operationName);
  if (!operation) throw new GraphQLError('Opération inconnue');
  return {
    fragments: fragmentsOf(document),
    variables: variablesOf(operation, variables ?? {}),
    sent: variables ?? {},
    selectionSet: operation.selectionSet,
  };
}
