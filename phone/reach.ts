import type { Place } from './layout';
import { allIn, isControl, isHidden, isText, isWindow, type Node, nameOf, textOf } from './tree';

type Range = readonly [from: number, to: number];

/** The part of the window that a person can see and touch. */
export interface Area {
  across: Range;
  down: Range;
}

const EVERYWHERE: Range = [Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY];

export const isScroller = ({ type }: Node) => /ScrollView$/.test(type);
const isSideways = ({ props }: Node) => props.flexDirection === 'row';

/** Of what lies along one way, the part that shows through a frame, and so much more as it can be scrolled by. */
function through([from, to]: Range, start: number, length: number, scrolled = 0): Range {
  return [Math.max(from, start), Math.min(to, start + length) + Math.max(0, scrolled - length)];
}

/**
 * Android gives a drag to the outermost scroller that goes this way, unless an inner one asks for it: nobody could move
 * the inner ones found here.
 */
export function heldScrollers(root: Node, placeOf: (node: Node) => Place): string[] {
  const found: string[] = [];
  function visit(node: Node, around: readonly boolean[]) {
    if (isHidden(node)) return;
    const [content] = node.children;
    let ways = around;
    if (isScroller(node) && content) {
      const isAcross = /Horizontal/.test(node.type);
      const [frame, held] = [placeOf(node), placeOf(content)];
      const isLonger = isAcross ? held.width > frame.width + 1 : held.height > frame.height + 1;
      if (isLonger && around.includes(isAcross) && node.props.nestedScrollEnabled !== true)
        found.push(
          `a scroller around it takes the drags of "${allIn(content, isControl).map(nameOf).join().slice(0, 60)}"`,
        );
      // One that goes sideways takes drags even where all of it is in sight.
      if (isLonger || isAcross) ways = [...around, isAcross];
    }
    for (const child of node.children) visit(child, isWindow(child) ? [] : ways);
  }
  visit(root, []);
  return found;
}

/**
 * Where a view is drawn elsewhere than it lies, the area as it lies from there. What moves sideways, as a table's header
 * does, is moved into sight.
 */
function besideMoved({ props }: Node, { across, down }: Area): Area {
  const steps: Record<string, unknown>[] = Array.isArray(props.transform) ? props.transform : [];
  const lower = steps.reduce((sum, { translateY }) => sum + (Number(translateY) || 0), 0);
  return {
    across: steps.some((step) => 'translateX' in step) ? EVERYWHERE : across,
    down: [down[0] - lower, down[1] - lower],
  };
}

/** What is lost at a text's edge, or of the room around a control, costs nobody anything. In px. */
const TOLERANCE = 6;

/**
 * What nobody can bring into the area, however far they scroll. A phone's scroller goes no further than the
 * frame of its content; what sticks out of that stays out of reach.
 */
export function outOfReach(
  root: Node,
  placeOf: (node: Node) => Place,
  area: Area,
  isWanted = (node: Node) => isText(node) || isControl(node),
): string[] {
  const found: string[] = [];

  function visit(node: Node, shown: Area, outer = '') {
    const { across, down } = besideMoved(node, shown);
    const inside = String(node.props.testID ?? outer);
    const { x, y, width, height } = placeOf(node);
    if (isHidden(node)) return;
    if (isWanted(node) && width > 0 && height > 0 && (isControl(node) || nameOf(node).trim())) {
      const beyond = {
        left: across[0] - x,
        right: x + width - across[1],
        above: down[0] - y,
        below: y + height - down[1],
      };
      for (const [side, px] of Object.entries(beyond)) {
        if (px > TOLERANCE)
          found.push(`"${nameOf(node)}" in "${inside}" lies ${Math.round(px)} px out of reach (${side})`);
      }
    }
    if (isText(node)) return;

    const [content] = node.children;
    let inner = { across, down };
    if (isScroller(node) && content) {
      const held = placeOf(content);
      if (held.height * held.width > 0 && Math.min(width, height) < 1) {
        found.push(`what holds "${textOf(content).slice(0, 60)}" has no height`);
      }
      const sideways = isSideways(node);
      inner = {
        across: through(across, x, width, sideways ? held.width : 0),
        down: through(down, y, height, sideways ? 0 : held.height),
      };
    } else if (node.props.overflow === 'hidden') {
      inner = { across: through(across, x, width), down: through(down, y, height) };
    }
    for (const child of node.children) visit(child, isWindow(child) ? area : inner, inside);
  }
  visit(root, area);
  return found;
}
