import type { Observations } from '../../sandbox/services/observations';

/** What happens to the next calls of a path. Whatever is absent goes as usual. */
interface PlannedReply {
  /** How many calls, 1 by default. */
  times?: number;
  waitMs?: number;
  status?: number;
  body?: unknown;
  /** In place of a JSON body. */
  text?: string;
  /** "request": the call never arrives. "reply": it is carried out, and the app never hears of it. */
  breakOff?: 'request' | 'reply';
}

interface RealtimeSelection {
  /** The database's name, "brivolo" by default. */
  instance?: string;
}

interface RealtimeSession {
  session: string;
  instance: string;
  /** Paths, which tell one phone from another: each listens to its own entry among those present in a room. */
  listening: string[];
}

/** The sandbox's control door: what a test makes happen behind the app's back, or wants to know of it. */
export function openControl(address: string) {
  async function call<Reply = unknown>(method: string, path: string, body?: unknown): Promise<Reply> {
    const response = await fetch(`${address}/control/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    if (!response.ok) throw new Error(`${method} /control/${path}: ${response.status} ${text}`);
    return JSON.parse(text || 'null');
  }

  return {
    address,
    reset: () => call('POST', 'reset'),

    /** The services' time runs on from here. Without a time they show the real one again. */
    setClock: (now?: string | number) => call('POST', 'clock', { now }),
    setMatchDay: (day: number) => call('POST', 'match-day', { day }),
    /** How far a match of the next match day is, by its place in the list. After 110 minutes it is over. */
    setKickOff: (place: number, minutesAgo: number) =>
      call('POST', 'match-day/kick-off', { place, minutesAgo }),

    /** The next match day, live, in a minute. */
    playMatchDay: () => call('POST', 'match-day/play', {}),

    /** `path` is the whole one, as in "/main/v2/players". */
    planReply: (path: string, plan: PlannedReply) => call('POST', 'next-calls', { path, ...plan }),
    /** The services answer again as they would. */
    forgetPlans: () => call('DELETE', 'next-calls'),
    /** The services send no more than they must: texts for figures, null for whatever may be absent. */
    sendSparely: () => call('POST', 'spare', { isOn: true }),
    /** Calls that arrived since the test's start, by path. */
    countCalls: () => call<Record<string, number>>('GET', 'calls'),
    expireTokens: () => call('POST', 'expire-tokens'),

    readAnalytics: () => call<Observations>('GET', 'analytics'),

    /** Both reach every open app of this sandbox and tell how many there were. */
    openLink: (link: string) => call<{ apps: number }>('POST', 'link', link),
    push: (notification: object) => call<{ apps: number }>('POST', 'push', notification),

    readRealtime: async (path: string, selection: RealtimeSelection = {}) => {
      const query = new URLSearchParams({ path, ...selection });
      return (await call<{ value: unknown }>('GET', `realtime?${query}`)).value;
    },
    writeRealtime: (path: string, value: unknown, selection: RealtimeSelection = {}) =>
      call('POST', 'realtime', { path, value, ...selection }),
    /** Clients that were cut off come back by themselves, no sooner than after `forMs`. */
    cutRealtime: (selection: RealtimeSelection & { session?: string; forMs?: number } = {}) =>
      call<{ cut: number }>('POST', 'realtime/cut', selection),
    listRealtimeSessions: () => call<RealtimeSession[]>('GET', 'realtime/sessions'),
    /** Whatever these clients send and receive takes so long each way, until told otherwise. */
    delayRealtime: (ms: number, selection: RealtimeSelection & { session?: string } = {}) =>
      call('POST', 'realtime/delay', { ms, ...selection }),
  };
}

export type Control = ReturnType<typeof openControl>;
