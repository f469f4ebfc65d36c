import { randomUUID } from 'node:crypto';

import type { Operator } from '../operator';

/** How long an access token is good for, in seconds. */
export const lifetime = 3600;

/** 39 characters, which is how the application's developer tools recognise an access token. */
const newToken = (kind: 'at' | 'rt') => `${kind}-${randomUUID()}`;

/** Who may come in by which token. */
export class Tokens {
  private readonly access = new Map<string, { idPersonne: string; end: number }>();
  private readonly refresh = new Map<string, string>();

  /** A pair of tokens: one to ask with, one to get the next pair by. */
  issue(idPersonne: string) {
    const [accessToken, refreshToken] = [newToken('at'), newToken('rt')];
    this.access.set(accessToken, { idPersonne, end: Date.now() + lifetime * 1000 });
    this.refresh.set(refreshToken, idPersonne);
    return { accessToken, refreshToken };
  }

  /** Whom a refresh token was issued to; it is spent by that. */
  spend(refreshToken: string): string | undefined {
    const idPersonne = this.refresh.get(refreshToken);
    this.refresh.delete(refreshToken);
    return idPersonne;
  }

  personBehind(accessToken: string): string | undefined {
    const known = this.access.get(accessToken);
    return known && Date.now() < known.end ? known.idPersonne : undefined;
  }
}

const noTokens = () => new Tokens();
export const tokensOf = (operator: Operator): Tokens => operator.remember(noTokens);
