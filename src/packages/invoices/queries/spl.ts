/**
 * The gateway's language for what to keep of a list. Values come from answers and from the customer, so each is
 * quoted here, once for the expression and once for the document around it.
 */
const quote = (value: string): string => `'${value.replaceAll("'", "''")}'`;

const join = (operands: string[], word: string): string => operands.filter(Boolean).join(` ${word} `);

/** The field is one of the values. */
export const includes = (field: string, values: string[]): string =>
  `${field} IN [${values.map(quote).join(',')}]`;

/** An entry of the list has this value. */
export const includesMap = (value: string, list: string, field: string): string =>
  `${list}.${field} = ${quote(value)}`;

/** The date lies in this year, as it is in Paris: an hour ahead of UTC when it begins. */
export function range(field: string, year: number): string {
  const startOf = (begun: number) => quote(new Date(Date.UTC(begun, 0, 1, -1)).toISOString());
  return `${field} >= ${startOf(year)} AND ${field} < ${startOf(year + 1)}`;
}

export const isolate = (expression: string): string => `(${expression})`;

export const and = (...operands: string[]): string => join(operands, 'AND');

export const or = (...operands: string[]): string => join(operands, 'OR');

/** The directive that applies an expression; none when there is nothing to apply. */
export const createQuery = (expression: string): string =>
  expression ? `@SPL(query: ${JSON.stringify(expression)})` : '';
