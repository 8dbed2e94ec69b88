/*
 * Looks up, imports and updates leagues of an outside platform. An import copies one competition
 * into a stored season of the caller and keeps the platform's league and team ids beside the new
 * local ones. A later update uses those ids to find the league again and to match each squad to
 * its team.
 */
import { randomUUID } from 'node:crypto';
import type { Season, SeasonTeamPlayer } from '@/store/records/seasons';
import type { Call } from '../../http/call';
import { isRecord } from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import type { Routes } from '../../http/routes';
import type { Account } from '../../state/state';
import { findLeagueById, findOutsideLeague, obstacleTo, outsideRosters } from '../../world/outsideLeagues';
import type { RosterPlace } from '../../world/rosters';
import { ownSeason, touch } from './access';
import { storeSeason } from './seasons';

/** What the platform calls a classic league; any other number is a mantra one. */
const classicType = 1;
const mantraType = 2;

function lookUpLeague(call: Call) {
  const slug = call.requiredText('lega');
  const league = findOutsideLeague(slug);
  // An unknown league is a normal answer here, with the obstacle added if one is known, while
  // `importLeague` refuses it with a 404.
  if (!league) return { notFound: true, ...obstacleTo(slug) };
  const { legaId, legaName, season_type, competitions } = league;
  const type = season_type === 'classic' ? classicType : mantraType;
  return { legaId, legaName, legaLogo: 'no_logo', type, teams: competitions };
}

/**
 * A team without a roster gets an empty squad.
 */
const rosterOf = (season_team_id: string, places: RosterPlace[] = []): SeasonTeamPlayer[] =>
  places.map((place) => ({ season_team_id, ...place }));

/** The caller's team is the one that he names as `selectedTeam`. */
function importLeague(call: Call, account: Account): Season {
  const league = findOutsideLeague(call.requiredText('lega'));
  if (!league) throw new Refusal(404, 'Lega non trovata');
  const { competition_id, selectedTeam } = call.fields;
  const competition = league.competitions.find(({ id }) => id === competition_id);
  if (!competition) throw new Refusal(404, 'Questa competizione non esiste');

  const rosters = outsideRosters(league);
  const { legaName: name, season_type, legaId: revidazurid_lega_id } = league;
  const season = { season_id: randomUUID(), name, season_type, revidazurid_lega_id };
  const teams = competition.teams.map((team) => {
    // The local id is new with each import, so importing a league twice makes separate teams.
    // `team_id` stays the link to the platform.
    const season_team_id = randomUUID();
    // `selectedTeam` comes unchecked from the request, hence the test before reading it. If it
    // matches no team, no team gets the caller as its user.
    const isOwn = isRecord(selectedTeam) && selectedTeam.team_id === team.team_id;
    return {
      season_team_id,
      team_id: team.team_id,
      name: team.name,
      user_id: isOwn ? account.id : null,
      season_team_players: rosterOf(season_team_id, rosters[team.team_id]),
    };
  });
  return storeSeason(call, account, season, teams);
}

/** Brings the squads to what they are on the platform, where the teams have traded players since the last time. */
function synchronise(call: Call, account: Account): Season {
  const season = ownSeason(call, account, call.requiredText('seasonId'));
  const league = findLeagueById(season.record.revidazurid_lega_id ?? '');
  if (!league) throw new Refusal(409, 'Questa lega non è stata importata');
  // Counted up before the rosters are worked out, so the first update asks for round 1 and the
  // next for round 2; the import gives no round.
  season.trades = (season.trades ?? 0) + 1;
  const rosters = outsideRosters(league, season.trades);
  for (const team of season.teams) {
    // The squad is replaced as a whole, so changes made by hand since the last update are lost.
    // Teams without a platform id keep theirs.
    if (team.team_id) team.season_team_players = rosterOf(team.season_team_id, rosters[team.team_id]);
  }
  touch(season, call.context.clock.now());
  return season.record;
}

/** The main and the serverless API both have them. */
export const outsideLeagueRoutes: Routes = {
  'season/get-base-info-lega': lookUpLeague,
  'season/import-league': importLeague,
  'season/re-sync': synchronise,
};
