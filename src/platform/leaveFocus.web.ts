interface Place {
  element: HTMLElement;
  /** Lists use their elements again for other rows. */
  row: string;
  /** Where the focus was left before, for an element that goes with its own window. */
  before?: Place;
}

const rowOf = (element: Element | null): string =>
  element ? `${rowOf(element.parentElement)}/${element.getAttribute('data-testid') ?? ''}` : '';

let last: Place | undefined;

/** For a window that opens. The result gives the focus back without a scroll, unless something else has it by then. */
export function leaveFocus(): () => void {
  const element = document.activeElement;
  if (!(element instanceof HTMLElement) || element === document.body) return () => {};
  const place: Place = { element, row: rowOf(element), before: last };
  last = place;
  // Else the window itself would give the focus back, and scroll there.
  element.blur();

  return () => {
    if (last === place) last = place.before;
    if (document.activeElement !== document.body) return;
    let left: Place | undefined = place;
    while (left && !left.element.isConnected) left = left.before;
    if (left && rowOf(left.element) === left.row) left.element.focus({ preventScroll: true });
  };
}
