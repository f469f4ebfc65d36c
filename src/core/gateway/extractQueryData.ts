import { Kind, parse } from 'graphql';
import type { FieldNode, FragmentDefinitionNode, SelectionSetNode } from 'graphql';

import type { GraphDocument } from './graphDocument';

type Fragments = Map<string, FragmentDefinitionNode>;

/** The fields that are asked for, by the names of their answers. One that is asked for twice is one field. */
function fieldsOf(sets: SelectionSetNode[], fragments: Fragments, fields = new Map<string, FieldNode[]>()) {
  for (const node of sets.flatMap(({ selections }) => selections)) {
    if (node.kind === Kind.FIELD) {
      const name = (node.alias ?? node.name).value;
      fields.set(name, [...(fields.get(name) ?? []), node]);
    } else {
      const fragment = node.kind === Kind.FRAGMENT_SPREAD ? fragments.get(node.name.value) : node;
      if (fragment) fieldsOf([fragment.selectionSet], fragments, fields);
    }
  }
  return fields;
}

function select(value: unknown, sets: SelectionSetNode[], fragments: Fragments): unknown {
  if (Array.isArray(value)) return value.map((item) => select(item, sets, fragments));
  if (typeof value !== 'object' || value === null || sets.length === 0) return value;
  const record = value as Record<string, unknown>;
  const selected = [...fieldsOf(sets, fragments)].flatMap(([answerName, nodes]) => {
    const name = nodes[0]!.name.value;
    if (record[name] === undefined) return [];
    const inner = nodes.flatMap(({ selectionSet }) => selectionSet ?? []);
    return [[answerName, select(record[name], inner, fragments)]];
  });
  return Object.fromEntries(selected);
}

/**
 * What a document asks for, as far as the global data holds it; undefined when it holds none of it. A field
 * that the global request did not ask for is left out, and is no reason to ask for everything again.
 */
export function extractQueryData<Data>(
  globalData: object | undefined,
  document: GraphDocument<Data>,
): Data | undefined {
  if (!globalData) return undefined;
  const sets: SelectionSetNode[] = [];
  const fragments: Fragments = new Map();
  for (const node of parse(document).definitions) {
    if (node.kind === Kind.OPERATION_DEFINITION) sets.push(node.selectionSet);
    if (node.kind === Kind.FRAGMENT_DEFINITION) fragments.set(node.name.value, node);
  }
  const data = select(globalData, sets, fragments) as object;
  return Object.keys(data).length > 0 ? (data as Data) : undefined;
}
