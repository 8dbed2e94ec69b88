import { randomFillSync } from 'node:crypto';
import type { Answer, Network } from './network';

type Listener = (...given: unknown[]) => void;

export class EventEmitter {
  private readonly listeners = new Map<string, Set<Listener>>();

  addListener(name: string, listener: Listener) {
    const listeners = this.listeners.get(name) ?? new Set();
    this.listeners.set(name, listeners.add(listener));
    return { remove: () => listeners.delete(listener) };
  }
  emit(name: string, ...given: unknown[]) {
    for (const listener of this.listeners.get(name) ?? []) listener(...given);
  }
  removeListener() {}
  removeAllListeners() {}
  listenerCount = () => 0;
  startObserving() {}
  stopObserving() {}
}

class SharedObject extends EventEmitter {
  release() {}
}

/** The classes and requests behind `fetch`. */
function fetchModule(network: Network) {
  class NativeResponse extends SharedObject {
    answer?: Answer & { url: string };
    bodyUsed = false;
    redirected = false;
    get status() {
      return this.answer?.status ?? -1;
    }
    get statusText() {
      return this.answer?.statusText ?? '';
    }
    get _rawHeaders() {
      return this.answer?.headers ?? [];
    }
    get url() {
      return this.answer?.url ?? '';
    }
    arrayBuffer = async () => this.answer?.body;
    text = async () => new TextDecoder().decode(this.answer?.body);
    startStreaming = async () => new Uint8Array(this.answer?.body ?? new ArrayBuffer(0));
    cancelStreaming() {}
  }
  class NativeRequest extends SharedObject {
    constructor(readonly response: NativeResponse) {
      super();
    }
    async start(url: string, init: { method: string; headers: [string, string][] }, body: Uint8Array | null) {
      this.response.answer = { url, ...(await network.request(init.method, url, init.headers, body)) };
      return this.response;
    }
    cancel() {}
  }
  return { NativeResponse, NativeRequest };
}

/** Files that last as long as the phone runs. */
function fileModule(network: Network) {
  const files = new Map<string, Uint8Array>();
  const content = (uri: string) => files.get(uri) ?? new Uint8Array();

  class FileSystemPath extends SharedObject {
    constructor(public uri: string) {
      super();
    }
    validatePath() {}
  }
  class FileSystemDirectory extends FileSystemPath {
    exists = true;
  }
  class FileSystemFile extends FileSystemPath {
    get exists() {
      return files.has(this.uri);
    }
    bytes = async () => content(this.uri).slice();
    text = async () => new TextDecoder().decode(content(this.uri));
    create() {
      files.set(this.uri, new Uint8Array());
    }
    write(written: string | Uint8Array) {
      files.set(this.uri, typeof written === 'string' ? new TextEncoder().encode(written) : written);
    }
    delete() {
      files.delete(this.uri);
    }
    async move(to: FileSystemFile) {
      files.set(to.uri, content(this.uri));
      files.delete(this.uri);
      this.uri = to.uri;
    }
  }
  return {
    documentDirectory: 'file:///data/files/',
    cacheDirectory: 'file:///data/cache/',
    bundleDirectory: 'asset://',
    FileSystemFile,
    FileSystemDirectory,
    async downloadFileAsync(url: string, to: FileSystemFile) {
      const { status, body } = await network.request('GET', url, []);
      if (status >= 300) throw new Error(`The download was refused: ${status}`);
      files.set(to.uri, new Uint8Array(body));
      return to.uri;
    },
  };
}

function secureStore() {
  const values = new Map<string, string>();
  return {
    getValueWithKeySync: (key: string) => values.get(key) ?? null,
    setValueWithKeySync: (value: string, key: string) => void values.set(key, value),
  };
}

/** What the packages' own views are told about their look, beside their style. */
const drawnAttributes = Object.fromEntries(
  ['source', 'contentFit', 'colors', 'locations', 'startPoint', 'endPoint', 'borderRadii'].map((name) => [
    name,
    true,
  ]),
);

/** What the app's own packages read from the modules; everything else is there and answers nothing. */
export function createExpoModules(network: Network) {
  const answers: Record<string, object> = {
    ExpoLocalization: {
      getLocales: () => [
        { languageCode: 'it', languageTag: 'it-IT', regionCode: 'IT', textDirection: 'ltr' },
      ],
      getCalendars: () => [{}],
    },
    ExpoCrypto: {
      getRandomValues: (bytes: Uint8Array) => randomFillSync(bytes),
      getRandomBytes: (length: number) => randomFillSync(new Uint8Array(length)),
    },
    ExpoSecureStore: secureStore(),
    ExpoFetchModule: fetchModule(network),
    FileSystem: fileModule(network),
    ExpoUpdates: { isEnabled: false, manifest: null, manifestString: null, isEmbeddedLaunch: true },
    ExponentConstants: { manifest: null, getWebViewUserAgentAsync: async () => '' },
    ExpoApplication: {
      nativeBuildVersion: '1',
      nativeApplicationVersion: '1.0.0',
      applicationName: 'Brivolo',
    },
    ExpoDevice: { brand: 'maker', modelName: 'phone', osVersion: '15', deviceType: 1, isDevice: true },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: async () => ({ granted: true, canAskAgain: true, status: 'granted' }),
    },
    ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'token' },
    ExpoAsset: { downloadAsync: async (uri: string) => uri },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
  };
  const made = new Map<string, object>();

  function create(name: string) {
    const answer = answers[name] ?? {};
    const module = Object.assign(new EventEmitter(), { __expo_module_name__: name }, answer);
    return new Proxy(module, {
      get(target, member) {
        if (member in target || typeof member === 'symbol') return Reflect.get(target, member);
        if (/^(then|toJSON|__esModule)$/.test(member)) return undefined;
        if (/^[A-Z]/.test(member)) return member === 'ViewPrototypes' ? {} : class extends SharedObject {};
        if (member.endsWith('Async')) return async () => null;
        return /^(get|set|is|has|add|remove|start|stop|clear|dismiss|install)/.test(member)
          ? () => undefined
          : undefined;
      },
    });
  }

  function moduleNamed(name: string): object | undefined {
    if (/^(ExpoGo|ExpoDevLauncher|ExpoDevMenu|EXDevLauncher)$/.test(name)) return undefined;
    if (name === 'NativeModulesProxy') {
      return { viewManagersMetadata: {}, modulesConstants: {}, exportedMethods: {} };
    }
    const module = made.get(name) ?? create(name);
    made.set(name, module);
    return module;
  }

  const globals = {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    reloadAppAsync: async () => {},
    uuidv4: () => '00000000-0000-4000-8000-000000000000',
    uuidv5: () => '00000000-0000-5000-8000-000000000000',
    getViewConfig: () => ({ validAttributes: drawnAttributes, directEventTypes: {} }),
    modules: new Proxy(
      {},
      { get: (_all, name) => (typeof name === 'string' ? moduleNamed(name) : undefined) },
    ),
  };
  return { globals, moduleNamed };
}
