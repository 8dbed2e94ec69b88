interface Spot {
  parent: Element;
  index: number;
}

interface Place {
  element: HTMLElement;
  /** Lists use their elements again for other rows. */
  row: string;
  /** Where it stands, from the inside out. */
  spots: readonly Spot[];
  /** Where the focus was left before, for an element that goes with its own window. */
  before?: Place;
}

const rowOf = (element: Element | null): string =>
  element ? `${rowOf(element.parentElement)}/${element.getAttribute('data-testid') ?? ''}` : '';

const spotsOf = (element: Element): Spot[] => {
  const parent = element.parentElement;
  return parent ? [{ parent, index: Array.from(parent.children).indexOf(element) }, ...spotsOf(parent)] : [];
};

const controls = 'button:enabled, input:enabled, textarea:enabled, a[href], [tabindex="0"]';

/** The first control in whatever has taken the place of something that is gone. */
function findSuccessor({ spots }: Place): HTMLElement | null {
  const spot = spots.find(({ parent }) => parent.isConnected);
  // Windows stand beside each other there.
  if (!spot || spot.parent === document.body) return null;
  return spot.parent.children[spot.index]?.querySelector<HTMLElement>(controls) ?? null;
}

const isInReach = (element: Element) => element.isConnected && !element.closest('[inert]');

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
  const place: Place = { element, row: rowOf(element), spots: spotsOf(element), before: last };
  last = place;
  // Else the window itself would give the focus back, and scroll there.
  element.blur();

  return () => {
    if (isOpenPlace(place)) last = place.before;
    let left: Place | undefined = place;
    while (left && !isInReach(left.element)) left = left.before;
    // A press beside all controls gives the focus to the page around them.
    const wanted = left ? rowOf(left.element) === left.row && left.element : findSuccessor(place);
    if (wanted && document.activeElement?.contains(wanted)) wanted.focus({ preventScroll: true });
  };
}
