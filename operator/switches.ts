import type { JournalEntry } from './journal';

/**
 * What the operator does with the requests that a switch names:
 * slow     answers after a while
 * failing  answers with status 500
 * refusing answers with errors and without data (gateway), refuses to give tokens (sign-on), or to change a setting
 *          (home box)
 * partial  answers with errors beside the data (gateway), or gives an identity token that nobody can read
 *          (sign-on)
 * silent   never answers
 * losing   does what it is asked, and the answer is lost: status 504
 * captive  never gets the request: a public Wi-Fi answers in its place, with its own page and status 200
 * late     accepts at once, and books it after a while: whatever a feature changes within `book`
 */
const behaviours = ['slow', 'failing', 'refusing', 'partial', 'silent', 'losing', 'captive', 'late'] as const;
export type Behaviour = (typeof behaviours)[number];

declare module 'hono' {
  interface ContextVariableMap {
    /** What the switch for this request says; back ends do what is theirs to do. */
    behaviour: Behaviour | undefined;
  }
}

export interface Switch {
  /**
   * A gateway operation's name, a host, a host with the beginning of a path, which a method may precede, as in
   * "PUT mabox.kubo.example/api/wireless", or "*" for everything.
   */
  on: string;
  do: Behaviour | 'normal';
  /** How long "slow" and "late" take. */
  milliseconds?: number;
}

type Asked = Pick<JournalEntry, 'host' | 'method' | 'path' | 'operation'>;

/** Whether a request is one that a switch's `on` names. */
export const isNamedBy = (on: string, { host, method, path, operation }: Asked): boolean =>
  on === operation || `${host}${path}`.startsWith(on) || `${method} ${host}${path}`.startsWith(on);

export class Switches {
  private readonly set = new Map<string, Switch>();

  turn(change: Switch): void {
    if (change.do === 'normal') this.set.delete(change.on);
    else this.set.set(change.on, change);
  }

  reset(): void {
    this.set.clear();
  }

  /** The switch that holds for a request; the most exact one wins. */
  for(request: Asked): Switch | undefined {
    const matches = [...this.set.values()].filter(({ on }) => on === '*' || isNamedBy(on, request));
    return matches.sort(
      (a, b) =>
        Number(b.on === request.operation) - Number(a.on === request.operation) || b.on.length - a.on.length,
    )[0];
  }
}
