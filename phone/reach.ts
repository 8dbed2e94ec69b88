import type { Place } from './layout';
import { type Node, textOf } from './tree';

interface Covered {
  name: string;
  /** How far it stays below the limit, in px. */
  by: number;
}

const isScroller = ({ type }: Node) => /ScrollView$/.test(type);

const nameOf = (node: Node) => String(node.props.testID ?? node.props.accessibilityLabel ?? textOf(node));

/** Which of the wanted views keep their lower edge below `limit`, however far the person scrolls. */
export function coveredViews(
  root: Node,
  placeOf: (node: Node) => Place,
  limit: number,
  isWanted: (node: Node) => boolean,
): Covered[] {
  const covered: Covered[] = [];
  function visit(node: Node, scrollable: number) {
    const { y, height, width } = placeOf(node);
    const { props, children } = node;
    if (props.pointerEvents === 'none' || props.display === 'none' || props.opacity === 0) return;
    const by = Math.round(y + height - scrollable - limit);
    if (isWanted(node) && width > 0 && height > 0 && by > 0) covered.push({ name: nameOf(node), by });
    const content = isScroller(node) && props.horizontal !== true ? children[0] : undefined;
    const inside = content ? Math.max(0, placeOf(content).height - height) : 0;
    for (const child of children) visit(child, scrollable + inside);
  }
  visit(root, 0);
  return covered;
}
