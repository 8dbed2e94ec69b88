/** Whose clock and timers an event belongs to; null stands for the server. */
export interface Device {
  /** How far its clock runs ahead of the server's, in ms. */
  lead: number;
  /** Until then its timers rest, and what the network brings waits. */
  asleepUntil: number;
}

interface Event {
  at: number;
  order: number;
  owner: Device | null;
  run(): void;
  isCancelled: boolean;
}

/** Events by time, and in the order of their making where that is the same. */
class Queue {
  readonly #heap: Event[] = [];

  push(event: Event): void {
    const heap = this.#heap;
    let place = heap.push(event) - 1;
    while (place > 0) {
      const parent = (place - 1) >> 1;
      const above = heap[parent];
      if (!above || !isBefore(event, above)) break;
      heap[place] = above;
      place = parent;
    }
    heap[place] = event;
  }

  pop(): Event | undefined {
    const heap = this.#heap;
    const first = heap[0];
    const moved = heap.pop();
    if (!moved || heap.length === 0) return first;
    let place = 0;
    for (;;) {
      const [left, right] = [heap[2 * place + 1], heap[2 * place + 2]];
      const isRight = left && right && isBefore(right, left);
      const smaller = isRight ? right : left;
      if (!smaller || !isBefore(smaller, moved)) break;
      heap[place] = smaller;
      place = 2 * place + (isRight ? 2 : 1);
    }
    heap[place] = moved;
    return first;
  }
}

const isBefore = (one: Event, other: Event) =>
  one.at < other.at || (one.at === other.at && one.order < other.order);

const start = Date.UTC(2031, 8, 14, 18);

/**
 * Takes the place of this process's clocks and timers. Nothing waits: the next event begins as soon as all that the
 * last one has set off is done, so an hour passes in a second, and always in the same way. Each event belongs to a
 * device, whose clock it reads, and so do the timers that it sets.
 */
export function takeOverTime(random: () => number) {
  const { Date: RealDate, performance, setTimeout, clearTimeout, setInterval, clearInterval } = globalThis;
  const { random: realRandom } = Math;
  const queue = new Queue();
  let now = start;
  let order = 0;
  let current: Device | null = null;
  const errors: unknown[] = [];

  function at(time: number, owner: Device | null, run: () => void): Event {
    order += 1;
    const event = { at: time, order, owner, run, isCancelled: false };
    queue.push(event);
    return event;
  }

  const deviceTime = () => now + Math.round(current?.lead ?? 0);

  class VirtualDate extends RealDate {
    constructor(...parts: [] | [number]) {
      super(...((parts.length > 0 ? parts : [deviceTime()]) as [number]));
    }
    static override now = deviceTime;
  }

  /** As Node gives them: a process may end without them. */
  const handle = (cancel: () => void) => ({ cancel, ref: () => {}, unref: () => {} });
  type Handle = ReturnType<typeof handle>;
  const clear = (timer?: Handle | null) => timer?.cancel();

  function once(run: (...values: unknown[]) => void, ms = 0, ...values: unknown[]): Handle {
    const event = at(now + Math.max(0, Number(ms) || 0), current, () => run(...values));
    return handle(() => {
      event.isCancelled = true;
    });
  }

  function repeatedly(run: (...values: unknown[]) => void, ms = 0, ...values: unknown[]): Handle {
    let timer: Handle;
    const next = () => {
      timer = once(
        () => {
          next();
          run(...values);
        },
        Math.max(1, ms),
      );
    };
    next();
    return handle(() => timer.cancel());
  }

  Object.assign(globalThis, {
    Date: VirtualDate,
    performance: { now: () => now - start },
    setTimeout: once,
    clearTimeout: clear,
    setInterval: repeatedly,
    clearInterval: clear,
  });
  Math.random = random;

  return {
    errors,
    /** Server time, in ms. */
    now: () => now,
    /** In ms since the beginning. */
    elapsed: () => now - start,
    current: () => current,
    after: (ms: number, owner: Device | null, run: () => void) => void at(now + ms, owner, run),
    /** Lets time pass until the condition holds; false when so many ms went by without it. */
    async pass(ms: number, isDone: () => boolean = () => false): Promise<boolean> {
      const end = now + ms;
      while (!isDone()) {
        const event = queue.pop();
        if (!event || event.at > end) {
          if (event) queue.push(event);
          now = end;
          return false;
        }
        if (event.isCancelled) continue;
        if (event.owner && event.owner.asleepUntil > event.at) {
          event.at = event.owner.asleepUntil;
          queue.push(event);
          continue;
        }
        now = event.at;
        current = event.owner;
        try {
          event.run();
        } catch (error) {
          errors.push(error);
        }
        // By then every promise that could be settled is.
        await new Promise(setImmediate);
        current = null;
      }
      return true;
    },
    giveBack(): void {
      Object.assign(globalThis, {
        Date: RealDate,
        performance,
        setTimeout,
        clearTimeout,
        setInterval,
        clearInterval,
      });
      Math.random = realRandom;
    },
  };
}

export type VirtualTime = ReturnType<typeof takeOverTime>;
