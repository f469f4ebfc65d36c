/** Why a field has no answer. */
export class GatewayError extends Error {
  constructor(
    message: string,
    readonly extensions: Record<string, unknown> = { classification: 'DataFetchingException' },
  ) {
    super(message);
  }
}
