import type { Dice } from '@/modules/shared/asta/evenings/planEvening';

/** What becomes of requests: each figure is a share of them. */
export interface Line {
  /** Nothing arrives, and the phone knows at once. */
  breaks: number;
  /** Arrives, but the answer does not. */
  losesReply: number;
  /** Nothing arrives, and nobody says so. */
  hangs: number;
  /** Arrives, and the services stumble over it. */
  fails: number;
  /** A proxy answers everything with a page of its own, as the network of a hotel does. */
  isShut?: boolean;
  /** What the services can't do for a while, though they do all the rest. */
  lacks?: 'writes' | 'list of strategies';
}

export const goodLine: Line = { breaks: 0, losesReply: 0, hangs: 0, fails: 0 };

const failures = [500, 502, 503, 504, 520];
const pages = [200, 403, 404];
const writes = /\/update(-match)?$|\/(un)?(follow|target)$/;

type Row = Record<string, unknown>;

interface Account {
  strategy_id: string;
  entries: Map<string, Row>;
  interests: Map<string, Row>;
  /** By match. */
  forecasts: Map<string, Row>;
  /** Only tokens of these sign-ins are accepted, and renewed. */
  signIn: number;
  /** Bearers with an older number have run out. */
  bearer: number;
}

export const people = ['ada', 'bruno'] as const;
export type Person = (typeof people)[number];

export const strategyOf = (person: string) => `strategy of ${person}`;
/** Such a price is refused, however often it is sent. */
export const isRefusedPrice = (price: unknown) => Number(price) % 10 === 7;
/** The services stumble over such a one each time. */
const isIndigestible = (price: unknown) => Number(price) % 30 === 11;

const tokenOf = (sub: string, signIn: number, bearer: number) =>
  `h.${btoa(JSON.stringify({ sub, email: `${sub}@posta.it`, exp: 4e9, signIn, bearer }))}.s`;

const claimsIn = (token: string) => JSON.parse(atob(token.split('.')[1] ?? ''));

/** The services behind the app, and the line to them. */
export function openServices(dice: Dice, note: (what: string) => void) {
  const faults: string[] = [];
  /** Players whose price was, until the person is told. */
  const refused = new Set<string>();
  let run = 0;
  const accounts = new Map<string, Account>(
    people.map((person) => [
      person,
      {
        strategy_id: strategyOf(person),
        entries: new Map(),
        interests: new Map(),
        forecasts: new Map(),
        signIn: 1,
        bearer: 1,
      },
    ]),
  );
  const accountOf = (person: string) => accounts.get(person) as Account;
  const services = { line: goodLine, faults, refused, accountOf, signIn, expireBearer, endSignIn, openApp };

  function tokens(person: string) {
    const { signIn: number, bearer } = accountOf(person);
    const id_token = tokenOf(person, number, bearer);
    return { access_token: id_token, id_token, refresh_token: id_token };
  }

  function signIn(person: Person) {
    const account = accountOf(person);
    account.signIn++;
    account.bearer++;
    return tokens(person);
  }

  function expireBearer(person: Person) {
    accountOf(person).bearer++;
  }

  function endSignIn(person: Person) {
    expireBearer(person);
    accountOf(person).signIn++;
  }

  function answer(path: string, bearer: string, body: Row): [status: number, reply: unknown] {
    if (path.endsWith('/auth/token/refresh')) {
      const { sub, signIn: number } = claimsIn(body.refresh_token as string);
      return accountOf(sub).signIn === number ? [200, tokens(sub)] : [401, {}];
    }
    const { lacks } = services.line;
    if (lacks === 'writes' ? writes.test(path) : lacks && path.endsWith('/v2/strategy')) {
      return [dice.pick(failures), {}];
    }
    if (!bearer) return [401, {}];
    const { sub, signIn: number, bearer: count } = claimsIn(bearer);
    const { entries, interests, forecasts, strategy_id, ...account } = accountOf(sub);
    if (account.signIn !== number || account.bearer !== count) return [401, {}];

    if (path.endsWith('/sign-in')) return [200, { user_id: sub, role: 'user' }];
    if (path.endsWith('/v2/strategy')) return [200, [{ strategy_id, strategy_name: 'Asta', credits: 500 }]];
    if (path.includes('/v2/player-strategy?')) return [200, [...entries.values()]];
    if (path.endsWith('/news/player/interests')) return [200, [...interests.values()]];

    if (path.includes('/next-matches')) {
      const nextMatches = [...forecasts].map(([calendar_match_id, { goals }]) => ({
        calendar_match_id,
        home_team: 'Roma',
        away_team: 'Lazio',
        pronostici: { [sub]: { home: goals } },
      }));
      return [200, { day: 3, nextMatches }];
    }
    if (path.endsWith('/update-match')) {
      forecasts.set(body.calendar_match_id as string, {
        goals: body.value === '' ? null : Number(body.value),
      });
    }

    const id = body.player_id as string;
    if (path.endsWith('/v2/player-strategy/update')) {
      if (body.strategy_id !== strategy_id) {
        faults.push(`${sub} edits the ${body.strategy_id}`);
        return [403, {}];
      }
      if (isRefusedPrice(body.price) || isIndigestible(body.price)) {
        refused.add(id);
        return [isRefusedPrice(body.price) ? 400 : 500, {}];
      }
      entries.set(id, { ...entries.get(id), ...body });
    } else if (/\/news\/player\/(un)?(follow|target)$/.test(path)) {
      if (!id.startsWith(sub)) faults.push(`${sub} follows ${id}`);
      interests.set(id, { ...interests.get(id), ...body });
    }
    return [200, path.includes('/analytics') ? {} : []];
  }

  /** What the app's new run has for `fetch`. Nothing reaches an earlier one any more. */
  function openApp() {
    run++;
    const own = run;
    const never = new Promise<Response>(() => {});
    const lost = () => Promise.reject(new TypeError('Network request failed'));
    return async (input: RequestInfo | URL, init?: RequestInit): Promise<Response> => {
      const request = new Request(input, init);
      const { pathname, search } = new URL(request.url);
      const text = await request.text();
      const isAborted = new Promise<Response>((_, reject) => {
        init?.signal?.addEventListener('abort', () => reject(new DOMException('Aborted', 'AbortError')));
        request.signal?.addEventListener('abort', () => reject(new DOMException('Aborted', 'AbortError')));
      });
      if (own !== run) return never;
      const { breaks, losesReply, hangs, fails } = services.line;
      const fate = dice.random();
      const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
      await Promise.race([wait(dice.whole(20, 400)), isAborted]);
      if (fate < breaks) return lost();
      if (fate < breaks + hangs) return Promise.race([never, isAborted]);
      if (fate < breaks + hangs + fails) return new Response('{}', { status: dice.pick(failures) });
      if (services.line.isShut) return new Response('<html>Benvenuti</html>', { status: dice.pick(pages) });
      const bearer = request.headers.get('authorization')?.replace('Bearer ', '') ?? '';
      const [status, reply] = answer(pathname + search, bearer, text ? JSON.parse(text) : {});
      if (text && request.method !== 'GET') note(`${status} ${pathname} ${text.slice(0, 150)}`);
      await Promise.race([wait(dice.whole(20, 400)), isAborted]);
      if (fate < breaks + hangs + fails + losesReply) return lost();
      return new Response(JSON.stringify(reply), { status });
    };
  }

  return services;
}
