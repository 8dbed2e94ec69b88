export interface Waits {
  after(ms: number, action: () => void): void;
  end(): void;
}

/** The delayed steps that belong to one record: with it they are over, and no step can begin another. */
export function openWaits(): Waits {
  const timers = new Set<ReturnType<typeof setTimeout>>();
  let isOver = false;
  return {
    after(ms, action) {
      if (isOver) return;
      const timer = setTimeout(() => {
        timers.delete(timer);
        action();
      }, ms);
      timers.add(timer);
    },
    end() {
      isOver = true;
      for (const timer of timers) clearTimeout(timer);
      timers.clear();
    },
  };
}
