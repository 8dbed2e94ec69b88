/*
 * Checks how elevens are rebuilt for a past day and what bonus rows follow from them. Both tests
 * share one lineup and one set of ratings, in which four of the eleven starters have no vote. The
 * first looks at matches whose lineup is broken or absent, the second feeds a rebuilt eleven into
 * bonusRows.
 */
import appConfig from '@/config';
import { crashReporter } from '@/platform/crashReporter';
import type { BRVMatch } from '@/store/records/game';
import type { PlayerWithStats } from '@/store/records/players';
import { bonusRows } from './bonusRows';
import { pastTeams } from './pastTeams';

/**
 * The first letter of each id doubles as the player's role below, and the order matches the 4-3-3
 * formation. D5 is added as the twelfth man, the only one on the bench.
 */
const eleven = ['P1', 'D1', 'D2', 'D3', 'D4', 'C1', 'C2', 'C3', 'A1', 'A2', 'A3'];
const lineup = {
  formation: '4-3-3',
  players: [...eleven, 'D5'].map((player_id, position) => ({ player_id, position })),
};

/** Everybody was rated on match day 12 but the goalkeeper, two defenders and a forward. */
const players = Object.fromEntries(
  [...eleven, 'D5'].map((player_id) => {
    const vote = ['P1', 'D1', 'D2', 'A1'].includes(player_id) ? null : 6;
    const gamestats = [{ player_id, day: 12, season: appConfig.currentSeason, vote }];
    return [player_id, { player_id, role: player_id[0], gamestats } as PlayerWithStats];
  }),
);

const match = (fields: object) =>
  ({ type: 'ranked', team_home_lineup: lineup, team_away_lineup: lineup, ...fields }) as BRVMatch;

test('a match with an odd lineup, or none, leaves the others of the day alone', () => {
  const report = jest.spyOn(crashReporter, 'report').mockImplementation();
  // A null entry makes the lineup throw while it is read, whereas a lineup that is null as a whole
  // is handled without an error. That is why just one report is expected for the two matches.
  const odd = { ...lineup, players: [null] };
  const [first, second, third] = pastTeams(
    [match({ team_home_lineup: odd }), match({ team_home_lineup: null }), match({})],
    players,
    12,
  );
  expect(report).toHaveBeenCalledTimes(1);
  expect(first?.homeTeam).toEqual([]);
  expect(second?.homeTeam).toEqual([]);
  expect(second?.awayTeam).toHaveLength(11);
  // D5 is the bench's only defender and fills one of the two gaps in defence. The goalkeeper, the
  // other defender and the forward become reserves.
  expect(third?.homeTeam).toEqual([
    ...['riserva', 'D3', 'D4', 'D5', 'riserva', 'C1', 'C2', 'C3', 'A2', 'A3', 'riserva'],
  ]);
});

test('the bonuses beside the votes', () => {
  // Without an away lineup the away side has no reserves, so the first row reads "11 0".
  const [teams] = pastTeams([match({ team_away_lineup: null })], players, 12);
  if (!teams) throw new Error('No elevens');
  const badge = { item_id: 'b', level: 2, item: { item_id: 'b', item_type: 'badge' } };
  const creator = { type: 'creator', team_away_info: { user_id: 'u', userItems: [badge] } };
  const figures = (fields: object, type: 'live' | 'prev') =>
    bonusRows(match(fields), type, teams, {
      homeBonus: 0.5,
      homeDefenseBonus: 0,
      awayGoalkeeper: 0.5,
    } as never)
      .filter(({ title }) => title !== 'current_formation_label')
      .map(({ home, away }) => `${home} ${away}`);

  // 3 for the reserve in goal, and 4 for each of the two others.
  expect(figures(creator, 'live')).toEqual(['11 0', '+0.5 0', '0 +1', '0 0', '0 +0.5']);
  // The live points are passed here too but must not show: only stored fields count, without a
  // sign. The match is ranked, so the away bonus row is missing.
  expect(figures({ home_bonus: 1.5, defense_bonus_away: 3 }, 'prev')).toEqual([
    '11 0',
    '1.5 0',
    '0 3',
    '0 0',
  ]);
});
