const listeners: (() => void)[] = [];

/** Windows over the page answer Escape by themselves. What a covered page waits for is none. */
const hasWindow = () => document.querySelector('[aria-modal=true]:not([inert] *)') !== null;

function answerEscape(event: KeyboardEvent) {
  if (event.key === 'Escape' && !hasWindow()) listeners.at(-1)?.();
}

/** Whether Escape would close something that lies over the page. */
export const isPageCovered = () => hasWindow() || listeners.length > 0;

const coverListeners = new Set<() => void>();

function tellCover() {
  if (isPageCovered()) for (const listener of coverListeners) listener();
}

/** Calls back when something has come up over the page, and perhaps again while it is there. */
export function onCover(listener: () => void) {
  // Each window takes the focus.
  if (coverListeners.size === 0) document.addEventListener('focusin', tellCover);
  coverListeners.add(listener);
}

/** Escape is the browser's way back. */
export function listenToBackKey(onBack: () => void): () => void {
  // Fields keep their keys to themselves, so the page has to hear them first.
  if (listeners.length === 0) document.addEventListener('keydown', answerEscape, true);
  listeners.push(onBack);
  tellCover();
  return () => {
    listeners.splice(listeners.lastIndexOf(onBack), 1);
    if (listeners.length === 0) document.removeEventListener('keydown', answerEscape, true);
  };
}
