declare const types: unique symbol;

/** The text of an operation, which knows the types of its answer and of its variables. */
export type GraphDocument<Data = unknown, Variables = unknown> = string & {
  readonly [types]?: { data: Data; variables: Variables };
};

/**
 * Writes a document. It stays a text until it is sent: stores can hold documents, and the first screen does
 * not load GraphQL.
 *
 *     const CHECK_MAIL = graphDocument<{ checkMail: CheckedMail }, { email: string }>(`query CheckMail …`);
 */
export const graphDocument = <Data, Variables = Record<string, unknown>>(
  text: string,
): GraphDocument<Data, Variables> => text;
