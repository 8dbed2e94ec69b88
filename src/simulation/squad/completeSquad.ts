import type { PlayerRating } from '@/api/main/players';
import type { PlayerStrategy } from '@/store/records/strategies';
import type { CompletionPlayer } from './CompletionPlayer';
import { calcolaIndici } from './calcolaIndici';
import { completeRole } from './completeRole';
import { costOf, type RoleDraft, type RoleSquad, reservedFor, spareOf } from './RoleDraft';
import { reverseLoopToReplacePlayers } from './reverseLoopToReplacePlayers';
import type { CompletionSlot, CompletionSquad } from './rosa';

/** Of one try after the other: the last ones are content with less. */
const wantedRatings = [80, 80, 80, 80, 80, 80, 70, 70, 70, 70];

/**
 * Whoever the person placed keeps his place, his price and his tier. The place of one who stands in two, or is
 * not to be had, is free again.
 */
function seatPlaced(rosa: CompletionSquad, players: readonly CompletionPlayer[]): RoleSquad[] {
  const waiting = new Map(players.map((player) => [player.id, player]));
  const seat = (slot: CompletionSlot): CompletionSlot => {
    const { fascia_default, fascia_preferita, locked } = slot;
    const player = waiting.get(slot.id_player ?? '');
    if (!player) return { fascia_default, fascia_preferita, locked, id_player: null };
    waiting.delete(player.id);
    const { id, role, ...known } = player;
    const { price, fascia, player_name } = slot;
    return {
      ...slot,
      ...known,
      price: price || known.price,
      fascia: fascia || known.fascia,
      player_name: player_name || known.player_name,
    };
  };
  const seated = (['P', 'D', 'C', 'A'] as const).map((role) => ({ role, slots: rosa[role].slots.map(seat) }));
  return seated.map(({ role, slots }) => {
    const candidates = [...waiting.values()].filter((player) => player.role === role);
    const fillers = candidates
      .filter(({ price, fascia, obiettivo }) => price >= 1 && fascia !== 0 && !obiettivo)
      .sort((one, other) => one.price - other.price);
    return { role, slots, candidates, fillers };
  });
}

const sumOver = (squads: readonly RoleSquad[], figure: (squad: RoleSquad) => number) =>
  squads.reduce((sum, squad) => sum + figure(squad), 0);

/**
 * Fills the empty places with players of the strategy, at random among equals. It never buys beyond the
 * credits: where they do not reach for everybody, places stay empty.
 */
export function completeSquad(
  players: readonly CompletionPlayer[],
  credits: number,
  rosa: CompletionSquad,
  isMantra: boolean,
  strategyPlayers: Readonly<Record<string, PlayerStrategy | undefined>>,
  ratings: Readonly<Record<string, PlayerRating | undefined>>,
  random: () => number = Math.random,
): CompletionSquad {
  const squads = seatPlaced(rosa, players);

  /** With as much of the credits as the other roles leave, and no more than its share. */
  function open(squad: RoleSquad, share = Number.POSITIVE_INFINITY): RoleDraft {
    const others = squads.filter((other) => other !== squad);
    const budget = Math.min(share, credits - sumOver(others, reservedFor));
    return { ...squad, budget, purse: credits - sumOver(others, costOf) };
  }

  function rate({ role, slots }: RoleDraft): number {
    const positions = { [role]: slots.map(({ id_player, price }) => ({ entry: id_player ?? '', price })) };
    const type = isMantra ? 'mantra' : 'classic';
    return calcolaIndici(positions, strategyPlayers, undefined, ratings, type)[role].rating.val;
  }

  let carried = 0;
  for (const squad of squads) {
    const start = open(squad, Math.round(credits * rosa[squad.role].budget) + carried);
    let draft = start;
    for (const wanted of wantedRatings) {
      draft = completeRole(start, random);
      if (rate(draft) >= wanted) break;
    }
    squad.slots = draft.slots;
    carried = spareOf(draft);
  }
  // What is left over buys attackers first.
  for (const squad of [...squads].reverse()) {
    const draft = open(squad);
    reverseLoopToReplacePlayers(draft, random);
    squad.slots = draft.slots;
  }
  const completed = { ...rosa };
  for (const { role, slots } of squads) completed[role] = { ...rosa[role], slots };
  return completed;
}
