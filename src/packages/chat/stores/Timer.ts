/** Runs its action once, at the end of the latest duration. */
export class Timer {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(private readonly func: () => void) {}

  get isPending(): boolean {
    return this.timer !== undefined;
  }

  startTimer(milliseconds: number): void {
    this.clearTimer();
    this.timer = setTimeout(() => {
      this.timer = undefined;
      this.func();
    }, milliseconds);
  }

  clearTimer(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
  }
}
