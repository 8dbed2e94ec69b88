/*
 * Checks the smaller rules of advice: how long a live lasts, what the filter bar counts and
 * changes, and how rosters, lineups and trades become rows. The bar is driven through its onChange
 * handlers, with a plain array catching the changes it asks for. The roster tests share the sample
 * players and compare mostly by name.
 */
import type { ExclusiveFilter, ToggleFilter } from '@/components/MD';
import { unwrap } from '@/plain/rows';
import { samplePlayers } from '@/players/list/samplePlayers';
import type { Expert } from '@/store/records/creators';
import type { ProbableLineup, ProbableLineupEntry } from '@/store/records/seasons';
import type { AdviceFilter } from './adviceRecords';
import { getAdviceFilters } from './getAdviceFilters';
import { getExchangePlayers } from './getExchangePlayers';
import { getLineupPlayers } from './getLineupPlayers';
import { getMaxPlayersToPickPerRole } from './getMaxPlayersToPickPerRole';
import { getMyTeam } from './getMyTeam';
import { isExpertLive } from './isExpertLive';
import { sampleExpert, sampleRequest, sampleResponse } from './sampleAdvice';

const now = Date.parse('2025-02-01T12:00:00Z');
/**
 * The same span as LONGEST_LIVE in isExpertLive; the two have to change together.
 */
const THREE_HOURS = 10_800_000;

// The limit is exclusive: one ms less than three hours is live, exactly three hours is not. An
// undefined start is read as now, so no time has passed, whereas null means offline. An unreadable
// date gives NaN, and a comparison with NaN is false.
test.each<[string, Partial<Expert> | undefined, boolean]>([
  ['just before three hours have passed', { last_live_time: now - THREE_HOURS + 1 }, true],
  ['after three hours', { last_live_time: now - THREE_HOURS }, false],
  ['a start given as a date’s text', { last_live_time: '2025-02-01T11:00:00Z' }, true],
  ['no start known', {}, true],
  ['no start', { last_live_time: null }, false],
  ['an unreadable start', { last_live_time: 'ieri' }, false],
  ['ended', { is_live: null, last_live_time: now }, false],
  ['nobody', undefined, false],
])('live: %s', (_title, more, expected) => {
  // Undefined goes through as no expert at all. The row's fields come after is_live, so "ended"
  // can set it to null.
  expect(isExpertLive(more && sampleExpert('anna', { is_live: 'live', ...more }), now)).toBe(expected);
});

describe('the filter bar', () => {
  function bar(filter: Partial<AdviceFilter>) {
    const before: AdviceFilter = {
      premium: 'live',
      adviceType: ['tutti'],
      adviceState: 'complete',
      ...filter,
    };
    // Collects what the bar passes to its callback; the filter itself stays as it was, so later
    // calls still start from it.
    const changes: Partial<AdviceFilter>[] = [];
    // Of the premium requests 1 and 3 still wait: 2 has an answer by "me", "elsewhere" has a count
    // of 1 and "own" was asked by "me". Of the public ones only "open" waits, which makes the
    // badges 2, 0 and 1.
    const requests = [
      sampleRequest('open'),
      sampleRequest('answered', { num_risposte: '2' }),
      ...(['1', '2', '3'] as const).map((name) => sampleRequest(name, { request_type: 'premium' })),
      sampleRequest('elsewhere', { request_type: 'premium', num_risposte: '1' }),
      sampleRequest('own', { request_type: 'premium', request_user_id: 'me' }),
    ];
    const answers = [sampleResponse('2', 'me')];
    const filters = getAdviceFilters(true, before, (next) => changes.push(next), requests, answers, 'me');
    const [premium, adviceType, adviceState] = filters as [ExclusiveFilter, ToggleFilter, ExclusiveFilter];
    return { premium, adviceType, adviceState, changes };
  }

  test('counts what still waits for this creator', () => {
    expect(bar({}).premium.badges).toEqual({ premium: 2, live: 0, public: 1 });
  });

  test('another audience starts afresh, the same one changes nothing', () => {
    const { premium, adviceState, changes } = bar({ adviceType: ['scambio'] });
    premium.onChange(undefined, 'live');
    premium.onChange(undefined, 'public');
    adviceState.onChange(undefined, 'pending');
    // Three calls leave two changes, since choosing "live" again is ignored. The second change
    // still says "live" and "scambio" because the bar was built from the filter before the first.
    expect(changes).toEqual([
      { premium: 'public', adviceType: ['tutti'], adviceState: 'pending' },
      { premium: 'live', adviceType: ['scambio'], adviceState: 'pending' },
    ]);
  });

  // "tutti" excludes the other kinds: adding a kind to it leaves that kind alone, adding it to
  // others leaves only "tutti", and an empty choice falls back to it.
  test.each<[AdviceFilter['adviceType'], string[], AdviceFilter['adviceType']]>([
    [['tutti'], ['tutti', 'scambio'], ['scambio']],
    [['scambio', 'formazione'], ['scambio', 'formazione', 'tutti'], ['tutti']],
    [['scambio'], [], ['tutti']],
    [['scambio'], ['scambio', 'formazione'], ['scambio', 'formazione']],
  ])('kinds: from %j, %j gives %j', (adviceType, chosen, expected) => {
    const { adviceType: kinds, changes } = bar({ adviceType });
    kinds.onChange(undefined, chosen);
    expect(changes).toMatchObject([{ adviceType: expected }]);
  });
});

const named = (rows: readonly { name: string }[]) => rows.map(({ name }) => name);

test('rosters stand by role and name, without whom the season does not know', () => {
  // Puts an id in front that no sample player has; it must vanish from the rows.
  const ids = ['nobody', ...samplePlayers.map(({ player_id }) => player_id)];
  const team = {
    season_team_players: ids.map((player_id) => ({ season_team_id: 't', player_id, price: 1 })),
  };
  // The two orders differ only in BESTINÒ and MERLAZZO, which change places with the role system.
  const classic = ['GROPPARO', 'ZAPPALORI', 'BESTINÒ', 'MERLAZZO', 'ADUNTI', 'OSTERNI'];
  const mantra = ['GROPPARO', 'ZAPPALORI', 'MERLAZZO', 'BESTINÒ', 'ADUNTI', 'OSTERNI'];
  expect(named(getMyTeam(false, samplePlayers, team).rows)).toEqual(classic);
  expect(named(getMyTeam(true, samplePlayers, team).rows)).toEqual(mantra);
  expect(named(getLineupPlayers(ids, samplePlayers, false, undefined).rows)).toEqual(classic);
});

test('a lineup says what is expected of each player', () => {
  const entry = (player_id: string, revidazurid_state: string) =>
    ({ player_id, revidazurid_state }) as ProbableLineupEntry;
  // The null among the starters is an empty place and must not upset the search for a player.
  const atalanta = {
    starters: [null, entry('ADUNTI', 'titolare')],
    substitutes: [],
    injured: [entry('MERLAZZO', 'injured')],
    suspended: [],
  } as Partial<ProbableLineup> as ProbableLineup;
  const { rows } = getLineupPlayers(['ADUNTI', 'MERLAZZO', 'GROPPARO'], samplePlayers, false, {
    Atalanta: atalanta,
  });
  // Given as ADUNTI, MERLAZZO, GROPPARO, the rows come back in roster order. GROPPARO is in none
  // of the lists, so he gets 0 and no injury.
  expect(rows).toMatchObject([
    { name: 'GROPPARO', isInjured: false, titolaritaPercentage: 0 },
    { name: 'MERLAZZO', isInjured: true, titolaritaPercentage: 0 },
    { name: 'ADUNTI', isInjured: false, isDisqualified: false, titolaritaPercentage: 100 },
  ]);
});

test('a trade has two sides, each in the order in which it was put together', () => {
  const playersById = unwrap(samplePlayers, 'player_id');
  const sides = (players?: [string[], string[]]) =>
    getExchangePlayers(false, playersById, { players }).rows.map(named);
  expect(sides([['OSTERNI', 'nobody', 'ADUNTI'], ['GROPPARO']])).toEqual([
    ['OSTERNI', 'ADUNTI'],
    ['GROPPARO'],
  ]);
  // With players undefined the default empty list applies, and both sides are empty instead of
  // failing.
  expect(sides()).toEqual([[], []]);
});

test('a creator picks at most as many as a lineup has of the role', () => {
  // The lists count up from 1 without gaps, so their length is also the highest number allowed.
  const most = (['P', 'D', 'C', 'A'] as const).map((role) => getMaxPlayersToPickPerRole(role).length);
  expect(most).toEqual([1, 5, 5, 3]);
});
