/*
 * Fills the state with a recent demo auction, a finished league with all its squads dealt, and the
 * league board. `addAuctions` needs the users to be there already, since it picks the participants
 * from them by role. `auctionRealtimeValues` later turns the purchases stored in any such state
 * into the shape of the realtime databases.
 */
import type { Context } from '../context';
import type { State } from '../state/state';
import { addLeagueBoard } from './leagueBoard';
import { addLeague, demoAccountId } from './leagues';
import { seededId } from './random';
import { dealRosters, salesOf } from './rosters';

const day = 24 * 3_600_000;

/** The auction whose squads the demo account follows through the season. */
export const finishedLeagueId = seededId('league/finished');

export function addAuctions(context: Context) {
  const { state, clock } = context;
  // Leaves out the demo account, which each league places by hand; otherwise it would take part
  // twice.
  const idsOf = (role: string) =>
    Object.values(state.users)
      .filter(({ record }) => record.role === role && record.user_id !== demoAccountId)
      .map(({ record }) => record.user_id);
  const friends = idsOf('user');
  const creators = idsOf('creator').slice(0, 3);

  addLeague(context, seededId('league/demo'), {
    fantaleague_name: 'Asta degli amici',
    people: [demoAccountId, ...friends],
    teamNames: ['Brivido Caldo', 'Real Ornella', 'Atletico Tullio', 'Fulviense', 'Soldarelli Soccer'],
    num_teams: 10,
    daysAgo: 0.2,
  });

  const finished = addLeague(context, finishedLeagueId, {
    fantaleague_name: 'Lega del Lunedì',
    people: [...friends.slice(0, 1), demoAccountId, ...friends.slice(1), ...creators],
    teamNames: [
      'Ornella Park Rangers',
      'Brivido Freddo',
      'Dinamo Tullio',
      'Fulvia Rossa',
      'Ivo Saturno',
      'Radio Clandestina',
      'Palmira Ladies',
      'Foglio di Calcolo',
    ],
    num_teams: 8,
    daysAgo: 150,
    auction_running: false,
  });
  // Read back from the stored record, so that the squads fit the number of teams and credits the
  // league really has.
  const { num_teams = 0, num_credits = 0 } = finished.record;
  const rosters = dealRosters('finished', num_teams, num_credits);
  // The sales carry the same age as the league, 150 days.
  finished.purchases = salesOf(finished, rosters, clock.now() - 150 * day);

  addLeagueBoard(context, friends, creators);
}

/** What the auctions' realtime databases hold of these leagues, by instance: rooms read the sales there. */
export function auctionRealtimeValues({ auctions }: State) {
  const instances: Record<string, { purchases: Record<string, unknown> }> = {};
  for (const { record, purchases } of Object.values(auctions.leagues)) {
    if (purchases.length === 0) continue;
    const instance = `brivolo-asta-${record.db}`;
    // Leagues with the same `db` share an instance, so one that is already there is added to and
    // not replaced.
    instances[instance] ??= { purchases: {} };
    instances[instance].purchases[record.fantaleague_id] = Object.fromEntries(
      purchases.map((purchase) => [purchase.purchase_id, purchase]),
    );
  }
  return instances;
}
