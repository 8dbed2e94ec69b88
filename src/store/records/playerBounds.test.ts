/*
 * Checks the bounds through `getMinMax` alone, with made-up goalkeepers of a single season. Each
 * test builds a list, has `goalkeepers` pick out the bounds of role P, and compares them with
 * figures worked out by hand. The cases cover which value is picked, who counts, and what remains
 * when nobody does.
 */
import { getMinMax } from './playerBounds';
import type { PlayerWithStats } from './players';

/**
 * The step of 7 visits each place from 1 to `count` once only if `count` is no multiple of 7; 14
 * would repeat places. What `figures` returns is spread last and so replaces the defaults.
 */
const players = (count: number, figures: (place: number) => Partial<PlayerWithStats>): PlayerWithStats[] =>
  Array.from({ length: count }, (_, index) => ({
    player_id: `${index}`,
    name: `${index}`,
    role: 'P',
    mantra_roles: ['Por'],
    team_name_short: 'BRV',
    presenze: 20,
    giornate: 38,
    // Neither ascending nor in the order of their texts.
    ...figures(((index * 7) % count) + 1),
  }));

const goalkeepers = (list: PlayerWithStats[]) => {
  const bounds = getMinMax({ s: list }, ['s']).s?.P;
  if (!bounds) throw new Error('No bounds for the season.');
  return bounds;
};

test.each([
  [1, 1, 1],
  [19, 1, 19],
  [20, 2, 20],
  [22, 2, 21],
  [100, 6, 96],
])('of %i values the bounds are number %i and number %i', (count, low, high) => {
  const { min, max } = goalkeepers(players(count, (place) => ({ fmv: place, gol_subiti: place })));
  expect([min.fmv, max.fmv]).toEqual([low, high]);
  expect([min.gol_subiti, max.gol_subiti]).toEqual([high, low]);
});

// 12 of 38 match days is about 0.316 and passes the 0.3 limit, 11 of 38 is about 0.289 and does
// not, so 6 is the one value left and serves as both bounds.
test('players who hardly play shape no season bounds, and absent values none at all', () => {
  const { min, max } = goalkeepers([
    ...players(1, () => ({ mv: 9, presenze: 11 })),
    ...players(1, () => ({ mv: 6, presenze: 12 })),
    ...players(1, () => ({ mv: null })),
    ...players(1, () => ({ mv: 1, giornate: undefined })),
  ]);
  expect([min.mv, max.mv]).toEqual([6, 6]);
  expect(min).not.toHaveProperty('assist');
});

// The first two have 1 of 38 match days, too few for the season's bounds, yet they count here; the
// third is regular but has no recent rating, so his 9 must not appear.
test('the last five match days are measured on whoever was rated in them', () => {
  const { min, max } = goalkeepers([
    ...players(1, () => ({ presenze: 1, presenze_5: 1, fmv_5: 7, gol_subiti_5: 1 })),
    ...players(1, () => ({ presenze: 1, presenze_5: 2, fmv_5: 5, gol_subiti_5: 4 })),
    ...players(1, () => ({ presenze_5: 0, fmv_5: 9, gol_subiti_5: 0 })),
  ]);
  expect([min.fmv_5, max.fmv_5]).toEqual([5, 7]);
  expect([min.gol_subiti_5, max.gol_subiti_5]).toEqual([4, 1]);
});

test('a season without players has the fixed bounds alone', () => {
  expect(goalkeepers([])).toEqual({
    min: { perc_match_with_vote: 0, perc_match_without_cards: 50, perc_match_without_injures: 0 },
    max: { perc_match_with_vote: 95, perc_match_without_cards: 95, perc_match_without_injures: 90 },
  });
});
