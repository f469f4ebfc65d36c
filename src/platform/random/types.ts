/** The platform's secure source of random values. */
export interface Random {
  bytes(count: number): Uint8Array;
  uuid(): string;
}
