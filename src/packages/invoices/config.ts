/** What holds until the application hands over its own. */
export const config = {
  host: 'https://sandbox.valmorin.example/ap2',
  /** From this day on, the operator knows which invoices of boxes are paid. */
  migrationDate: '2019-03-10',
};

export const clientConfig = {
  /** The version of the graph that the package's requests are written for. */
  headers: { 'X-Graphql-Scope': 'TARN_CARE@0.0.46' },
};
