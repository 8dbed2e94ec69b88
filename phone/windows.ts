import type { Clock } from './clock';
import type { System } from './nativeModules';
import { isModal, isOverlay, type Node, nameOf } from './tree';

/** In ms, until a window is there or gone. */
const MOVE = 100;

/** What lies under all windows. */
const PAGES = 0;

interface Window {
  node: Node;
  /** The window out of which it opens, or the pages. What an overlay draws belongs to neither. */
  holder: number | undefined;
}

interface Options {
  system: System;
  clock: Clock;
  send: (node: Node, event: string, content: object) => void;
  /** Called with what goes wrong on iPhones only. */
  tell: (fault: string) => void;
}

function windowsIn(roots: readonly Node[]): Window[] {
  const found: Window[] = [];
  function visit(node: Node, holder: Window['holder']) {
    if (isModal(node)) found.push({ node, holder });
    const inner = isModal(node) ? node.tag : isOverlay(node) ? undefined : holder;
    for (const child of node.children) visit(child, inner);
  }
  for (const root of roots) visit(root, PAGES);
  return found;
}

/**
 * Opens and closes windows as the system does. On an iPhone the pages and each window hold one window at a time, and
 * any other never appears. Told to close, a window there closes the one that it holds, and stays itself.
 */
export function createWindows({ system, clock, send, tell }: Options) {
  /** Those on the screen, by their tags. */
  const open = new Map<number, Window>();
  const closing = new Set<number>();
  const refused = new Set<number>();
  /** Why nothing can be pressed any more. */
  let block: string | undefined;

  const heldBy = (holder: Window['holder']) => [...open.values()].find((window) => window.holder === holder);

  function refusalOf({ holder }: Window): string | undefined {
    if (system !== 'ios') return undefined;
    if (holder === undefined) return 'inside an overlay';
    const beside = heldBy(holder);
    return beside && `beside "${nameOf(beside.node)}"`;
  }

  function appear(window: Window) {
    const { node, holder } = window;
    // It waits for the window in which it stands.
    if (holder && !open.has(holder)) return;
    const refusal = refusalOf(window);
    if (refusal) {
      refused.add(node.tag);
      tell(`the window "${nameOf(node)}" never appears: it opens ${refusal}`);
      return;
    }
    open.set(node.tag, window);
    clock.later(() => send(node, 'topShow', {}), MOVE);
  }

  function close({ node }: Window) {
    const above = heldBy(node.tag);
    if (above) {
      block = `the window "${nameOf(above.node)}" stands on one that closes, which stays and takes all touches`;
      tell(block);
    }
    closing.add(node.tag);
    clock.later(() => {
      if (!closing.delete(node.tag)) return;
      open.delete(node.tag);
      send(node, 'topDismiss', {});
    }, MOVE);
  }

  return {
    /** Which window takes all touches, though nobody sees it. */
    block: () => block,
    /** Called with all that is drawn, after each change. */
    follow(roots: readonly Node[]) {
      const drawn = windowsIn(roots);
      for (const window of drawn) {
        const { tag, props } = window.node;
        if (props.visible !== false) continue;
        refused.delete(tag);
        if (open.has(tag) && !closing.has(tag)) close(window);
      }
      // Windows go with their views, and the ones that they hold go first.
      const tags = new Set(drawn.map(({ node }) => node.tag));
      for (const known of [open, closing, refused]) {
        for (const tag of known.keys()) if (!tags.has(tag)) known.delete(tag);
      }
      for (const window of drawn) {
        const { tag, props } = window.node;
        if (props.visible !== false) {
          closing.delete(tag);
          if (!open.has(tag) && !refused.has(tag)) appear(window);
        }
        window.node.isRefused = refused.has(tag);
      }
    },
  };
}
