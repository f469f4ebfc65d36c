import { observable, runInAction } from 'mobx';

import { tellCustomer } from '@/core/session/news';
import type { News } from '@/core/session/news';
import { packageSession } from '@/core/session/packageSession';
import { recoveryWithin } from '@/core/session/recoveries';
import type { IsLasting } from '@/core/session/SignOuts';
import { StoreStatus } from '@/core/StoreStatus';

import type { Request } from './ask';
import { judge } from './judge';
import type { SendingEnd } from './judge';
import { settle } from './settle';
import type { Tracer } from './settle';

export type SendingResult<Value> =
  | SendingEnd<Value>
  /** Nothing was sent, or the customer is elsewhere by now: the caller does nothing. */
  | { outcome: 'ignored' };

/** What a sending changes: a `Fetched`, an entry of a `FetchedByKey`, or a store that can say the same of itself. */
interface Changed {
  markStale(): void;
  /** Nothing has been read since `markStale`. */
  readonly isOutdated: boolean;
}

/** What a sending is about, and what shows whether it stands. */
export interface Followed<About = undefined> {
  /** The person, the line, the amount: it stays as it was at the press, whatever is on view later. */
  about?: About;
  changes: readonly Changed[];
  /** What shows the change too, such as notices. It is read until that succeeds, and holds nobody up. */
  alsoShownBy?: readonly Changed[];
  /** Reads all of these, as a visit does. */
  read: () => Promise<unknown>;
  /** Whether what was read shows this sending, and no other. The operator may book it later than it accepts it. */
  isBooked?: () => boolean;
}

/** How a sending is followed to its end. */
export interface Following<Value, About = undefined> extends Followed<About> {
  /** Whether the customer still looks at what they ordered from: `useIsThere()`. Otherwise the news tells them. */
  isThere?: () => boolean;
  news?: (end: SendingEnd<Value>) => News | undefined;
}

/** Where a sending stands from before its request leaves until it is settled, whatever becomes of the application. */
export interface Kept<About> {
  /** What stands there. */
  readonly sent: { about: About; isAccepted?: boolean } | undefined;
  /** By what was kept alone: the press and the next start both use it. */
  follow(about: About): Followed<About>;
  begin?(about: About): void;
  accept?(): void;
  /** Ends the last one alone. */
  refuse?(): void;
  end?(): void;
}

interface Sent<Value, About> extends Partial<Following<Value, About>> {
  isLasting: IsLasting;
}

interface SendingState<Value, About> {
  sent?: Sent<Value, About>;
  end?: SendingEnd<Value>;
  /** One before it that may stand: a refusal says nothing of that. */
  earlier?: Sent<Value, About> | undefined;
  /** What is to be read before the same can be sent again. */
  unread?: readonly Changed[] | undefined;
  isDismissed?: boolean;
  /** What was read has shown it. What happens to it later is no matter of this sending. */
  isBooked?: boolean;
  /** It was booked, or the operator has had its time for that. */
  isSettled?: boolean;
}

const idle = {};

const statuses = {
  accepted: StoreStatus.ONLINE,
  refused: StoreStatus.ERROR,
  unanswered: StoreStatus.ERROR,
};

/** Between two readings, in seconds: nine minutes in all, and one for a sending that nobody confirmed. */
const pauses = [2, 5, 10, 20, 30, 60, 120, 300];
const pausesOfUnanswered = 5;
const anHour = 3600;

/**
 * Something that pays, orders, gives, books or cancels, followed to its end. A store holds it beside what it
 * changes, or a `SendingByKey` with one for each such thing, so every screen and tab shares it:
 *
 *     const request = async () => confirmationOf(await client.query(…), (data) => data.gift);
 *     const result = await store.gifts.at(idContract).send(request, {
 *       about: { line, volume },
 *       changes: [store.volumes.at(idContract)],
 *       read: () => store.loadVolumes(client, idContract),
 *       isThere, // = useIsThere()
 *       news: ({ outcome }) => ({ title: t(`gift.${outcome}`, { line }) }),
 *     });
 *     if (result.outcome === 'accepted') navigate(…);
 *
 * - It is sent once: write its document as a `mutation`, which the client never repeats.
 * - It ends accepted, refused or unanswered, and then it may stand: see `judge.ts`. What confirms it differs from
 *   one to the next, and is read with `confirmationOf`. Before anything is sent, throw a `Refusal`.
 * - At every end, what it changes is stale at once and read again, whichever screens are left. Until then it
 *   `isChecking`, and `send` does nothing. What was read then says whether it is done, or free to try again.
 * - Who has left is told once, where they are, and `send` resolves to "ignored": nothing moves them.
 * - A sign-out drops all of it.
 * - What must not be sent twice outlives the application: see `keptAs`. The next start goes on following it.
 */
export class Sending<Value = void, About = undefined> {
  private readonly states;
  /** Whoever reads last what the sending changes goes on with it. */
  private turn = {};

  constructor(
    private readonly tracer: Tracer,
    private readonly traceName: string,
    private readonly kept?: Kept<About>,
  ) {
    this.states = observable.box<SendingState<Value, About>>(this.resume(), { deep: false });
  }

  /** OFFLINE, then LOADING, then ONLINE or ERROR. */
  get status(): StoreStatus {
    if (this.isBusy) return StoreStatus.LOADING;
    return this.end ? statuses[this.end.outcome] : StoreStatus.OFFLINE;
  }

  /** It was sent, and has not ended. */
  get isBusy(): boolean {
    return !!this.state.sent && !this.state.end;
  }

  /** It has ended, and what it changes has not been read since, or doesn't show it yet. */
  get isChecking(): boolean {
    const { end, unread } = this.state;
    return !!end && (this.isAwaited || !!unread?.some(({ isOutdated }) => isOutdated));
  }

  /** How the last one ended, never an earlier one. */
  get end(): SendingEnd<Value> | undefined {
    return this.state.isDismissed ? undefined : this.state.end;
  }

  get isAccepted(): boolean {
    return this.end?.outcome === 'accepted';
  }

  /** Refused or unanswered. */
  get hasFailed(): boolean {
    return !!this.end && !this.isAccepted;
  }

  /** No response came, or none that can be read: it may stand. */
  get isUnanswered(): boolean {
    return this.end?.outcome === 'unanswered';
  }

  /** Unanswered, and what would tell whether it stands has not been read since. */
  get isUnclear(): boolean {
    return this.isUnanswered && this.isChecking;
  }

  /**
   * No response came to it, or to one before it, and nothing that was read since shows that it stands: ask before the
   * same is paid again.
   */
  get mayStand(): boolean {
    const { isBooked, isDismissed } = this.state;
    return !!this.unanswered && !isDismissed && !isBooked && this.unanswered.isBooked?.() !== true;
  }

  /** The confirmation. */
  get value(): Value | undefined {
    return this.end?.outcome === 'accepted' ? this.end.value : undefined;
  }

  /** Why it failed: an `AnswerError` if the gateway said why. */
  get error(): unknown {
    return this.end && 'error' in this.end ? this.end.error : undefined;
  }

  get about(): About | undefined {
    return this.state.sent?.about;
  }

  /** Never rejects. The request may take several steps; the sending is busy through all of them. */
  async send(request: Request<Value>, following?: Following<Value, About>): Promise<SendingResult<Value>> {
    if (this.isBusy || this.isChecking) return { outcome: 'ignored' };
    const sent = { ...following, isLasting: packageSession.watch() };
    const earlier = this.mayStand ? this.unanswered : undefined;
    if (!earlier) this.kept?.end?.();
    this.write({ sent });
    this.kept?.begin?.(sent.about as About);
    const end = judge(await settle(request));
    if (this.state.sent !== sent) return { outcome: 'ignored' };

    if (end.outcome === 'accepted') this.kept?.accept?.();
    if (end.outcome === 'refused') this.kept?.refuse?.();
    if (end.error) this.tracer.traceError(end.error, this.traceName);
    runInAction(() => {
      this.write({ sent, end, unread: sent.changes, ...(end.outcome === 'refused' && { earlier }) });
      void this.follow(sent);
    });
    if (sent.isThere?.() !== false) return end;
    const news = sent.news?.(end);
    if (news) tellCustomer({ ...news, outcome: end.outcome });
    return { outcome: 'ignored' };
  }

  /** Reads once more what the last sending changes, as the operator may have booked it meanwhile. */
  checkAgain(): void {
    const { sent } = this.state;
    if (!sent || this.isBusy || this.isChecking) return;
    runInAction(() => {
      this.write({ ...this.state, unread: sent.changes });
      void this.follow(sent);
    });
  }

  /**
   * Forgets how the last sending ended, as when its screen opens again. What is still followed stays so, and what was
   * accepted stays accepted until it shows.
   */
  dismiss(): void {
    if (this.isBusy || this.isAwaited) return;
    if (this.isChecking || this.isMissing) this.write({ ...this.state, isDismissed: true });
    else this.reset();
  }

  /** Also drops the response to a sending that is under way. */
  reset(): void {
    this.turn = {};
    this.write(idle);
    this.kept?.end?.();
  }

  /** Where an earlier run has left it. */
  private resume(): SendingState<Value, About> {
    const { kept } = this;
    if (!kept?.sent) return idle;
    const { about, isAccepted } = kept.sent;
    const sent = { ...kept.follow(about), about, isLasting: packageSession.watch() };
    // Whoever asks for a sending may be drawing, and must not change anything.
    queueMicrotask(() => void this.follow(sent));
    return {
      sent,
      unread: sent.changes,
      end: isAccepted
        ? { outcome: 'accepted', value: undefined as Value }
        : { outcome: 'unanswered', error: new Error('The application was ended') },
    };
  }

  private get state(): SendingState<Value, About> {
    const state = this.states.get();
    return state.sent?.isLasting() === false ? idle : state;
  }

  /** It was accepted, and what was read doesn't show it yet. */
  private get isAwaited(): boolean {
    const { sent, end, isSettled } = this.state;
    return end?.outcome === 'accepted' && !isSettled && sent?.isBooked?.() === false;
  }

  /** The last one to which no response came, also if another one was refused since. */
  private get unanswered(): Sent<Value, About> | undefined {
    const { earlier, end, sent } = this.state;
    return end?.outcome === 'unanswered' ? sent : earlier;
  }

  /** No response came, and what was read doesn't show it: the operator may still book it. */
  private get isMissing(): boolean {
    return !this.state.isSettled && this.unanswered?.isBooked?.() === false;
  }

  private write(state: SendingState<Value, About>): void {
    runInAction(() => this.states.set(state));
  }

  /**
   * Reads what it changes until the sending shows there, for as long as the operator may take to book it. A visit may
   * read it meanwhile. What can't be read for so long is read as soon as there is reason to hope.
   */
  private async follow(sent: Sent<Value, About>): Promise<void> {
    const turn = (this.turn = {});
    const isFollowed = () => this.state.sent === sent && this.turn === turn;
    const isUnseen = () => this.isChecking || this.isMissing;
    const isOpen = () =>
      isFollowed() && (isUnseen() || !!sent.alsoShownBy?.some(({ isOutdated }) => isOutdated));
    for (let readings = 0; readings === 0 || isOpen(); readings += 1) {
      if (readings === 0 || isUnseen()) sent.changes?.forEach((changed) => changed.markStale());
      sent.alsoShownBy?.forEach((changed) => changed.markStale());
      if (sent.read) await settle(sent.read);
      if (!isFollowed()) return;
      const seconds = pauses[readings];
      const isSettled =
        !seconds || (readings >= pausesOfUnanswered && this.state.end?.outcome !== 'accepted');
      const unread = sent.changes?.filter(({ isOutdated }) => isOutdated);
      const isBooked = this.state.isBooked || (this.unanswered ?? sent).isBooked?.() === true;
      this.write({ ...this.state, isBooked, isSettled, unread });
      if (isOpen()) await recoveryWithin((seconds ?? anHour) * 1000);
    }
    if (!isFollowed()) return;
    this.write({ ...this.state, isSettled: true, unread: [] });
    if (!this.mayStand) this.kept?.end?.();
  }
}
