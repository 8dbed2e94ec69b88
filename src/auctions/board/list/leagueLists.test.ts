/*
 * Covers the rules that decide what the board lists and selects: merging, leaving out own leagues,
 * sorting, searching, following the selection, and whether a league takes members. The functions
 * are pure, so plain objects are enough.
 */
import type { FindFantaLeague } from '@/store/records/auctions';
import { takesMembers } from './boardLeague';
import { mergeLeagues, otherLeagues, refreshSelection, searchLeagues } from './leagueLists';

/**
 * Makes one team for each entry of members, with null for a free one. What is in more comes last
 * and replaces whole members, fantaleague included.
 */
const league = (id: string, members: (string | null)[] = [], more: Partial<FindFantaLeague> = {}) => ({
  find_fanta_league_id: id,
  name: id,
  start_date: '2025-09-01T18:30:00Z',
  confirmed: false,
  num_teams: 2,
  fantaleague: {
    fantaleague_id: `auction-${id}`,
    fantaleague_name: `Lega ${id}`,
    fantateams: members.map((user_id, index) => ({
      fantateam_id: `${id}-${index}`,
      team_name: `${index}`,
      max_credits: 500,
      position: index + 1,
      user_id,
    })),
  },
  ...more,
});
const idsOf = (leagues: readonly FindFantaLeague[]) =>
  leagues.map(({ find_fanta_league_id }) => find_fanta_league_id);

test('the newest copy of a league takes the place of the first one', () => {
  // The second copy of a brings its new member along but keeps the first position, ahead of b and
  // c.
  const merged = mergeLeagues([league('a'), league('b')], [league('c'), league('a', ['ivo'])]);
  expect(idsOf(merged)).toEqual(['a', 'b', 'c']);
  expect(merged[0]?.fantaleague?.fantateams).toHaveLength(1);
});

test('other leagues are those that the person has no part in, the latest start first', () => {
  const leagues = [
    league('early', [], { start_date: '2025-08-01T18:30:00Z' }),
    league('own', ['me']),
    league('joined elsewhere', ['ivo']),
    league('undated', [], { start_date: 'soon' }),
    league('bare', [], { fantaleague: null }),
    league('same time'),
  ];
  // The listed copy of "joined elsewhere" does not know about the person yet; only its id among
  // the own leagues removes it. "bare" and "same time" start together and keep their given order,
  // while the unreadable date counts as 0 and goes last.
  const others = otherLeagues(leagues, [league('joined elsewhere', ['ivo', 'me'])], 'me');
  expect(idsOf(others)).toEqual(['bare', 'same time', 'early', 'undated']);
  expect(others.every(({ isIscritto }) => isIscritto === false)).toBe(true);
  // The search ignores case and outer spaces, so it looks for "lega s". A league without an
  // auction has no name to match, yet an empty search keeps it.
  expect(idsOf(searchLeagues(others, 'LEGA S '))).toEqual(['same time']);
  expect(searchLeagues(others, '')).toHaveLength(4);
});

test('the selected league follows what the person does with it', () => {
  const guest = { ...league('a', ['ivo']), isIscritto: false };
  const joined = league('a', ['ivo', 'me']);
  const member = { ...joined, isIscritto: true };
  const lists = { myLeagues: [], others: [], isReading: false };

  expect(refreshSelection(undefined, lists)).toBeUndefined();
  expect(refreshSelection(guest, { ...lists, myLeagues: [joined] })).toEqual(member);
  // Left, while others can still join it.
  expect(refreshSelection(member, { ...lists, others: [guest] })).toEqual(guest);
  // Left for good.
  expect(refreshSelection(member, lists)).toBeUndefined();
  // Nobody knows yet.
  expect(refreshSelection(member, { ...lists, myLeagues: undefined })).toEqual(member);
  // Missing from both lists is no proof of having left while newer replies are on their way.
  expect(refreshSelection(member, { ...lists, isReading: true })).toEqual(member);
  // A league that the person never joined stays selected even when the lists no longer have it.
  expect(refreshSelection(guest, lists)).toEqual(guest);
});

test.each([
  ['has a free team', league('a', ['ivo', null]), true],
  ['counts an empty owner as none', league('a', ['ivo', '']), true],
  ['is full', league('a', ['ivo', 'me']), false],
  ['was closed by its organiser', league('a', ['ivo', null], { confirmed: true }), false],
  ['has no auction yet', league('a', [], { fantaleague: null }), true],
])('a league that %s takes members: %#', (_, announced, expected) => {
  // Each case has two places: two members fill them, while a league without an auction counts none
  // and stays open.
  expect(takesMembers(announced)).toBe(expected);
});
