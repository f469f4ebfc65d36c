import { randomInt, randomUUID } from 'node:crypto';

import type { Operator } from '../../operator';
import type { Customer } from '../../people/Customer';
import { coordinatesOf } from '../../people/identifiers';
import type { Means } from '../../people/identifiers';
import { perCustomer } from '../Feature';

const lifetime = 10 * 60_000;
const mostAttempts = 5;
const messagesHost = 'messages.valmorin.example';

/** A person's way back into their account by a one-time code. */
interface Challenge {
  /** Stands in the address that sends another code. */
  id: string;
  sent?: { code: string; end: number; attempts: number };
  /** The code that was traded for a token, and that entitles to one order. */
  verified?: string;
}

export const challengeOf = perCustomer((): Challenge => ({ id: randomUUID() }));

/** Replaces the person's code. No message can leave this machine, so it goes into the journal. */
export function sendCode(operator: Operator, customer: Customer, means: Means): void {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  Object.assign(challengeOf(customer), {
    sent: { code, end: Date.now() + lifetime, attempts: 0 },
    verified: undefined,
  });
  operator.journal.push({
    host: messagesHost,
    method: 'POST',
    path: `/${means.toLowerCase()}`,
    query: { to: coordinatesOf(customer)[means] ?? '', code },
    headers: {},
    body: `Votre code Valmorin : ${code}`,
    status: 200,
  });
}

/** A code is good once, for ten minutes, and not after five wrong ones. */
export function redeemCode(customer: Customer, code: string | undefined): boolean {
  const challenge = challengeOf(customer);
  const { sent } = challenge;
  if (!sent) return false;
  sent.attempts += 1;
  if (code !== sent.code || sent.attempts > mostAttempts || Date.now() > sent.end) return false;
  Object.assign(challenge, { sent: undefined, verified: code });
  return true;
}

/** The code of the last message, as its reader would type it. */
export const lastCode = ({ journal }: Operator): string =>
  journal.findLast(({ host }) => host === messagesHost)?.query.code ?? '';
