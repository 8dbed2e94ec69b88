/** Carries frames one way, each of them `delayMs` later than it came, and none past an earlier one. */
export class SlowLine {
  delayMs = 0;
  readonly #underway: { arrive(): void; at: number }[] = [];

  carry(arrive: () => void): void {
    if (this.delayMs === 0 && this.#underway.length === 0) {
      arrive();
      return;
    }
    this.#underway.push({ arrive, at: performance.now() + this.delayMs });
    if (this.#underway.length === 1) this.#waitForNext();
  }

  #waitForNext(): void {
    const [next] = this.#underway;
    if (!next) return;
    setTimeout(
      () => {
        next.arrive();
        this.#underway.shift();
        this.#waitForNext();
      },
      Math.max(0, next.at - performance.now()),
    ).unref();
  }
}
