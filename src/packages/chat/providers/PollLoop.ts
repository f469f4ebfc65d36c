import { Timer } from '../stores/Timer';

/** Polls again after the seconds that each poll gives, until one gives none. Never has two polls in flight. */
export class PollLoop {
  private readonly wait = new Timer(() => void this.restart());
  private inFlight?: Promise<void>;
  /** What was asked for during the poll in flight; the latest request holds. */
  private afterPoll?: 'restart' | 'stop';

  constructor(private readonly poll: () => Promise<unknown>) {}

  /** Polls at once, or as soon as the poll in flight has ended. Settles with the poll that is in flight then. */
  restart(): Promise<void> {
    this.wait.clearTimer();
    this.afterPoll = this.inFlight ? 'restart' : undefined;
    return (this.inFlight ??= this.poll().then((seconds) => this.continueAfter(seconds)));
  }

  stop(): void {
    this.wait.clearTimer();
    this.afterPoll = 'stop';
  }

  private continueAfter(seconds: unknown): void {
    this.inFlight = undefined;
    if (this.afterPoll === 'stop') return;
    if (this.afterPoll === 'restart') void this.restart();
    else if (typeof seconds === 'number' && seconds >= 0) this.wait.startTimer(seconds * 1000);
  }
}
