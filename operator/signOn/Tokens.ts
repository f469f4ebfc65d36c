import { randomUUID } from 'node:crypto';

import type { Operator } from '../operator';

/** How long an access token is good for, in seconds. */
export const lifetime = 3600;

/** 39 characters, which is how the application's developer tools recognise an access token. */
const newToken = (kind: 'at' | 'rt') => `${kind}-${randomUUID()}`;

interface Grant {
  idPersonne: string;
  /** The refresh token that this one was issued for. */
  replaced: string;
}

/**
 * Who may come in by which token. A refresh token is spent once a token is used that was issued for it, so that a
 * response that got lost, or an application that was killed, costs nobody their session.
 */
class Tokens {
  private readonly access = new Map<string, Grant & { end: number }>();
  private readonly refresh = new Map<string, Grant>();

  /** A pair of tokens: one to ask with, one to get the next pair by. */
  issue(idPersonne: string, replaced = '') {
    const [accessToken, refreshToken] = [newToken('at'), newToken('rt')];
    this.access.set(accessToken, { idPersonne, replaced, end: Date.now() + lifetime * 1000 });
    this.refresh.set(refreshToken, { idPersonne, replaced });
    return { accessToken, refreshToken };
  }

  /** Whom a refresh token was issued to, unless it is spent. */
  holderOf(refreshToken: string): string | undefined {
    return this.use(this.refresh.get(refreshToken));
  }

  personBehind(accessToken: string): string | undefined {
    const known = this.access.get(accessToken);
    return known && Date.now() < known.end ? this.use(known) : undefined;
  }

  /** As if an hour had passed. Who comes back then has their refresh token. */
  endAccess(): void {
    this.access.clear();
  }

  private use(grant: Grant | undefined): string | undefined {
    if (grant) this.refresh.delete(grant.replaced);
    return grant?.idPersonne;
  }
}

const noTokens = () => new Tokens();
export const tokensOf = (operator: Operator): Tokens => operator.remember(noTokens);
