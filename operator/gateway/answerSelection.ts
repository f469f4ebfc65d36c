import {
  getDirectiveValues,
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

/** A record that is answered whole: the graph doesn't know its fields, so none can be asked for. */
export class WholeRecord {
  constructor(readonly value: object) {}
}

/** What holds for a whole request. */
export interface Question {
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

const isWanted = (node: SelectionNode, { variables }: Question) =>
  getDirectiveValues(GraphQLSkipDirective, node, variables)?.if !== true &&
  getDirectiveValues(GraphQLIncludeDirective, node, variables)?.if !== false;

const fragmentOf = (node: Exclude<SelectionNode, FieldNode>, { fragments }: Question) =>
  node.kind === Kind.INLINE_FRAGMENT ? node : fragments[node.name.value]!;

/** The fields that are asked for, by the names of their answers. One that is asked for twice is one field. */
function fieldsOf(sets: SelectionSetNode[], question: Question, fields = new Map<string, FieldNode[]>()) {
  for (const node of sets.flatMap(({ selections }) => selections)) {
    if (!isWanted(node, question)) continue;
    if (node.kind === Kind.FIELD) {
      const name = (node.alias ?? node.name).value;
      fields.set(name, [...(fields.get(name) ?? []), node]);
    } else fieldsOf([fragmentOf(node, question).selectionSet], question, fields);
  }
  return fields;
}

const argumentsOf = (nodes: readonly ArgumentNode[] = [], { variables }: Question): Arguments =>
  Object.fromEntries(nodes.map(({ name, value }) => [name.value, valueFromASTUntyped(value, variables)]));

const selected = (value: unknown, nodes: FieldNode[], question: Question): unknown =>
  applyToList(value, {
    directives: nodes.flatMap(({ directives = [] }) => directives),
    argumentsOf: (directive) => argumentsOf(directive.arguments, question),
    variables: question.sent,
  });

/** A record has no type here: a fragment on it names one, and otherwise its place does. */
function typeOf(sets: SelectionSetNode[], { fields }: Place, question: Question): string {
  const conditions = sets
    .flatMap(({ selections }) => selections)
    .filter((node) => node.kind !== Kind.FIELD)
    .map((node) => (fragmentOf(node, question) as InlineFragmentNode).typeCondition?.name.value);
  return conditions.find(Boolean) ?? (fields.join('_') || 'Query');
}

function answerValue(value: unknown, nodes: FieldNode[], place: Place, question: Question): unknown {
  if (value == null) return null;
  if (Array.isArray(value)) {
    return value.map((item, index) =>
      answerValue(item, nodes, { ...place, path: [...place.path, index] }, question),
    );
  }
  const sets = nodes.flatMap(({ selectionSet }) => selectionSet ?? []);
  const isWhole = value instanceof WholeRecord;
  const hasFields = typeof value === 'object' && !isWhole;
  if (hasFields && !sets.length) throw new GatewayError('Il faut dire quels champs sont demandés');
  if (!hasFields && sets.length) throw new GatewayError("Cette valeur n'a pas de champs");
  if (isWhole) return value.value;
  return hasFields ? answerSelection(value, sets, question, place) : value;
}

function answerField(record: object, nodes: FieldNode[], place: Place, question: Question): unknown {
  const { name, arguments: given } = nodes[0]!;
  try {
    if (question.failing.includes(place.fields.join('.'))) throw new GatewayError('Service indisponible');
    const isKnown = Object.hasOwn(record, name.value);
    if (!isKnown && place.fields.length === 1) throw new GatewayError(`Champ inconnu : ${name.value}`);
    const held: unknown = isKnown ? record[name.value as keyof typeof record] : null;
    const value: unknown =
      typeof held === 'function' ? (held as Computed)(argumentsOf(given, question)) : held;
    return answerValue(selected(value, nodes, question), nodes, place, question);
  } catch (error) {
    if (!(error instanceof GatewayError)) throw error;
    question.errors.push({ message: error.message, path: place.path, extensions: error.extensions });
    return null;
  }
}

/** Answers what is asked of a record, and nothing else. A function in it answers by its arguments. */
export function answerSelection(
  record: object,
  sets: SelectionSetNode[],
  question: Question,
  { fields, path }: Place = { fields: [], path: [] },
): Record<string, unknown> {
  const answers = [...fieldsOf(sets, question)].map(([answerName, nodes]) => {
    const name = nodes[0]!.name.value;
    const place = { fields: [...fields, name], path: [...path, answerName] };
    const answer =
      name === '__typename'
        ? typeOf(sets, { fields, path }, question)
        : answerField(record, nodes, place, question);
    return [answerName, answer] as const;
  });
  return Object.fromEntries(answers);
}
