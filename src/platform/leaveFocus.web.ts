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

function isOpenPlace(place: Place): boolean {
  let open = last;
  while (open && open !== place) open = open.before;
  return open === place;
}

/** For a window that opens. The result gives the focus back without a scroll, unless something else has it by then. */
export function leaveFocus(): () => void {
  const element = document.activeElement;
  if (!(element instanceof HTMLElement) || element === document.body) return () => {};
  const place: Place = { element, row: rowOf(element), before: last };
  last = place;
  // Else the window itself would give the focus back, and scroll there.
  element.blur();

  return () => {
    if (isOpenPlace(place)) last = place.before;
    let left: Place | undefined = place;
    while (left && !left.element.isConnected) left = left.before;
    // A press beside all controls gives the focus to the page around them.
    if (!left || !document.activeElement?.contains(left.element)) return;
    if (rowOf(left.element) === left.row) left.element.focus({ preventScroll: true });
  };
}
