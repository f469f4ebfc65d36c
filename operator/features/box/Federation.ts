/*
 * Keeps the remote sign-in's state, in three stages. A grant is recorded under a one-time code,
 * the code is exchanged for an access token, and the access then carries a short session with its
 * own jwt, renewed as often as needed. Ends are in milliseconds, while the two lifetimes are in
 * seconds, hence the factors of 1000.
 */
import { randomUUID } from 'node:crypto';

import type { Operator } from '../../operator';

interface Grant {
  pfsId: string;
  state: string;
}

interface Session {
  jwt: string;
  /** In milliseconds since the epoch, like every end here. */
  end: number;
}

export interface Access {
  pfsId: string;
  end: number;
  session?: Session;
}

/** Who may reach which box remotely. */
class Federation {
  /** In seconds. */
  tokenLife = 3600;
  sessionLife = 600;
  /** The sign-in page turns everybody away. */
  refusesSignIn = false;
  private readonly grants = new Map<string, Grant>();
  private readonly accesses = new Map<string, Access>();

  grant(grant: Grant): string {
    const code = randomUUID();
    this.grants.set(code, grant);
    return code;
  }

  /** A code is good once, and only for what it was given for. */
  exchange(code: string, { pfsId, state }: Grant): string | undefined {
    const grant = this.grants.get(code);
    // Deleted before the comparison, so an attempt with the wrong pfsId or state uses up the code
    // too.
    this.grants.delete(code);
    // An unknown code already fails the first comparison, so grant.state is read only on a real
    // grant.
    if (grant?.pfsId !== pfsId || grant.state !== state) return undefined;
    const token = randomUUID();
    this.accesses.set(token, { pfsId, end: Date.now() + this.tokenLife * 1000 });
    return token;
  }

  accessOf(token = ''): Access | undefined {
    const access = this.accesses.get(token);
    return access && Date.now() < access.end ? access : undefined;
  }

  accessOfJwt(jwt = ''): Access | undefined {
    // Finds the access whatever its ends say; the caller has to check it with hasSession.
    return [...this.accesses.values()].find(({ session }) => session?.jwt === jwt);
  }

  renewSession(access: Access): Session {
    // Replaces the earlier session, whose jwt then finds nothing.
    return (access.session = { jwt: randomUUID(), end: Date.now() + this.sessionLife * 1000 });
  }

  expireSessions(): void {
    // The session stays in place with an end of 0: hasSession turns false, yet a refresh, which
    // needs a session to be there, can still renew it.
    for (const { session } of this.accesses.values()) if (session) session.end = 0;
  }
}

/**
 * No access, or an access without a session, counts as ended at 0.
 */
export const hasSession = (access: Access | undefined): access is Access =>
  Date.now() < (access?.session?.end ?? 0);

const firstDay = () => new Federation();

export const federationOf = (operator: Operator): Federation => operator.remember(firstDay);
