import type { System } from './nativeModules';
import type { Size } from './screen';
import { allIn, isField, type Node } from './tree';

/** In px, above the window's lower edge. */
export const KEYBOARD = 300;

interface KeyboardOptions {
  system: System;
  size: Size;
  later: (call: () => void) => void;
  send: (node: Node, name: string, event: object) => void;
  emit: (event: string, content: unknown) => void;
}

/**
 * The keyboard, and the field for which it is up. What a touch does meanwhile, React Native decides for itself: a
 * scroller that is told nothing else takes the first one away from its contents.
 */
export function createKeyboard({ system, size: { width, height }, later, send, emit }: KeyboardOptions) {
  let field: Node | undefined;
  /** Fields that asked for it when they appeared. */
  const served = new Set<number>();
  /** What a touch has reached. */
  let touched: Node | undefined;

  function move(covered: number) {
    const endCoordinates = { screenX: 0, screenY: height - covered, width, height: covered };
    for (const time of system === 'ios' ? ['Will', 'Did'] : ['Did']) {
      emit(`keyboard${time}${covered > 0 ? 'Show' : 'Hide'}`, { duration: 0, endCoordinates });
    }
  }

  function leave() {
    if (field) send(field, 'topBlur', { target: field.tag });
    field = undefined;
  }

  function open(next: Node) {
    if (next.tag === field?.tag) return;
    const isUp = field !== undefined;
    leave();
    field = next;
    send(next, 'topFocus', { target: next.tag });
    if (!isUp) move(KEYBOARD);
  }

  function close() {
    if (!field) return;
    leave();
    move(0);
  }

  return {
    open,
    close,
    isUp: () => field !== undefined,

    /** Another page or window takes it away, and a field there may ask for it. */
    follow(front: Node) {
      const fields = allIn(front, isField);
      if (!fields.some(({ tag }) => tag === field?.tag)) close();
      const eager = fields.find(({ tag, props }) => props.autoFocus === true && !served.has(tag));
      if (!eager) return;
      served.add(eager.tag);
      open(eager);
    },

    /** Which view answers a touch there. It is taken back before it counts as a press. */
    answering(node: Node): Node | undefined {
      const touch = { identifier: 0, target: node.tag, pageX: 5, pageY: 5, locationX: 5, locationY: 5 };
      const event = { ...touch, timestamp: 0, changedTouches: [touch] };
      touched = undefined;
      send(node, 'topTouchStart', { ...event, touches: [touch] });
      const answer = touched;
      send(node, 'topTouchCancel', { ...event, touches: [] });
      return answer;
    },

    /** What the renderer asks of the native side. */
    manager: {
      dispatchCommand(node: Node, command: string) {
        if (command === 'focus') later(() => open(node));
        if (command === 'blur' && node.tag === field?.tag) later(close);
      },
      setIsJSResponder(node: Node, isResponder: boolean) {
        if (isResponder) touched = node;
      },
    },
  };
}
