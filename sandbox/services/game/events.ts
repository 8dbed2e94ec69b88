/*
 * Offers the special challenge of a match day, and lets a manager accept it or draw an ordinary
 * creator. Both ways go through `openCreatorMatch` for the day's match and `meetCreator` to fill
 * it. The event is not stored but worked out again on each call from the day, the creators and the
 * game's state; a manager keeps just the ids that he has accepted, and `givePrize` looks at those.
 */
import type { BRVEvent } from '@/store/records/game';
import type { Call } from '../../http/call';
import type { Manager } from '../../state/game';
import type { Account } from '../../state/state';
import { itemsOf } from '../../world/game/catalogue';
import { dayNow } from '../../world/game/gameDay';
import { givePack } from '../../world/game/packs';
import { seededId } from '../../world/random';
import { creatorsOfLevel, meetCreator, openCreatorMatch } from './creatorMatches';
import { managerOf, refuseWithoutTeam } from './managers';
import { refuse } from './refuse';

/** On every third match day the best creator can be challenged. */
const rhythm = 3;
const bestLevel = 4;

/**
 * The same day gives the same id, which lets accepting and the prize be matched without a stored
 * event.
 */
const eventOf = (day: number) => seededId(`event/${day}`);

/** What beating the day's special opponent brings beside his medal. */
export function givePrize(manager: Manager, day: number) {
  // Accepting the event of another day does not count, as the id is made from the day given here.
  if (manager.acceptedEvents.includes(eventOf(day))) givePack(manager, `event/${day}`);
}

export function getEvent({ context, origin }: Call): BRVEvent | null {
  const day = dayNow(context);
  // Takes the first creator of that level. With none there, the steps below pass undefined on and
  // the event is null.
  const [creator] = creatorsOfLevel(context, bestLevel);
  const manager = creator && context.state.game.managers[creator.owner_id];
  const stadium = manager && itemsOf(manager, origin).find(({ category }) => category?.type === 'stadium');
  // Events fall on days 3, 6, 9 and so on. A stadium can only have been found through the creator,
  // so both are known to exist after this line.
  if (day % rhythm !== 0 || !stadium) return null;
  const { item_id, name, url } = stadium;
  return {
    event_id: eventOf(day),
    type: 'gym',
    title: 'La notte dei rigori',
    day,
    creator_id: creator.expert_id,
    expert: { name: creator.name, level: creator.level },
    image: `${origin}/content/creators/${creator.expert_id}.webp`,
    brvInfo: { userItem: { item_id, name, url } },
    prize_url: `${origin}/content/cartoon/${eventOf(day)}.webp`,
    prize_text: 'Chi lo batte riceve anche',
    prize_text_secondary: 'un pacchetto di giocatori',
  };
}

export const listAcceptedEvents = (call: Call, account: Account) =>
  managerOf(call, account)?.acceptedEvents.map((event_id) => ({ event_id })) ?? [];

export function acceptEvent(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const event = getEvent(call);
  const event_id = call.requiredText('event_id');
  // Without an event today the left side is undefined and the id sent is refused, as is one kept
  // from an earlier day.
  if (event?.event_id !== event_id) return refuse('NO_EVENT', 'Questo evento è finito');
  if (manager.acceptedEvents.includes(event_id)) return refuse('ACCEPTED', 'Hai già accettato questa sfida');
  // Comes before the first change, so a manager without a match or past the deadline has accepted
  // nothing.
  const match = openCreatorMatch(call, account);
  if ('errorCode' in match) return match;
  // Replaces a creator already drawn for the day. It also marks the match as extracted, so
  // `drawCreator` refuses afterwards.
  meetCreator(call.context, match, event.creator_id);
  manager.acceptedEvents.push(event_id);
  const { item_id } = event.brvInfo.userItem;
  // The opponent's stadium joins the structures found; the set keeps it from being listed twice.
  manager.foundStructures = [...new Set([...(manager.foundStructures ?? []), item_id])];
  return {};
}

/** Once a match day. */
export function drawCreator(call: Call, account: Account) {
  const match = openCreatorMatch(call, account);
  if ('errorCode' in match) return match;
  if (match.extracted) return refuse('EXTRACTED', 'Hai già estratto il capo palestra di questa giornata');
  // A missing level becomes NaN, which equals no creator's level and ends in `NO_CREATOR`.
  const creators = creatorsOfLevel(call.context, Number(call.fields.level));
  // `Math.random` stays below 1, so the index stays inside the list. An empty list gives
  // undefined, which the next line refuses.
  const creator = creators[Math.floor(Math.random() * creators.length)];
  if (!creator) return refuse('NO_CREATOR', 'Non c’è un capo palestra di questo livello');
  meetCreator(call.context, match, creator.expert_id);
  return {};
}
