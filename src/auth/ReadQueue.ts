type Job = () => Promise<void>;

/** Reads one after the other, in the order in which they were asked for. */
export class ReadQueue {
  private waiting: { run: Job; drop: () => void }[] = [];
  private running: Promise<void> | undefined;

  /** The answer of `read`, which must not reject; false when the read was dropped before its turn. */
  ask<Answer>(read: () => Promise<Answer>): Promise<Answer | false> {
    return new Promise((resolve) => {
      this.waiting.push({ run: async () => resolve(await read()), drop: () => resolve(false) });
      this.runNext();
    });
  }

  /** Drops those that wait. One that runs ends by itself, and holds up none that is asked for now. */
  clear(): void {
    for (const { drop } of this.waiting.splice(0)) drop();
    this.running = undefined;
  }

  private runNext(): void {
    if (this.running) return;
    const job = this.waiting.shift();
    if (!job) return;
    const running = job.run().finally(() => {
      if (this.running !== running) return;
      this.running = undefined;
      this.runNext();
    });
    this.running = running;
  }
}
