import type { Call } from '../http/call';
import { RawReply, Refusal } from '../http/replies';
import { settings } from '../settings';
import { newSigningKey } from '../state/state';
import { lastDay, type Season } from '../world/season';
import type { MatchDayPlayer } from './matchDayPlayer';
import { notificationsPage } from './notificationsPage';
import type { OpenApps } from './openApps';
import type { PlannedReplies } from './plannedReplies';
import type { SpareMode } from './spareMode';

export interface Controls {
  matchDayPlayer: MatchDayPlayer;
  plannedReplies: PlannedReplies;
  openApps: OpenApps;
  spareMode: SpareMode;
  /** Calls received since the start, by path. */
  callCounts: Map<string, number>;
  reset(): Promise<void>;
}

type ControlRoute = (call: Call, controls: Controls) => unknown;

const routes = new Map<string, ControlRoute>(
  Object.entries({
    'GET /control/ready': ({ origin }) => ({ address: origin, demo: settings.demo }),
    'POST /control/reset': (_call, { reset }) => reset(),

    'POST /control/clock': setClock,
    'POST /control/match-day': setMatchDay,
    'POST /control/match-day/kick-off': setKickOff,
    'POST /control/match-day/play': playMatchDay,

    'POST /control/next-calls': (call, { plannedReplies }) => plannedReplies.add(call),
    'DELETE /control/next-calls': (_call, { plannedReplies }) => plannedReplies.clear(),
    'POST /control/spare': ({ fields }, { spareMode }) => spareMode.set(fields.isOn === true),
    'GET /control/calls': (_call, { callCounts }) => Object.fromEntries(callCounts),
    'DELETE /control/calls': (_call, { callCounts }) => callCounts.clear(),

    // Tokens signed with the old key are worth nothing; refresh tokens are not signed and stay good.
    'POST /control/expire-tokens': ({ context }) => {
      context.state.signingKey = newSigningKey();
    },

    'GET /control/analytics': ({ context }) => context.observations,
    'POST /control/attribution': (call) => {
      call.context.observations.attribution = call.fields;
    },

    'POST /control/link': (call, { openApps }) => ({ apps: openApps.hand('link', call.json) }),
    'POST /control/push': (call, { openApps }) => ({ apps: openApps.hand('push', call.json) }),
    'GET /control/notifications': () => new RawReply(200, 'text/html', notificationsPage),

    'GET /control/realtime': ({ context, url: { searchParams } }) => ({
      value: context.realtime.read(searchParams.get('instance') ?? 'brivolo', searchParams.get('path') ?? ''),
    }),
    'POST /control/realtime': writeRealtime,
    'GET /control/realtime/sessions': ({ context }) => context.realtime.sessions(),
    'POST /control/realtime/cut': cutRealtime,
    'POST /control/realtime/delay': delayRealtime,
  } satisfies Record<string, ControlRoute>),
);

export function control(call: Call, controls: Controls): unknown {
  const route = routes.get(`${call.request.method} ${call.url.pathname}`);
  if (!route) throw new Refusal(404, `The control door knows ${[...routes.keys()].join(', ')}`);
  return route(call, controls);
}

function setClock({ context: { clock }, fields }: Call) {
  const { now } = fields;
  const time = typeof now === 'string' ? Date.parse(now) : now;
  if (time !== undefined && (typeof time !== 'number' || Number.isNaN(time))) {
    throw new Refusal(400, '"now" is a date text or a number of milliseconds');
  }
  clock.set(time);
  return { now: clock.now() };
}

function setMatchDay({ context: { season }, fields: { day } }: Call) {
  if (typeof day !== 'number' || !Number.isInteger(day) || day < 1 || day > lastDay) {
    throw new Refusal(400, `"day" is a whole number from 1 to ${lastDay}`);
  }
  season.setNextDay(day);
}

/** How far a match of the next match day is. Its minutes count from the kick-off and run on through the break. */
function setKickOff({ context: { season }, fields: { place, minutesAgo } }: Call) {
  const day = dayToCome(season);
  if (typeof place !== 'number' || !season.matches(day)[place]) {
    throw new Refusal(400, '"place" is that of a match of the day, from 0');
  }
  if (typeof minutesAgo !== 'number') throw new Refusal(400, '"minutesAgo" is a number');
  season.setKickOff(day, place, minutesAgo);
}

/** From the first whistle to the last, without the hours in between. */
function playMatchDay({ context, fields: { seconds = 60 } }: Call, { matchDayPlayer }: Controls) {
  if (typeof seconds !== 'number' || !(seconds > 0)) throw new Refusal(400, '"seconds" is a number above 0');
  const day = dayToCome(context.season);
  matchDayPlayer.play(day, seconds);
  return { day };
}

function dayToCome(season: Season): number {
  const day = season.nextDay();
  if (day === 0) throw new Refusal(409, 'The season is over: set a match day first');
  return day;
}

function optionalText(call: Call, name: string): string | undefined {
  return call.fields[name] === undefined ? undefined : call.requiredText(name);
}

function writeRealtime(call: Call) {
  const instance = optionalText(call, 'instance') ?? 'brivolo';
  call.context.realtime.write(instance, call.requiredText('path'), call.fields.value);
}

function sessionsMeant(call: Call) {
  return {
    instance: optionalText(call, 'instance'),
    session: optionalText(call, 'session'),
    client: optionalText(call, 'client'),
  };
}

function cutRealtime(call: Call) {
  const { forMs } = call.fields;
  if (forMs !== undefined && typeof forMs !== 'number') throw new Refusal(400, '"forMs" is a number');
  return { cut: call.context.realtime.cut({ ...sessionsMeant(call), forMs }) };
}

function delayRealtime(call: Call) {
  const { ms } = call.fields;
  if (typeof ms !== 'number' || !(ms >= 0)) throw new Refusal(400, '"ms" is a number from 0');
  call.context.realtime.delay({ ...sessionsMeant(call), ms });
}
