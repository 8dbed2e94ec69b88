import { isPageCovered, onCover } from './backKey.web';

interface EntryState {
  /** Of the page that the entry belongs to. Others have none. */
  id?: string;
  isWindow?: boolean;
}

const present = () => history.state as EntryState | null;

/**
 * For browsers in which the way back cannot be held up. An open window gets an entry above the page's own, so that it
 * is left in place of the page; `closeWindow` is called then. The entry stays when the window closes by itself, to be
 * used again or passed over: taking it away would take time, in which the app may change the history itself. Whatever
 * the app does there counts from the page's entry.
 */
export function keepWindowEntry(closeWindow: () => void) {
  const push = history.pushState.bind(history);
  const replace = history.replaceState.bind(history);
  const go = history.go.bind(history);
  /** The entry that was left last. */
  let last = present();
  /** The app is on its way to another page's entry. */
  let isUnderWay = false;

  function add() {
    const page = present();
    if (isUnderWay || !page?.id || page.isWindow) return;
    push({ ...page, isWindow: true }, '');
    last = present();
  }
  onCover(add);

  history.pushState = (state, ...place) => {
    const isAbove = present()?.isWindow;
    isUnderWay = false;
    (isAbove ? replace : push)(state, ...place);
    last = present();
    // Another tab of the page may come up below the window.
    if (isPageCovered()) add();
  };
  history.replaceState = (state, ...place) => {
    replace(present()?.isWindow ? { ...state, isWindow: true } : state, ...place);
    last = present();
  };
  history.go = (steps = 0) => {
    isUnderWay = steps !== 0;
    go(steps < 0 && present()?.isWindow ? steps - 1 : steps);
  };

  window.addEventListener('popstate', (event) => {
    const left = last;
    last = present();
    isUnderWay = false;
    if (left?.isWindow && left.id === last?.id && !last?.isWindow) {
      event.stopImmediatePropagation();
      if (!isPageCovered()) return go(-1);
      closeWindow();
      // For the next window below, if there is one.
      add();
    } else if (isPageCovered()) add();
  });
}
