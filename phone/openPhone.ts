import { readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';
import { version as nitroVersion } from 'react-native-nitro-modules/package.json';
import { name as appName } from '../src/app/appName.json';
import { type Clock, createClock } from './clock';
import { createExpoModules, type EventEmitter } from './expoModules';
import { createFaultPlace } from './faultPlace';
import { createKeyboard } from './keyboard';
import { createNativeModules, type System } from './nativeModules';
import { createNetwork } from './network';
import { createScreen, phoneSize, type Size } from './screen';
import {
  allIn,
  isControl,
  isField,
  isHidden,
  isModal,
  isText,
  isWindow,
  type Node,
  nameOf,
  textOf,
} from './tree';

/** What this engine has and the phones' lacks. */
const LACKING = `
  for (const name of ['toSorted', 'toReversed', 'toSpliced', 'with']) delete Array.prototype[name];
  for (const name of ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'Segmenter', 'DisplayNames']) delete Intl[name];
  delete Object.groupBy;
  delete Map.groupBy;
  delete Array.fromAsync;
  delete globalThis.FinalizationRegistry;
`;

/** What the bundle lets the native side call. */
interface CallableModule {
  runApplication(name: string, parameters: object): void;
  emit(event: string, content: unknown): void;
}

/** On a sheet's cross: iPhones have no other way out of it, but to draw it down. */
const SHEET_CLOSE = /close/;

/** Besides those in windows, which are found by themselves. */
const hasOwnControl = (node: Node): boolean =>
  !isWindow(node) && !isHidden(node) && (isControl(node) || node.children.some(hasOwnControl));

type Work = (isLate: boolean) => unknown;

function createScheduler(clock: Clock) {
  const tasks = new Set<object>();
  const schedule = (task: object, work: Work) => {
    clock.later(() => {
      if (!tasks.has(task)) return;
      const rest = work(false);
      if (typeof rest === 'function') schedule(task, rest as Work);
    });
  };
  return {
    unstable_scheduleCallback(_priority: number, work: Work) {
      const task = {};
      tasks.add(task);
      schedule(task, work);
      return task;
    },
    unstable_cancelCallback: (task: object) => tasks.delete(task),
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: clock.now,
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };
}

interface PhoneOptions {
  /** The app's own code, as a release for phones holds it. */
  bundle: string;
  system: System;
  /** Of the services. */
  address: string;
  size?: Size;
  /** How long the line takes one way, in ms of the phone's own time. */
  delay?: () => number;
  clock?: Clock;
}

/** A phone without a phone: it runs the app's bundle in Node, and stands in for the native side. */
export async function openPhone({
  bundle,
  system,
  address,
  size = phoneSize,
  delay = () => 0,
  clock = createClock(),
}: PhoneOptions) {
  const network = createNetwork({ address, clock, delay });
  const problems: string[] = [];
  const screen = await createScreen({ system, clock, size, tell: (fault) => void problems.push(fault) });
  const expo = createExpoModules(network);
  const faultPlace = createFaultPlace(bundle);

  /** The rest of a message tells what may be wrong, or in which views. */
  const note = (message: string, stack?: string) =>
    void problems.push(`${message.split('\n')[0]} (${faultPlace(stack)})`);

  /** For what cannot go on: an earlier problem may be the cause. */
  const failure = (message: string) => new Error([...problems, message].join('\n'));

  const callable = new Map<string, () => CallableModule>();
  function module(name: string): CallableModule {
    const found = callable.get(name);
    if (!found) throw new Error(`The bundle has no ${name}`);
    return found();
  }
  const emit = (event: string, content: unknown) => module('RCTDeviceEventEmitter').emit(event, content);
  const keyboard = createKeyboard({ system, size, clock, screen, emit });

  const world = createContext({
    ...clock.globals,
    TextEncoder,
    atob,
    btoa,
    // React Native's motion then works without its second thread.
    process: { env: { JEST_WORKER_ID: '1' } },
    HermesInternal: { hasPromise: () => true, useEngineQueue: () => true, getRuntimeProperties: () => ({}) },
    nativeLoggingHook() {},
    nativePerformanceNow: clock.now,
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$useAlwaysAvailableJSErrorHandling: false,
    RN$registerCallableModule: (name: string, get: () => CallableModule) => callable.set(name, get),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({ Commands: {}, NativeProps: {} }),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: () => true,
    nativeRuntimeScheduler: createScheduler(clock),
    nativeFabricUIManager: {
      ...screen.manager,
      ...screen.measures,
      setIsJSResponder: keyboard.noteTouched,
      dispatchCommand(node: Node, command: string, [place]: unknown[]) {
        keyboard.obey(node, command);
        if (command.startsWith('setPage')) node.props.initialPage = place;
      },
    },
    nativeModuleProxy: createNativeModules({
      system,
      size,
      clock,
      onException: note,
      own: {
        WebSocketModule: network.sockets(emit),
        NativeDOMCxx: {
          ...screen.measures,
          getTextContent: textOf,
          getChildNodes: () => [],
          isConnected: () => true,
        },
      },
    }),
    NitroModulesProxy: {
      version: nitroVersion,
      buildType: 'release',
      hasHybridObject: () => true,
      createHybridObject: () => ({}),
      hasNativeState: () => true,
      box: (object: unknown) => object,
    },
    expo: expo.globals,
  });
  runInContext(`globalThis.global = globalThis;${LACKING}`, world);
  try {
    runInContext(readFileSync(bundle, 'utf8'), world, { filename: bundle });
    module('AppRegistry').runApplication(appName, { rootTag: 1, initialProps: {}, fabric: true });
  } catch (error) {
    const { message, stack } = error as Error;
    note(message, stack);
    throw failure('The app does not start');
  }

  /** Lets the phone's time go by, for `ms` or until `isDone`. While somebody waits for an answer it rests. */
  async function pass(ms: number, isDone = () => false): Promise<boolean> {
    const end = clock.now() + ms;
    while (!isDone()) {
      await new Promise(setImmediate);
      if (!network.isBusy() && !clock.callNext(end)) return isDone();
    }
    return true;
  }

  /** By its id, its label or its whole text. Nobody reaches what lies under a window. */
  function find(name: string) {
    const isThis = (node: Node) =>
      (isControl(node) || isText(node) || node.props.testID) && nameOf(node) === name;
    const window = windows().at(-1);
    return screen.find(isThis, window && [window]);
  }

  async function need(name: string): Promise<Node> {
    await pass(30_000, () => find(name) !== undefined);
    const node = find(name);
    if (!node) throw failure(`"${name}" does not appear`);
    return node;
  }

  async function tap(name: string) {
    const block = screen.block();
    if (block) throw failure(`"${name}" cannot be pressed: ${block}`);
    const node = await need(name);
    const field = isControl(node) ? undefined : screen.find(isField, [node]);
    screen.press(field ?? node);
    if (field) keyboard.open(field);
  }

  /** What lies over the pages, the topmost last. A message that is drawn over everything takes no touches. */
  function windows(): Node[] {
    const drawn = screen.roots().flatMap((root) => allIn(root, isWindow));
    return drawn.filter((window) => isModal(window) || window.children.some(hasOwnControl));
  }

  /** The page on top. */
  function page(): Node {
    const last = (node: Node): Node | undefined =>
      node.children.map(last).findLast(Boolean) ?? (node.type === 'RNSScreen' ? node : undefined);
    const found = screen.roots().map(last).findLast(Boolean);
    if (!found) throw new Error('No page is open');
    return found;
  }

  /** Key by key, in the field where the cursor is. */
  async function write(text: string) {
    for (const key of text) {
      keyboard.type(key);
      await pass(50);
    }
  }

  async function writeIn(field: Node, text: string) {
    keyboard.open(field);
    await write(text);
  }

  /** The page and what lies over it, the topmost last: sheets of the whole app, then windows. */
  function layers(): Node[] {
    const open = page();
    const sheets: Node[] = [];
    function visit(node: Node): boolean {
      if (node === open) return true;
      const place = node.children.findIndex(visit);
      const above = place < 0 ? [] : node.children.slice(place + 1);
      sheets.push(...above.filter(hasOwnControl));
      return place >= 0;
    }
    screen.roots().some(visit);
    return [open, ...sheets, ...windows()];
  }

  const front = () => layers().at(-1) as Node;

  return {
    system,
    /** What was thrown or logged as an error. */
    problems,
    placeOf: screen.placeOf,
    pass,
    find,
    need,
    layers,
    front,
    /** All of a kind on top. */
    all: (isWanted: (node: Node) => boolean) => allIn(front(), isWanted),
    /** The navigator adds 22 letters to it. */
    pageName: () => String(page().props.screenId).slice(0, -22),
    tap,
    async press(name: string) {
      await tap(name);
      await pass(1200);
      keyboard.follow(front());
      await pass(300);
    },
    async type(name: string, text: string) {
      const field = screen.find(isField, [await need(name)]);
      if (!field) throw new Error(`"${name}" takes no text`);
      await writeIn(field, text);
    },
    write,
    writeIn,
    /** With Android's button, or as a person does who swipes. */
    async goBack() {
      // On Android the first press only puts it away.
      keyboard.close();
      const top = front();
      const mark = screen.find(({ props }) => SHEET_CLOSE.test(String(props.testID)), [top]);
      if (isModal(top)) screen.send(top, 'topRequestClose', {});
      else if (system === 'android') emit('hardwareBackPress', null);
      else if (top !== page()) {
        if (mark) screen.press(mark);
      } else {
        const isHeld = page().props.preventNativeDismiss === true;
        screen.send(page(), isHeld ? 'topNativeDismissCancelled' : 'topDismissed', { dismissCount: 1 });
      }
      await pass(500);
    },
    openNotification(data: object) {
      const request = { identifier: 'notification', content: { data }, trigger: null };
      const emitter = expo.moduleNamed('ExpoNotificationsEmitter') as EventEmitter;
      emitter.emit('onDidReceiveNotificationResponse', { notification: { request, date: 0 } });
    },
    /** Lets somebody write there for as long as `look` takes. */
    async lookWhileIn(field: Node, look: () => void) {
      keyboard.open(field);
      await pass(300);
      look();
      keyboard.close();
      await pass(300);
    },
    keyboard,
    close: network.close,
  };
}

export type Phone = Awaited<ReturnType<typeof openPhone>>;
