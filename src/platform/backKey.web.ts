const listeners: (() => void)[] = [];

/** Windows over the page answer Escape by themselves. */
const hasWindow = () => document.querySelector('[aria-modal=true]') !== null;

function answerEscape(event: KeyboardEvent) {
  if (event.key === 'Escape' && !hasWindow()) listeners.at(-1)?.();
}

/** Whether Escape would close something that lies over the page. */
export const isPageCovered = () => hasWindow() || listeners.length > 0;

/** Escape is the browser's way back. */
export function listenToBackKey(onBack: () => void): () => void {
  // Fields keep their keys to themselves, so the page has to hear them first.
  if (listeners.length === 0) document.addEventListener('keydown', answerEscape, true);
  listeners.push(onBack);
  return () => {
    listeners.splice(listeners.lastIndexOf(onBack), 1);
    if (listeners.length === 0) document.removeEventListener('keydown', answerEscape, true);
  };
}
