import type { Clock } from './clock';
import { createLayout, type Place } from './layout';
import type { System } from './nativeModules';
import { createTree, isModal, type Node } from './tree';
import { createWindows } from './windows';

export interface Size {
  width: number;
  height: number;
}

/** Of most phones. */
export const phoneSize: Size = { width: 390, height: 844 };

/** What the system's bars cover, with a camera in the upper one and the three buttons that many Android phones have. */
export const bars = { top: 45, bottom: 48 };

const nowhere: Place = { x: 0, y: 0, width: 0, height: 0 };

interface ScreenOptions {
  system: System;
  clock: Clock;
  size: Size;
  /** Called with what the system refuses in silence. */
  tell: (fault: string) => void;
}

/** A motion is handed over in place of the value that it has reached. */
const reached = (value: unknown) =>
  typeof value === 'object' && value !== null && 'onFrame' in value && 'current' in value
    ? value.current
    : value;

/** Whether a view lies outside all windows. */
const isOnPages = (nodes: readonly Node[], tag: number): boolean =>
  nodes.some((node) => node.tag === tag || (!isModal(node) && isOnPages(node.children, tag)));

/** The tree of views, laid out anew a frame after each change. */
export async function createScreen({ system, clock, size, tell }: ScreenOptions) {
  const { layOut, restyle } = await createLayout(size);
  let places = new Map<number, Place>();
  /** What the views were told last. */
  let told = places;
  let isStale = false;
  let isDue = false;
  const tree = createTree(clock, () => {
    windows.follow(tree.roots());
    layLater();
  });
  const windows = createWindows({ system, clock, send: tree.send, tell });

  /** The renderer may measure what it has only just made. */
  function placeOf({ tag }: Node): Place {
    if (isStale) places = layOut(tree.roots());
    isStale = false;
    return places.get(tag) ?? nowhere;
  }

  function layLater() {
    isStale = true;
    if (!isDue) clock.later(tellMoved, 16);
    isDue = true;
  }

  /** Tells the views whose place has changed. */
  function tellMoved() {
    isDue = false;
    const before = told;
    const moved: [Node, Place][] = [];
    function visit(node: Node, parent: Place) {
      const old = before.get(node.tag);
      const place = placeOf(node);
      const isSame = old && Object.entries(place).every(([side, px]) => old[side as keyof Place] === px);
      if (!isSame) moved.push([node, { ...place, x: place.x - parent.x, y: place.y - parent.y }]);
      for (const child of node.children) visit(child, place);
    }
    for (const root of tree.roots()) visit(root, nowhere);
    told = places;
    for (const [node, place] of moved) tellPlace(node, place);
  }

  /** `place` is the one inside its parent, as the phones tell it. */
  function tellPlace(node: Node, place: Place) {
    if (node.type === 'RNCSafeAreaProvider') {
      const insets = { ...bars, left: 0, right: 0 };
      tree.send(node, 'topInsetsChange', { insets, frame: { x: 0, y: 0, ...size } });
    }
    if (node.props.onLayout) tree.send(node, 'topLayout', { layout: place });
  }

  type Tell = (...px: number[]) => void;
  const measures = {
    measure(node: Node, tell: Tell) {
      const { x, y, width, height } = placeOf(node);
      tell(0, 0, width, height, x, y);
    },
    /** Android counts from below its status bar, but in windows. */
    measureInWindow(node: Node, tell: Tell) {
      const { x, y, width, height } = placeOf(node);
      const above = system === 'android' && isOnPages(tree.roots(), node.tag) ? bars.top : 0;
      tell(x, y - above, width, height);
    },
    measureLayout(node: Node, relative: Node, _fail: unknown, tell: Tell) {
      const { x, y, width, height } = placeOf(node);
      tell(x - placeOf(relative).x, y - placeOf(relative).y, width, height);
    },
    getBoundingClientRect(node: Node) {
      const { x, y, width, height } = placeOf(node);
      return [x, y, width, height];
    },
    setNativeProps(node: Node, style: Node['props']) {
      restyle(node, Object.fromEntries(Object.entries(style).map(([name, value]) => [name, reached(value)])));
      layLater();
    },
  };

  return { ...tree, placeOf, measures, block: windows.block };
}
