import type { Clock } from './clock';
import type { System } from './nativeModules';
import { bars, type Size } from './screen';
import { allIn, type createTree, isField, type Node } from './tree';

/** The key that deletes what is selected, or else the last character. */
export const DELETE = '⌫';

/** In px, above the window's lower edge. */
export const KEYBOARD = 300;

interface KeyboardOptions {
  system: System;
  size: Size;
  clock: Clock;
  screen: Pick<ReturnType<typeof createTree>, 'send' | 'touch' | 'find'>;
  emit: (event: string, content: unknown) => void;
}

/**
 * The keyboard, and the field for which it is up. What a touch does meanwhile, React Native decides for itself: a
 * scroller that is told nothing else takes the first one away from its contents.
 */
export function createKeyboard({ system, size: { width, height }, clock, screen, emit }: KeyboardOptions) {
  let field: Node | undefined;
  /** Whether the next key replaces the whole text. Otherwise it writes at the end. */
  let isSelected = false;
  let keys = 0;
  /** Fields that asked for it when they appeared. */
  const served = new Set<number>();
  /** What a touch has reached. */
  let touched: Node | undefined;

  /** Android leaves the lower bar out of the keyboard's height, and the bars out of the room that is free without it. */
  function move(to: 'Show' | 'Hide') {
    const places = {
      ios: { Show: [height - KEYBOARD, KEYBOARD], Hide: [height, KEYBOARD] },
      android: {
        Show: [height - KEYBOARD, KEYBOARD - bars.bottom],
        Hide: [height - bars.top - bars.bottom, 0],
      },
    } as const;
    const [screenY, covered] = places[system][to];
    const endCoordinates = { screenX: 0, screenY, width, height: covered };
    for (const time of system === 'ios' ? ['Will', 'Did'] : ['Did']) {
      emit(`keyboard${time}${to}`, { duration: 0, endCoordinates });
    }
  }

  const asDrawn = (node: Node) => screen.find(({ tag }) => tag === node.tag);

  /** A field that was taken away never tells that it was left. */
  function leave() {
    if (field && asDrawn(field)) screen.send(field, 'topBlur', { target: field.tag });
    field = undefined;
  }

  function open(next: Node, isTold = false) {
    if (next.tag === field?.tag) return;
    const isUp = field !== undefined;
    leave();
    field = next;
    // An iPhone selects the text only where the app tells it to go there.
    isSelected = next.props.selectTextOnFocus === true && (isTold || system === 'android');
    screen.send(next, 'topFocus', { target: next.tag });
    if (!isUp) move('Show');
  }

  function close() {
    if (!field) return;
    leave();
    move('Hide');
  }

  return {
    open,
    close,
    isUp: () => field !== undefined,

    /** Writes in the open field, as the app has left it. */
    type(key: string) {
      const now = field && asDrawn(field);
      if (!now) throw new Error(`Nothing takes the key "${key}"`);
      const before = isSelected ? '' : String(now.props.text ?? '');
      const text = key !== DELETE ? before + key : before.slice(0, -1);
      isSelected = false;
      keys += 1;
      screen.send(now, 'topChange', { text, eventCount: keys, target: now.tag });
    },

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
      touched = undefined;
      screen.touch(node, 'Start');
      const answer = touched;
      screen.touch(node, 'Cancel');
      return answer;
    },

    /** Called by the renderer when a view begins to answer a touch, or no longer does. */
    noteTouched(node: Node, isAnswering: boolean) {
      if (isAnswering) touched = node;
    },

    /** What the app tells a view to do. */
    obey(node: Node, command: string) {
      if (command === 'focus') clock.later(() => open(node, true));
      if (command === 'blur') clock.later(() => node.tag === field?.tag && close());
    },
  };
}
