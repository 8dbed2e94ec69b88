import { translation } from '@/i18n';
import type { Fantateam, Purchase } from '@/store/records/auctions';

type Named = { name?: string };

interface HistoryFacts {
  purchases: readonly Purchase[];
  /** The room's players. */
  players: Readonly<Record<string, Named>>;
  /** Name those who have left the room's list. Until they have come nobody can be told to be unknown. */
  pastPlayers?: Readonly<Record<string, Named>>;
  teams: Readonly<Record<string, Pick<Fantateam, 'team_name'>>>;
}

export interface HistoryRow {
  purchase_id: string;
  /** In ms. */
  time?: number;
  playerName: string;
  /** Absent where nobody took the player, and for a team that the league no longer has. */
  teamName?: string;
  price: number;
}

/** What became of the players called whose name has the searched text in it, the latest first. */
export function historyRows(
  { purchases, players, pastPlayers, teams }: HistoryFacts,
  searched: string,
): HistoryRow[] {
  const text = searched.trim().toLowerCase();
  return [...purchases]
    .sort((one, other) => (other.created_at ?? 0) - (one.created_at ?? 0))
    .flatMap(({ purchase_id, player_id, fantateam_id, created_at, price }) => {
      const known = [players[player_id], pastPlayers?.[player_id]].flatMap((player) => player?.name || []);
      // Whoever is in no list has his place and his price all the same: here he can be taken back.
      const names = known.length > 0 || !pastPlayers ? known : [translation.t('unknown_player_title')];
      const [playerName] = names;
      if (!playerName || !names.some((name) => name.toLowerCase().includes(text))) return [];
      const teamName = teams[fantateam_id ?? '']?.team_name;
      return [{ purchase_id, time: created_at, playerName, teamName, price }];
    });
}
