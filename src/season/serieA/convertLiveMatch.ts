/*
 * Turns one live record into what the store takes: each known player's events, who started, who
 * came on, and a timeline under the key `teamHome_teamAway`. `addSide` runs for the home side and
 * then the away side, and both fill the same collections, so events of one minute end up in one
 * entry. The record itself is not changed, which lets it be converted again once more player ids
 * are known.
 */
import type {
  LiveMatchRecord,
  LivePlayerEntry,
  LivePlayerEvents,
  MatchTimelineEntry,
} from '@/store/records/matches';
import { convertEvents } from './liveEvents';

/** The players' `player_id`s by their ids on the outside platform. */
export type PlatformIds = ReadonlyMap<string, string>;

const lastStarter = 11;
/** Higher ones mean "no rating"... */
const highestVote = 50;
/** ...and from here on "has not played". */
const notPlayed = 55;

/**
 * A vote of 52 shows as 'SV' and still counts as played; 55 and above, or no vote, does not.
 */
const hasPlayed = ({ vote }: LivePlayerEntry) => vote !== undefined && vote < notPlayed;
const shownVote = ({ vote }: LivePlayerEntry) => (vote !== undefined && vote > highestVote ? 'SV' : vote);

/** The first half's minutes, then the second half's, the latest first in each. */
const placeOf = ({ time = Number.POSITIVE_INFINITY }: MatchTimelineEntry) => (time > 0 ? 1 / time : time);

/** What the app shows and scores of a match. */
export function convertLiveMatch(record: LiveMatchRecord, ids: PlatformIds) {
  const lineups: string[] = [];
  const substitution: string[] = [];
  const events: Record<string, LivePlayerEvents> = {};
  const timeline: MatchTimelineEntry[] = [];

  // Finds the entry of a minute or adds it. Events without a minute share the single entry whose
  // time is undefined.
  function entryAt(time?: number): MatchTimelineEntry {
    const known = timeline.find((entry) => entry.time === time);
    if (known) return known;
    const entry = { time, homeEvents: [], awayEvents: [] };
    timeline.push(entry);
    return entry;
  }

  function addSide(side: 'homeEvents' | 'awayEvents', entries: readonly LivePlayerEntry[] = []) {
    // `filter` returns a new array, so sorting it leaves the record's own list in its order.
    const players = entries.filter(({ position }) => position !== 'ALL').sort((a, b) => a.index - b.index);
    for (const player of players) {
      // The map's keys are strings, while the feed's id may be a number.
      const player_id = ids.get(String(player.id));
      const vote = shownVote(player);
      const converted = convertEvents(player.events ?? [], player.eventsMinutes);
      const { bonusList, bonus, eventsTimesConverted: eventsTime, bonusTypes } = converted;
      bonusList.forEach((icon, place) => {
        const type = bonusTypes[place] ?? '';
        entryAt(eventsTime[place])[side].push({
          player_id,
          bonus: icon,
          vote,
          type,
          player_name: player.name,
        });
      });
      // Comes after the timeline on purpose: a player the app does not know still shows there by
      // name, but has no key for what follows.
      if (!player_id) continue;
      events[player_id] = { player_id, bonusList, bonus, vote, eventsTime };
      if (hasPlayed(player)) (player.index <= lastStarter ? lineups : substitution).push(player_id);
    }
  }

  addSide('homeEvents', record.playersHome);
  addSide('awayEvents', record.playersAway);

  const match = `${record.teamHome}_${record.teamAway}`;
  // -34 and -10 sort as they are, 80 as 0.0125 and 20 as 0.05. An entry without a time becomes 1 /
  // Infinity = 0 and so stands between the halves.
  const inOrder = timeline.sort((one, other) => placeOf(one) - placeOf(other));
  const matchTimeline = { [match]: { ...record, events: inOrder } };
  return { match, events, lineups, substitution, matchRaw: record, matchTimeline };
}
