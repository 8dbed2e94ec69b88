import type { Clock } from './clock';
import type { Size } from './screen';

export type System = 'android' | 'ios';

interface ModuleOptions {
  system: System;
  size: Size;
  clock: Clock;
  onException: (message: string, stack?: string) => void;
  /** Modules that answer for themselves. */
  own: Record<string, object>;
}

interface Exception {
  message: string;
  extraData?: { rawStack?: string };
}

const platforms = {
  android: { Version: 35, Release: '15', Model: 'phone', Brand: 'maker', uiMode: 'normal' },
  ios: { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone', forceTouchAvailable: false },
};

/** The flags that every phone sets; the others keep React Native's own defaults. */
const flags = 'enableBridgelessArchitecture enableFabricRenderer useFabricInterop useTurboModules'.split(' ');

const absent =
  /^(Expo|EX|DevMenu|RNHapticFeedback|NativeUnimoduleProxy|Pulsar|PlatformLocalStorage|RNC_AsyncSQLite|RNEdgeToEdge|RNVectorIcons|JSCHeapCapture|Native(PerformanceObserver|IntersectionObserver|MutationObserver)Cxx)/;

function storage(clock: Clock) {
  const values = new Map<string, string>();
  type Answer = (error: null, result?: unknown) => void;
  const answer = (tell: Answer, result?: unknown) => clock.later(() => tell(null, result), 1);
  return {
    multiGet: (keys: string[], tell: Answer) =>
      answer(
        tell,
        keys.map((key) => [key, values.get(key) ?? null]),
      ),
    multiSet(entries: [string, string][], tell: Answer) {
      for (const [key, value] of entries) values.set(key, value);
      answer(tell);
    },
    multiRemove(keys: string[], tell: Answer) {
      for (const key of keys) values.delete(key);
      answer(tell);
    },
    getAllKeys: (tell: Answer) => answer(tell, [...values.keys()]),
  };
}

/** React Native's modules: a few that the start relies on, and for all others one that answers nothing. */
export function createNativeModules({
  system,
  size: { width, height },
  clock,
  onException,
  own,
}: ModuleOptions) {
  const size = { width, height, scale: 3, fontScale: 1 };
  const physical = { ...size, width: width * 3, height: height * 3, densityDpi: 480 };
  const constants: Record<string, object> = {
    PlatformConstants: {
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 85, patch: 3, prerelease: null },
      ...platforms[system],
    },
    DeviceInfo: {
      Dimensions: {
        window: size,
        screen: size,
        windowPhysicalPixels: physical,
        screenPhysicalPixels: physical,
      },
      isEdgeToEdge: true,
    },
    SourceCode: { scriptURL: 'file:///app/index.bundle' },
    I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'it_IT' },
    StatusBarManager: { HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 },
    AppState: { initialAppState: 'active' },
    BlobModule: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'x' },
    SettingsManager: { settings: { AppleLocale: 'it_IT', AppleLanguages: ['it-IT'] } },
  };
  const links = { getInitialURL: async () => null, canOpenURL: async () => true, openURL: async () => true };
  const listens = { addListener() {}, removeListeners() {} };
  const modules: Record<string, object> = {
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (call: (deadline: object) => void) =>
        clock.later(() => call({ didTimeout: false, timeRemaining: () => 20 }), 1),
      cancelIdleCallback: clock.globals.clearTimeout,
    },
    NativePerformanceCxx: {
      now: clock.now,
      mark: () => 0,
      measure: () => [0, 0],
      markWithResult: () => 0,
      getSupportedPerformanceEntryTypes: () => [],
      getReactNativeStartupTiming: () => ({}),
    },
    NativeReactNativeFeatureFlagsCxx: Object.fromEntries(flags.map((flag) => [flag, () => true])),
    AppState: {
      ...listens,
      getConstants: () => constants.AppState,
      getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
    },
    LinkingManager: { ...listens, ...links },
    IntentAndroid: links,
    RNCAsyncStorage: storage(clock),
    AccessibilityInfo: {
      ...listens,
      isReduceMotionEnabled: (tell: (is: boolean) => void) => tell(false),
      isTouchExplorationEnabled: (tell: (is: boolean) => void) => tell(false),
    },
    ExceptionsManager: {
      /** Whatever is thrown, or logged as an error. */
      reportException: ({ message, extraData }: Exception) => onException(message, extraData?.rawStack),
      updateExceptionMessage() {},
      dismissRedbox() {},
    },
    ...own,
  };

  /** Answers nothing to whatever it is not asked for here. */
  function complete(name: string): object {
    const answers: Record<string, unknown> = { getConstants: () => constants[name] ?? {}, ...modules[name] };
    return new Proxy(answers, {
      has: () => true,
      get(target, member) {
        if (typeof member === 'symbol' || /^(then|\$\$typeof|toJSON)$/.test(member)) return undefined;
        target[member] ??= () => undefined;
        return target[member];
      },
    });
  }

  const made = new Map<string, object>();
  return new Proxy(
    {},
    {
      get(_none, name) {
        if (typeof name === 'symbol' || (!(name in modules) && absent.test(name))) return null;
        const module = made.get(name) ?? complete(name);
        made.set(name, module);
        return module;
      },
    },
  );
}
