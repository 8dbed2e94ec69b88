import type { PlayerRating } from '@/api/main/players';
import { rolesMapFlat } from '@/players/roles/roles';
import type { Simulation, Strategy } from '@/store/records/strategies';
import type { CompletionPlayer } from '../squad/CompletionPlayer';
import { type CompletionSlot, type CompletionSquad, rosa } from '../squad/rosa';
import { dumbSimulation } from '../squad/simulation';
import { isEmpty, type Planning, plannedPrice, soundSlot } from './slots';

/** With fewer players in tiers, a completed squad would hardly be worth looking at. */
const FEW_TIERS = 80;

export const hasFewTiers = (entries: Planning['entries']) =>
  Object.values(entries).filter((entry) => (entry?.fascia ?? 0) > 0).length <= FEW_TIERS;

/** Whom the completion may choose from. */
export function completionPlayers(
  planning: Planning,
  ratings: Readonly<Record<string, PlayerRating | undefined>>,
  isGone: (player_id: string) => boolean,
): CompletionPlayer[] {
  return Object.values(planning.players)
    .filter(({ player_id }) => !isGone(player_id))
    .map(({ player_id, name, role, team_name_short }) => ({
      id: player_id,
      player_name: name,
      role,
      team: team_name_short,
      price: plannedPrice(player_id, planning),
      fascia: planning.entries[player_id]?.fascia,
      obiettivo: planning.entries[player_id]?.target,
      rating: ratings[player_id]?.rating_classic ?? 0,
    }));
}

/** What the person has already put into his squad, as the completion takes it. */
export function prepareRosa(
  squad: Simulation,
  budget: Strategy['budget'],
  isCandidate: (player_id: string) => boolean,
): CompletionSquad {
  const prepared = rosa();
  for (const role of rolesMapFlat) {
    const group = prepared[role];
    const share = budget?.[role];
    if (share) group.budget = share / 100;
    group.slots = squad[role].map((slot, place): CompletionSlot => {
      const free = group.slots[place] ?? { fascia_default: 4, fascia_preferita: null, id_player: null };
      if (isEmpty(slot)) return free;
      const { entry = '', fascia, price } = slot;
      const isPlayer = isCandidate(entry);
      return {
        ...free,
        fascia_preferita: fascia ?? null,
        id_player: isPlayer ? entry : null,
        fascia,
        price,
        locked: isPlayer,
      };
    });
  }
  return prepared;
}

export function squadOf(completed: CompletionSquad): Simulation {
  const squad = dumbSimulation();
  for (const role of rolesMapFlat) {
    squad[role] = completed[role].slots.map(({ id_player, fascia, price }) =>
      id_player ? soundSlot({ type: 'player', fascia, price, entry: id_player, autofill: true }) : {},
    );
  }
  return squad;
}
