import { countMaxPlayer } from '@/players/roles/rosterBases';
import type { Limits, RosterSettings, TeamSummary } from '@/store/records/auctions';

type RosterLimits = Pick<
  TeamSummary,
  | 'max_player'
  | 'min_player'
  | 'unlimited_player_per_role'
  | 'player_per_position'
  | 'min_player_per_position'
>;

const figuresOf = (limits: Readonly<Record<string, Limits>>, end: keyof Limits): Record<string, number> =>
  Object.fromEntries(Object.entries(limits).map(([role, figures]) => [role, figures[end]]));

/** What the league's rule asks of each roster, in the shape that summaries have. */
export function rosterLimits(league: RosterSettings): RosterLimits {
  switch (league.number_of_players_selection) {
    case 'static': {
      const size = countMaxPlayer(league.players_settings_data);
      return {
        max_player: size,
        min_player: size,
        unlimited_player_per_role: false,
        player_per_position: league.players_settings_data,
      };
    }
    case 'no-limit-per-role': {
      const { min, max } = league.players_settings_data;
      return { max_player: max, min_player: min, unlimited_player_per_role: true };
    }
    default: {
      const most = figuresOf(league.players_settings_data, 'max');
      const fewest = figuresOf(league.players_settings_data, 'min');
      return {
        max_player: countMaxPlayer(most),
        min_player: countMaxPlayer(fewest),
        player_per_position: most,
        min_player_per_position: fewest,
        ...(league.number_of_players_selection === 'min-max-per-role' && {
          unlimited_player_per_role: false,
        }),
      };
    }
  }
}
