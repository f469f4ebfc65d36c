import {
  getDirectiveValues,
  GraphQLError,
  GraphQLIncludeDirective,
  GraphQLSkipDirective,
  Kind,
  valueFromASTUntyped,
} from 'graphql';
import type {
  ArgumentNode,
  FieldNode,
  FragmentDefinitionNode,
  InlineFragmentNode,
  SelectionNode,
  SelectionSetNode,
} from 'graphql';

import { GatewayError } from './GatewayError';
import { applyToList } from './listDirectives';

export type Arguments = Record<string, unknown>;
type Computed = (args: Arguments) => unknown;

/** One operation while it is answered. */
export interface Execution {
  fragments: Record<string, FragmentDefinitionNode>;
  variables: Record<string, unknown>;
  /** All that came with the request, whether the operation declares it or not. */
  sent: Record<string, unknown>;
  /** Fields that can't be answered, by the fields that lead to them: "consulterPersonne.contratsSignes". */
  failing: readonly string[];
  /** What went wrong so far. */
  errors: { message: string; path: (string | number)[]; extensions: Record<string, unknown> }[];
}

/** Where in the graph a field stands, and where in the answer. */
interface Place {
  fields: string[];
  path: (string | number)[];
}

const isWanted = (node: SelectionNode, { variables }: Execution) =>
  getDirectiveValues(GraphQLSkipDirective, node, variables)?.if !== true &&
  getDirectiveValues(GraphQLIncludeDirective, node, variables)?.if !== false;

const fragmentOf = (node: Exclude<SelectionNode, FieldNode>, { fragments }: Execution) =>
  node.kind === Kind.INLINE_FRAGMENT ? node : fragments[node.name.value]!;

/** The fields that are asked for, by the names of their answers. One that is asked for twice is one field. */
function fieldsOf(sets: SelectionSetNode[], execution: Execution, fields = new Map<string, FieldNode[]>()) {
  for (const node of sets.flatMap(({ selections }) => selections)) {
    if (!isWanted(node, execution)) continue;
    if (node.kind === Kind.FIELD) {
      const name = (node.alias ?? node.name).value;
      fields.set(name, [...(fields.get(name) ?? []), node]);
    } else fieldsOf([fragmentOf(node, execution).selectionSet], execution, fields);
  }
  return fields;
}

const argumentsOf = (nodes: readonly ArgumentNode[] = [], { variables }: Execution): Arguments =>
  Object.fromEntries(nodes.map(({ name, value }) => [name.value, valueFromASTUntyped(value, variables)]));

const selected = (value: unknown, nodes: FieldNode[], execution: Execution): unknown =>
  applyToList(value, {
    directives: nodes.flatMap(({ directives = [] }) => directives),
    argumentsOf: (directive) => argumentsOf(directive.arguments, execution),
    variables: execution.sent,
  });

/** A record has no type here: a fragment on it names one, and otherwise its place does. */
function typeOf(sets: SelectionSetNode[], { fields }: Place, execution: Execution): string {
  const conditions = sets
    .flatMap(({ selections }) => selections)
    .filter((node) => node.kind !== Kind.FIELD)
    .map((node) => (fragmentOf(node, execution) as InlineFragmentNode).typeCondition?.name.value);
  return conditions.find(Boolean) ?? (fields.join('_') || 'Query');
}

function answerValue(value: unknown, nodes: FieldNode[], place: Place, execution: Execution): unknown {
  if (value == null) return null;
  if (Array.isArray(value)) {
    return value.map((item, index) =>
      answerValue(item, nodes, { ...place, path: [...place.path, index] }, execution),
    );
  }
  const sets = nodes.flatMap(({ selectionSet }) => selectionSet ?? []);
  const hasFields = typeof value === 'object';
  // By its types, the gateway refuses the whole document for these.
  if (hasFields && !sets.length) throw new GraphQLError('Il faut dire quels champs sont demandés');
  if (!hasFields && sets.length) throw new GraphQLError("Cette valeur n'a pas de champs");
  return hasFields ? answerSelection(value, sets, execution, place) : value;
}

function answerField(record: object, nodes: FieldNode[], place: Place, execution: Execution): unknown {
  const { name, arguments: given } = nodes[0]!;
  try {
    if (execution.failing.includes(place.fields.join('.'))) throw new GatewayError('Service indisponible');
    const isKnown = Object.hasOwn(record, name.value);
    if (!isKnown && place.fields.length === 1) throw new GatewayError(`Champ inconnu : ${name.value}`);
    const held: unknown = isKnown ? record[name.value as keyof typeof record] : null;
    const value: unknown =
      typeof held === 'function' ? (held as Computed)(argumentsOf(given, execution)) : held;
    return answerValue(selected(value, nodes, execution), nodes, place, execution);
  } catch (error) {
    if (!(error instanceof GatewayError)) throw error;
    execution.errors.push({ message: error.message, path: place.path, extensions: error.extensions });
    return null;
  }
}

/** Answers what is asked of a record, and nothing else. A function in it answers by its arguments. */
export function answerSelection(
  record: object,
  sets: SelectionSetNode[],
  execution: Execution,
  { fields, path }: Place = { fields: [], path: [] },
): Record<string, unknown> {
  const answers = [...fieldsOf(sets, execution)].map(([answerName, nodes]) => {
    const name = nodes[0]!.name.value;
    const place = { fields: [...fields, name], path: [...path, answerName] };
    const answer =
      name === '__typename'
        ? typeOf(sets, { fields, path }, execution)
        : answerField(record, nodes, place, execution);
    return [answerName, answer] as const;
  });
  return Object.fromEntries(answers);
}
