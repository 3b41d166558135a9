/** The sandbox's time. It runs like a real clock, from wherever a test has set it. */
export class Clock {
  private ahead = 0;
  /** What lies before it was not lived here, but is made up. */
  startedAt = Date.now();

  now(): number {
    return Date.now() + this.ahead;
  }
  seconds(): number {
    return Math.floor(this.now() / 1000);
  }
  set(time: number | string | Date) {
    this.ahead = new Date(time).getTime() - Date.now();
    this.startedAt = this.now();
  }
  advance(milliseconds: number) {
    this.ahead += milliseconds;
  }
}
