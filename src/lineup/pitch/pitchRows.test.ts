/*
 * Runs `pitchRows` on a sample squad and compares who lands in which line, for classic, mantra,
 * club and manager pitches. The squad is shared by the tests as a list, grouped by role and keyed
 * by `player_id`; `drawn` reduces the rows to plain names, so that an expectation shows only the
 * order within a line.
 */
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { buildBestMantra } from '../best/buildBestMantra';
import { sampleSquad } from '../sampleSquad';
import { modulesOf } from './modulesOf';
import { pitchRows } from './pitchRows';

const ofRole = (role: string) => sampleSquad.filter((player) => player.role === role);
/**
 * Has no E or T on purpose: on a classic pitch E draws from D, and T from C.
 */
const byRole = { P: ofRole('P'), D: ofRole('D'), C: ofRole('C'), A: ofRole('A') };
const byId = Object.fromEntries(sampleSquad.map((player) => [player.player_id, player]));

function drawn(...args: Parameters<typeof pitchRows>) {
  const rows = pitchRows(...args);
  // A free place becomes its role in brackets, such as "(A)", and a line without places has no key
  // at all.
  return Object.fromEntries(
    rows.map(({ line, places }) => [line, places.map(({ player, role }) => player?.name ?? `(${role})`)]),
  );
}
const names = (players: readonly PlayerTableRow[], from: number, to: number) =>
  players.slice(from, to).map(({ name }) => name);

test('a row of wide players takes the best of their role, and the line behind it the next ones', () => {
  // E is filled before D from the same list, so it gets defenders 0 and 1 and D goes on from 2.
  // Without a criterion the squad's own order decides.
  expect(drawn({}, '5-4-1', { players: byRole })).toMatchObject({
    E: names(byRole.D, 0, 2),
    D: names(byRole.D, 2, 5),
  });
  // The null forward is filtered out, which leaves the A place free instead of failing.
  expect(drawn({}, '4-5-1', { players: { ...byRole, A: [null] } })).toMatchObject({
    T: names(byRole.C, 0, 2),
    C: names(byRole.C, 2, 5),
    A: ['(A)'],
  });
});

test('everybody in the best mantra eleven has a place, in every module', () => {
  const use = { isMantra: true };
  for (const module of modulesOf(use)) {
    const lineup = buildBestMantra(sampleSquad, byId, true, module);
    const content = { players: sampleSquad, playersList: byId };
    const placed = Object.values(drawn(use, module, content)).flat();
    const fielded = Object.values(lineup ?? {}).flatMap((players) => players.map(({ name }) => name));
    // The module is compared along with the count so that a failure in the loop names it.
    expect([module, fielded.length]).toEqual([module, 11]);
    // Sorted because places come line by line while the eleven is grouped by role; only who is
    // fielded matters here.
    expect(placed.sort()).toEqual(fielded.sort());
  }
});

test('a mantra place takes who fits it, and a free one says whom it would take', () => {
  const defendersOf = (players: string[], filterPlayers?: boolean) => {
    const squad = sampleSquad.filter(({ name }) => players.includes(name));
    // An undefined `filterPlayers` falls back to true, so the place lists its roles in the
    // module's order; false reverses them, and "Dc/B" becomes "B/Dc".
    return drawn({ isMantra: true }, '3-4-3', { players: squad, playersList: byId, filterPlayers }).D;
  };
  const centreBacks = ['OSTERVALD', 'MONTESECCO'];
  expect(defendersOf([...centreBacks, 'VUKASOVEC'])).toEqual([...centreBacks, 'VUKASOVEC']);
  expect(defendersOf(centreBacks)).toEqual([...centreBacks, '(Dc/B)']);
  expect(defendersOf(centreBacks, false)).toEqual([...centreBacks, '(B/Dc)']);
});

test.each(['T', 'E'])('a club in 3-3-2-2 shows its wide players who come as line %s', (line) => {
  // Only one of the two lines is given at a time. For this module T takes its own players and then
  // those of E, so both cases must give the same row.
  const players = { ...byRole, [line]: byRole.C.slice(6) };
  expect(drawn({ formazioneTipo: true }, '3-3-2-2', { players }).T).toEqual(names(byRole.C, 6, 8));
});

test('the manager game fills places by number, and asks for a role in each', () => {
  // The index in this list is the place's number: place 1 finds a player, while place 5 meets the
  // null, which comes out as undefined.
  const rows = pitchRows({ mode: 'manager' }, '5-3-2', { players: [...sampleSquad.slice(0, 5), null] });
  const wide = rows.find(({ line }) => line === 'E')?.places;
  expect(wide).toEqual([
    { role: 'D', classicRole: 'D', position: 1, player: sampleSquad[1] },
    { role: 'D', classicRole: 'D', position: 5, player: undefined },
  ]);
});
