import { deepEqual } from 'fast-equals';
import type { AuctionLeague, Fantateam, Purchase, TeamSummary } from '@/store/records/auctions';
import type { Strategy } from '@/store/records/strategies';
import type { PlayersById } from '../selectors';
import type { Summaries } from './Summaries';
import { type Bought, summarizeTeam } from './summarizeTeam';

interface AuctionFacts {
  purchases: readonly Purchase[];
  /** Those in use: the season's, or those of the other European leagues. */
  players: PlayersById;
  league: AuctionLeague;
  strategy?: Pick<Strategy, 'budget'> | null;
  /** Knows who has left since he was bought. */
  otherPlayers: PlayersById;
}

/** By team record, the last summary and all that it was made from. */
const remembered = new WeakMap<Fantateam, { facts: unknown; summary: TeamSummary }>();

/** How every team of the league stands. A team for which nothing has changed keeps its summary's identity. */
export function getTeamPurchasesInfo({
  purchases,
  players,
  league,
  strategy,
  otherPlayers,
}: AuctionFacts): Summaries {
  const boughtBy = new Map<string, Bought[]>(league.fantateams.map(({ fantateam_id }) => [fantateam_id, []]));
  for (const purchase of purchases) {
    const current = players[purchase.player_id];
    boughtBy.get(purchase.fantateam_id ?? '')?.push({
      purchase,
      player: current ?? otherPlayers[purchase.player_id],
      hasLeft: !current,
    });
  }

  const { asta_type, number_of_players_selection, players_settings_data } = league;
  return Object.fromEntries(
    league.fantateams.map((team) => {
      const bought = boughtBy.get(team.fantateam_id) ?? [];
      const facts = {
        bought,
        rules: [asta_type, number_of_players_selection, players_settings_data],
        budget: strategy?.budget,
      };
      const last = remembered.get(team);
      if (last && deepEqual(last.facts, facts)) return [team.fantateam_id, last.summary];
      const summary = summarizeTeam(team, bought, league, strategy);
      remembered.set(team, { facts, summary });
      return [team.fantateam_id, summary];
    }),
  );
}
