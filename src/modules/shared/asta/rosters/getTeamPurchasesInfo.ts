import { deepEqual } from 'fast-equals';
import type { AuctionLeague, Purchase, TeamSummary } from '@/store/records/auctions';
import type { Strategy } from '@/store/records/strategies';
import type { PlayersById } from '../selectors';
import type { Summaries } from './Summaries';
import { type Bought, summarizeTeam } from './summarizeTeam';

interface AuctionFacts {
  purchases: readonly Purchase[];
  /** Those in use: the season's, or those of other European leagues. */
  players: PlayersById;
  league: AuctionLeague;
  strategy?: Pick<Strategy, 'budget'> | null;
  /** Knows who has left since he was bought. */
  otherPlayers: PlayersById;
}

/** The last summaries by `fantateam_id`, each with all that it was made from. */
let remembered: ReadonlyMap<string, { facts: unknown; summary: TeamSummary }> = new Map();

function boughtByTeam({ purchases, players, league, otherPlayers }: AuctionFacts): Map<string, Bought[]> {
  const teams = new Map<string, Bought[]>(league.fantateams.map(({ fantateam_id }) => [fantateam_id, []]));
  for (const purchase of purchases) {
    const { fantateam_id, player_id } = purchase;
    const current = players[player_id];
    teams
      .get(fantateam_id ?? '')
      ?.push({ purchase, player: current ?? otherPlayers[player_id], hasLeft: !current });
  }
  return teams;
}

/**
 * How every team of the league stands. A sale concerns one team, and a player's record is large: teams for
 * which nothing has changed keep the summary that they had, also its identity.
 */
export function getTeamPurchasesInfo(auction: AuctionFacts): Summaries {
  const { league, strategy } = auction;
  const teams = boughtByTeam(auction);
  remembered = new Map(
    league.fantateams.map((team) => {
      const { fantateam_id, max_credits } = team;
      const bought = teams.get(fantateam_id) ?? [];
      const rules = [league.asta_type, league.number_of_players_selection, league.players_settings_data];
      const facts = [max_credits, bought, rules, strategy?.budget];
      const last = remembered.get(fantateam_id);
      const isUnchanged = last && deepEqual(last.facts, facts);
      return [
        fantateam_id,
        isUnchanged ? last : { facts, summary: summarizeTeam(team, bought, league, strategy) },
      ];
    }),
  );
  return Object.fromEntries([...remembered].map(([fantateam_id, { summary }]) => [fantateam_id, summary]));
}
