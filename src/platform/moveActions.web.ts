const steps: Readonly<Record<string, -1 | 1>> = { ArrowUp: -1, ArrowDown: 1 };

/** The arrow keys move it. */
export const moveActions = (move: (places: -1 | 1) => void): object => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    move(step);
  },
});

/** The browser would scroll the page under the finger. */
export const dragHandle: object = { style: { touchAction: 'none' } };
