import { type Node as Box, Direction, Errata, loadYoga } from 'yoga-layout/load';
import { measureText } from './letters';
import { isText, isWindow, type Node } from './tree';

/** Where a view lies in the window, in px. */
export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Setter = (box: Box, value: never) => void;

const edges = {
  Left: 0,
  Top: 1,
  Right: 2,
  Bottom: 3,
  Start: 4,
  End: 5,
  Horizontal: 6,
  Vertical: 7,
  '': 8,
  Inline: 6,
  Block: 7,
};

const sizes = [
  'Width',
  'Height',
  'MinWidth',
  'MinHeight',
  'MaxWidth',
  'MaxHeight',
  'FlexBasis',
  'Flex',
  'FlexGrow',
  'FlexShrink',
  'AspectRatio',
] as const;

const lower = (name: string) => name.charAt(0).toLowerCase() + name.slice(1);

/** In the order of the engine's own numbers. */
const aligns = 'auto flex-start center flex-end stretch baseline space-between space-around space-evenly';
const words: Record<string, [values: string, set: (box: Box, value: number) => void]> = {
  flexDirection: ['column column-reverse row row-reverse', (box, value) => box.setFlexDirection(value)],
  justifyContent: [
    'flex-start center flex-end space-between space-around space-evenly',
    (box, value) => box.setJustifyContent(value),
  ],
  alignItems: [aligns, (box, value) => box.setAlignItems(value)],
  alignSelf: [aligns, (box, value) => box.setAlignSelf(value)],
  alignContent: [aligns, (box, value) => box.setAlignContent(value)],
  flexWrap: ['nowrap wrap wrap-reverse', (box, value) => box.setFlexWrap(value)],
  position: ['static relative absolute', (box, value) => box.setPositionType(value)],
  display: ['flex none contents', (box, value) => box.setDisplay(value)],
  overflow: ['visible hidden scroll', (box, value) => box.setOverflow(value)],
};

/** How each property of a style reaches the layout engine, which is the phones' own. */
const setters: Record<string, Setter> = {
  ...Object.fromEntries(
    sizes.map((name) => [lower(name), (box: Box, value: never) => box[`set${name}`](value)]),
  ),
  ...Object.fromEntries(
    Object.entries(edges).flatMap(([name, edge]): [string, Setter][] => [
      [`margin${name}`, (box, value) => box.setMargin(edge, value)],
      [`padding${name}`, (box, value) => box.setPadding(edge, value)],
      [`border${name}Width`, (box, value) => box.setBorder(edge, value)],
      // "horizontal" is a scroller's own word.
      [edge < 6 ? lower(name) : `inset${name}`, (box, value) => box.setPosition(edge, value)],
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(words).map(([name, [values, set]]): [string, Setter] => [
      name,
      (box, value) => {
        const index = values.split(' ').indexOf(value);
        if (index >= 0) set(box, index);
      },
    ]),
  ),
  columnGap: (box, value) => void box.setGap(0, value),
  rowGap: (box, value) => void box.setGap(1, value),
  gap: (box, value) => void box.setGap(2, value),
};

const isPage = ({ type }: Node) => type === 'RNSScreenContentWrapper';

function usualSize({ type }: Node): [width: number, height: number] | undefined {
  if (type.includes('Switch')) return [51, 31];
  return /ActivityIndicator|ProgressBar/.test(type) ? [20, 20] : undefined;
}

/** Of which a phone has three to a unit. */
const toPixels = (length: number) => Math.round(length * 3) / 3;

function applyStyle(box: Box, style: Node['props']) {
  for (const [name, value] of Object.entries(style)) {
    if (typeof value === 'number' || typeof value === 'string') setters[name]?.(box, value as never);
  }
}

export async function createLayout({ width, height }: { width: number; height: number }) {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  // The engine would round again what it has already rounded, and so let views grow with each change around them.
  config.setPointScaleFactor(0);
  // React Native keeps the engine's old ways.
  config.setErrata(Errata.All);

  /** The renderer leaves a node alone for as long as nothing about it changes. */
  const boxes = new WeakMap<Node, Box>();

  function newBox(node: Node): Box {
    const box = yoga.Node.createWithConfig(config);
    const [usualWidth, usualHeight] = usualSize(node) ?? [];
    if (usualWidth) box.setWidth(usualWidth);
    if (usualHeight) box.setHeight(usualHeight);
    applyStyle(box, node.props);
    if (isWindow(node) || isPage(node)) {
      box.setPositionType(2);
      box.setPosition(0, 0);
      box.setPosition(1, 0);
      box.setWidth(isWindow(node) ? width : '100%');
      box.setHeight(isWindow(node) ? height : '100%');
    }
    if (isText(node)) {
      const measure = measureText(node);
      box.setMeasureFunc((most, mode) => measure(mode === 0 ? Number.POSITIVE_INFINITY : most));
      return box;
    }
    node.children.forEach((child, index) => {
      const inside = boxOf(child);
      inside.getParent()?.removeChild(inside);
      box.insertChild(inside, index);
    });
    return box;
  }

  function boxOf(node: Node): Box {
    const box = boxes.get(node) ?? newBox(node);
    boxes.set(node, box);
    return box;
  }

  /** What an animation moves, it moves without the renderer. */
  function restyle(node: Node, style: Node['props']) {
    Object.assign(node.props, style);
    applyStyle(boxOf(node), style);
  }

  /** Where every view of the tree lies now. */
  function layOut(roots: Node[]): Map<number, Place> {
    const places = new Map<number, Place>();
    function place(node: Node, left: number, top: number) {
      const box = boxOf(node);
      const x = isWindow(node) ? 0 : left + box.getComputedLeft();
      const y = isWindow(node) ? 0 : top + box.getComputedTop();
      const [width, height] = [box.getComputedWidth(), box.getComputedHeight()];
      places.set(node.tag, {
        x: toPixels(x),
        y: toPixels(y),
        width: toPixels(x + width) - toPixels(x),
        height: toPixels(y + height) - toPixels(y),
      });
      if (!isText(node)) for (const child of node.children) place(child, x, y);
    }
    for (const root of roots) {
      boxOf(root).calculateLayout(width, height, Direction.LTR);
      place(root, 0, 0);
    }
    return places;
  }

  return { layOut, restyle };
}
