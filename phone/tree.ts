import type { Clock } from './clock';

/** A native view, as React Native's renderer asks for it. */
export interface Node {
  tag: number;
  type: string;
  props: Record<string, unknown>;
  children: Node[];
  /** What events are told to concern. */
  handle: unknown;
  /** A window that the system never shows. */
  isRefused?: boolean;
}

type EventHandler = (handle: unknown, name: string, event: object) => void;

const withProps = (node: Node, changed: object) => ({ ...node.props, ...changed });

export function textOf(node: Node): string {
  return typeof node.props.text === 'string' && node.type.endsWith('RawText')
    ? node.props.text
    : node.children.map(textOf).join('');
}

export const isField = ({ type }: Node) => type.includes('TextInput');
export const isText = (node: Node) => isField(node) || /^(RCTText|RCTParagraph|Paragraph)$/.test(node.type);
export const isModal = ({ type }: Node) => type.includes('ModalHostView');
export const isOverlay = ({ type }: Node) => type.includes('FullWindowOverlay');
export const isWindow = (node: Node) => isModal(node) || isOverlay(node);
export const isHidden = ({ props, isRefused }: Node) =>
  props.display === 'none' || props.opacity === 0 || props.visible === false || isRefused === true;

export const isControl = ({ props }: Node) =>
  /^(button|tab|link|menuitem|switch|checkbox|radio)$/.test(String(props.role ?? props.accessibilityRole));

/** Its id, its label or its text. */
export const nameOf = (node: Node) =>
  String(node.props.testID ?? node.props.accessibilityLabel ?? textOf(node)).slice(0, 60);

/** Whatever of that kind a person may see, what lies inside after what holds it. */
export function allIn(node: Node, isWanted: (node: Node) => boolean): Node[] {
  if (isHidden(node)) return [];
  return [...(isWanted(node) ? [node] : []), ...node.children.flatMap((child) => allIn(child, isWanted))];
}

const DISCRETE_PRIORITY = 2;
const DEFAULT_PRIORITY = 32;

/** The native side's view manager: it keeps what is on the screen. */
export function createTree(clock: Clock, onChange: () => void) {
  const roots = new Map<number, Node[]>();
  let handler: EventHandler = () => {};
  let priority = DEFAULT_PRIORITY;

  /** React Native draws what a person has just done before anything else. */
  function send({ handle }: Node, name: string, event: object) {
    priority = DISCRETE_PRIORITY;
    handler(handle, name, event);
    priority = DEFAULT_PRIORITY;
  }

  const manager = {
    createNode: (tag: number, type: string, _root: number, props: object | null, handle: unknown): Node => ({
      tag,
      type,
      props: { ...props },
      children: [],
      handle,
    }),
    cloneNode: (node: Node): Node => ({ ...node, children: [...node.children] }),
    cloneNodeWithNewChildren: (node: Node, children: Node[] = []): Node => ({
      ...node,
      children: [...children],
    }),
    cloneNodeWithNewProps: (node: Node, changed: object): Node => ({
      ...node,
      props: withProps(node, changed),
      children: [...node.children],
    }),
    cloneNodeWithNewChildrenAndProps: (node: Node, first: Node[] | object, second?: object): Node => ({
      ...node,
      props: withProps(node, second ?? first),
      children: Array.isArray(first) ? [...first] : [],
    }),
    createChildSet: (): Node[] => [],
    appendChild(parent: Node, child: Node) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: Node[], child: Node) => void set.push(child),
    completeRoot(root: number, set: Node[]) {
      roots.set(root, set);
      onChange();
    },
    registerEventHandler(given: EventHandler) {
      handler = given;
    },
    unstable_DefaultEventPriority: DEFAULT_PRIORITY,
    unstable_DiscreteEventPriority: DISCRETE_PRIORITY,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => priority,
    ...Object.fromEntries(
      [
        'configureNextLayoutAnimation',
        'sendAccessibilityEvent',
        'findShadowNodeByTag_DEPRECATED',
        'findNodeAtPoint',
        'compareDocumentPosition',
      ].map((name) => [name, () => null]),
    ),
  };

  /** What is drawn last lies on top: it is found first. */
  function find(isWanted: (node: Node) => unknown, nodes = [...roots.values()].flat()): Node | undefined {
    for (const node of [...nodes].reverse()) {
      if (node.isRefused) continue;
      const found = isWanted(node) ? node : find(isWanted, node.children);
      if (found) return found;
    }
    return undefined;
  }

  function touch(node: Node, phase: 'Start' | 'End' | 'Cancel') {
    const finger = { identifier: 0, target: node.tag, pageX: 5, pageY: 5, locationX: 5, locationY: 5 };
    const touches = phase === 'Start' ? [finger] : [];
    const event = { ...finger, timestamp: clock.now(), changedTouches: [finger], touches };
    send(node, `topTouch${phase}`, event);
  }

  return {
    manager,
    find,
    roots: () => [...roots.values()].flat(),
    send,
    touch,
    press(node: Node) {
      touch(node, 'Start');
      clock.later(() => touch(node, 'End'), 150);
    },
  };
}
