import { createHash, randomBytes } from 'node:crypto';

import type { Operator } from '../operator';

interface Grant {
  idPersonne: string;
  challenge: string;
  end: number;
}

const lifetime = 60_000;

const challengeOf = (verifier: string) => createHash('sha256').update(verifier).digest('base64url');

/** The codes that a browser brings back to the application. */
class Codes {
  private readonly grants = new Map<string, Grant>();

  issue(idPersonne: string, challenge: string): string {
    const code = randomBytes(24).toString('base64url');
    this.grants.set(code, { idPersonne, challenge, end: Date.now() + lifetime });
    return code;
  }

  /**
   * Whom a code was issued for, when the verifier shows that it comes back to whoever asked for it. A code
   * counts once, even if the verifier is wrong.
   */
  redeem(code: string, verifier: string): string | undefined {
    const grant = this.grants.get(code);
    this.grants.delete(code);
    const isGood = grant && Date.now() < grant.end && challengeOf(verifier) === grant.challenge;
    return isGood ? grant.idPersonne : undefined;
  }
}

const noCodes = () => new Codes();
export const codesOf = (operator: Operator): Codes => operator.remember(noCodes);
