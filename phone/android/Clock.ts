interface Timer {
  at: number;
  run: () => void;
}

/** How long, in real time, the clock waits for work outside the phone before it goes on without it. */
const patience = 1000;

/** Lets every promise that can settle do so. */
const flushPromises = () => new Promise((resolve) => setImmediate(resolve));

/** The phone's time. It passes only when a walk waits, and then jumps from one timer to the next. */
export class Clock {
  now = Date.now();
  private lastId = 0;
  private readonly timers = new Map<number, Timer>();
  private readonly outsideWork: Promise<unknown>[] = [];

  after(delay: number, run: () => void): number {
    this.timers.set(++this.lastId, { at: this.now + Math.max(delay || 0, 1), run });
    return this.lastId;
  }

  cancel(id: number): void {
    this.timers.delete(id);
  }

  cancelAll(): void {
    this.timers.clear();
  }

  /** Stands still for something that takes real time, so that a busy machine causes no timeout. */
  holdFor(work: Promise<unknown>): void {
    this.outsideWork.push(work);
  }

  async pass(duration: number): Promise<void> {
    const end = this.now + duration;
    for (;;) {
      await this.settle();
      const [id, timer] = this.nextTimer() ?? [];
      if (!id || !timer || timer.at > end) break;
      this.timers.delete(id);
      this.now = timer.at;
      timer.run();
    }
    this.now = end;
  }

  private nextTimer(): [number, Timer] | undefined {
    let next: [number, Timer] | undefined;
    for (const entry of this.timers) if (!next || entry[1].at < next[1].at) next = entry;
    return next;
  }

  private async settle(): Promise<void> {
    await flushPromises();
    while (this.outsideWork.length > 0) {
      const work = Promise.allSettled(this.outsideWork.splice(0));
      await Promise.race([work, new Promise((resolve) => setTimeout(resolve, patience).unref())]);
      await flushPromises();
    }
  }
}
