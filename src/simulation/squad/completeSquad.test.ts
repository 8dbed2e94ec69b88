/*
 * Checks with generated seasons and with small hand-made squads how `completeSquad` fills the
 * empty places. The builders make players, `place` and `seat` put in what the person has chosen,
 * and `complete` derives the ratings from the players and runs the completion with seeded draws.
 * Two property tests hold the rules on credits, duplicates and kept places over many strategies;
 * the other tests pin down single choices.
 */
import fc from 'fast-check';
import type { ClassicRole } from '@/store/records/players';
import { seededRandom } from '../../../sandbox/world/random';
import type { CompletionPlayer } from './CompletionPlayer';
import { completeSquad } from './completeSquad';
import { type CompletionSlot, type CompletionSquad, rosa } from './rosa';

const roles = ['P', 'D', 'C', 'A'] as const;

function player(role: ClassicRole, id: string, known: Partial<CompletionPlayer> = {}): CompletionPlayer {
  // Serves as the club too, so nobody has a club mate by accident; a test that wants one passes
  // `team`.
  const unlikeOthers = `${role}${id}`;
  return {
    ...{ id: unlikeOthers.padEnd(36, '-'), player_name: id, role, team: unlikeOthers },
    ...{ price: 1, fascia: 5, rating: 3, ...known },
  };
}

/**
 * The price goes into the id, so two groups of one role stay apart when their prices differ.
 */
const many = (role: ClassicRole, count: number, known?: Partial<CompletionPlayer>) =>
  Array.from({ length: count }, (_, place) => player(role, `${known?.price ?? ''}/${place}`, known));

/** Each with its own draws, so that a failure can be repeated. */
function complete(players: CompletionPlayer[], credits: number, squad: CompletionSquad, seed = '1') {
  const ratings = Object.fromEntries(
    players.map(({ id, rating }) => [id, { player_id: id, rating_classic: rating }]),
  );
  return completeSquad(players, credits, squad, false, {}, ratings, seededRandom(seed));
}

const slotsOf = (squad: CompletionSquad) => roles.flatMap((role) => squad[role].slots);
const costOf = (slots: CompletionSlot[]) => slots.reduce((sum, { price = 0 }) => sum + price, 0);
const namesIn = (squad: CompletionSquad, role: ClassicRole) =>
  squad[role].slots.map(({ id_player, player_name }) => (id_player ? player_name : null));

function place(squad: CompletionSquad, role: ClassicRole, index: number, slot: Partial<CompletionSlot>) {
  squad[role].slots = squad[role].slots.map((old, at) => (at === index ? { ...old, ...slot } : old));
}

const seat = ({ id }: CompletionPlayer, slot: Partial<CompletionSlot> = {}) => ({
  ...{ id_player: id, locked: true },
  ...slot,
});

const sizes = { P: 25, D: 60, C: 60, A: 40 };

/** The players of a small season in a strategy that pays `top` percent for the best of each role. */
function season(seed: string, credits: number, top: Record<ClassicRole, number>, tiered: number) {
  const random = seededRandom(seed);
  return roles.flatMap((role) =>
    Array.from({ length: sizes[role] }, (_, rank) => {
      // Worth falls steeply with the rank, and the draw takes away up to 30 percent. With a `top`
      // of 36 and 500 credits the best player costs 126 to 180.
      const worth = Math.exp((-7 * rank) / sizes[role]) * (0.7 + 0.3 * random());
      // With half of 60 players tiered, ranks 0 to 4 get tier 1 and ranks 25 to 29 tier 6; from
      // rank 30 on there is no tier.
      const isTiered = rank < tiered * sizes[role];
      return player(role, `${rank}`, {
        team: `${rank % 20}`,
        price: Math.round((worth * top[role] * credits) / 100),
        fascia: isTiered ? 1 + Math.floor((rank * 6) / (tiered * sizes[role])) : undefined,
        obiettivo: random() < 0.1,
        rating: Math.round(worth * 10) / 2,
      });
    }),
  );
}

const percent = fc.integer({ min: 0, max: 100 });
const perRole = <Value>(value: fc.Arbitrary<Value>) => fc.record({ P: value, D: value, C: value, A: value });
const anyStrategy = fc.record({
  seed: fc.string(),
  credits: fc.oneof(fc.integer({ min: 1, max: 60 }), fc.integer({ min: 60, max: 1500 })),
  budget: perRole(percent),
  top: perRole(fc.integer({ min: 1, max: 60 })),
  tiered: fc.constantFrom(0, 0.1, 0.5, 1),
});

function emptySquad(budget: Record<ClassicRole, number>) {
  const squad = rosa();
  // 0 percent leaves the budget that `rosa` gives. The shares of the four roles need not add up to
  // 100.
  for (const role of roles) if (budget[role]) squad[role].budget = budget[role] / 100;
  return squad;
}

test('no strategy and no split of the budget makes an empty page cost more than its credits', () => {
  fc.assert(
    fc.property(anyStrategy, ({ seed, credits, budget, top, tiered }) => {
      const players = season(seed, credits, top, tiered);
      const slots = slotsOf(complete(players, credits, emptySquad(budget), seed));
      expect(costOf(slots)).toBeLessThanOrEqual(credits);
      const placed = slots.flatMap(({ id_player }) => id_player ?? []);
      expect(new Set(placed).size).toBe(placed.length);
    }),
    { numRuns: 1000, seed: 1 },
  );
});

test('whatever the person placed stays as it is, and the rest of the credits holds for the others', () => {
  const picks = fc.array(
    fc.record({ role: fc.constantFrom(...roles), index: fc.nat(5), rank: fc.nat(24), price: fc.nat(350) }),
    { maxLength: 8 },
  );
  fc.assert(
    fc.property(anyStrategy, picks, ({ seed, credits, budget, top, tiered }, placed) => {
      const players = season(seed, credits, top, tiered);
      const squad = emptySquad(budget);
      for (const { role, index, rank, price } of placed) {
        const chosen = players.find(({ id }) => id === player(role, `${rank}`).id);
        // A drawn place may lie beyond the role's places. A later pick can replace an earlier one,
        // and the same player may end up in two places.
        if (chosen && squad[role].slots[index]) place(squad, role, index, seat(chosen, { price }));
      }
      // The copy shows that the completion leaves the squad it was given unchanged.
      const before = structuredClone(squad);
      const completed = complete(players, credits, squad, seed);
      expect(squad).toEqual(before);

      const seen = new Set<string>();
      const kept: CompletionSlot[] = [];
      roles.forEach((role) => {
        squad[role].slots.forEach(({ id_player, price }, index) => {
          // Of a player placed twice the first place counts; the second is free to be filled.
          if (!id_player || seen.has(id_player)) return;
          seen.add(id_player);
          const slot = completed[role].slots[index];
          expect(slot).toMatchObject({ id_player, ...(price && { price }) });
          if (slot) kept.push(slot);
        });
      });
      // The kept players may cost more than the credits on their own: 600 kept against 500 credits
      // allow 600, so the others may add nothing.
      expect(costOf(slotsOf(completed))).toBeLessThanOrEqual(Math.max(credits, costOf(kept)));
    }),
    { numRuns: 200, seed: 2 },
  );
});

test('every place is filled where nobody goes for a single credit', () => {
  const top = { P: 8, D: 6, C: 12, A: 36 };
  const cheapest = 5;
  // With 5 as the lowest price, keeping a single credit for each empty place would be too little;
  // the reserve has to go by what the cheapest players really cost.
  const players = season('dear', 500, top, 0.5).map((one) => ({ ...one, price: one.price + cheapest }));
  for (let run = 0; run < 20; run += 1) {
    const slots = slotsOf(complete(players, 500, rosa(), `${run}`));
    expect(slots.filter(({ id_player }) => !id_player)).toEqual([]);
    // Hardly anything is left over.
    expect(costOf(slots)).toBeGreaterThan(480);
  }
});

test('an attacker placed at a high price is paid for before the other roles are', () => {
  const dear = player('A', 'dear', { price: 350 });
  // 59 percent of 500 credits is 295, less than the 350 that the attacker takes, so all other
  // places have to share the remaining 150.
  const squad = emptySquad({ P: 9, D: 11, C: 21, A: 59 });
  place(squad, 'A', 0, seat(dear));
  const players = [dear, ...season('rest', 500, { P: 8, D: 6, C: 12, A: 36 }, 0.5)];
  const slots = slotsOf(complete(players, 500, squad));
  expect(slots.every(({ id_player }) => id_player)).toBe(true);
  expect(costOf(slots)).toBeLessThanOrEqual(500);
});

test('a player in two places keeps the first, and the other one costs nothing when nobody else is there', () => {
  const twice = player('A', 'twice', { price: 40 });
  const dear = player('A', 'dear', { price: 50, fascia: 1 });
  const squad = rosa();
  squad.A.budget = 1;
  squad.A.slots = squad.A.slots.slice(0, 3);
  place(squad, 'A', 1, seat(twice, { price: 40, fascia: 4, fascia_preferita: 4 }));
  place(squad, 'A', 2, seat(twice, { price: 40, fascia: 4, fascia_preferita: 4 }));
  // The player at 40 keeps his first place and leaves 70 of 110, enough for the one at 50. Were
  // his second place still counted, 30 would be left and the other could not be bought.
  const { A } = complete([twice, dear], 110, squad);
  expect(A.slots.map(({ id_player, price }) => [id_player, price])).toEqual([
    [dear.id, 50],
    [twice.id, 40],
    [null, undefined],
  ]);
});

test('the first goalkeeper brings his best club mate along, even one without price and tier', () => {
  const first = player('P', 'first', { team: 'ATA', fascia: 1, price: 20, rating: 4.5 });
  const mate = player('P', 'mate', { team: 'ATA', fascia: undefined, price: 0, rating: 2 });
  const junior = player('P', 'junior', { team: 'ATA', fascia: undefined, price: 0, rating: 0 });
  const others = many('P', 5, { fascia: 3, price: 2 });
  // `junior` stands first in the list, yet the better rated `mate` has to come along; his price of
  // 0 is entered as 1.
  const { P } = complete([junior, ...others, mate, first], 500, rosa());
  expect(P.slots[0]).toMatchObject({ player_name: 'first', locked: true });
  expect(P.slots[2]).toMatchObject({ player_name: 'mate', locked: true, price: 1 });
  expect(others.map(({ id }) => id)).toContain(P.slots[1]?.id_player);
});

test('a place that asks for a tier takes a target of it first, and nobody from above it', () => {
  const squad = rosa();
  squad.C.slots = squad.C.slots.slice(0, 3);
  // The first two places ask for tier 3: its target goes first, and `other` comes before the
  // target of tier 4, since a tier is searched to its end before the next.
  for (const [index, fascia_preferita] of [3, 3, 6].entries()) place(squad, 'C', index, { fascia_preferita });
  const players = [
    ...many('C', 4, { fascia: 2, price: 3 }),
    player('C', 'target', { fascia: 3, obiettivo: true }),
    player('C', 'lower target', { fascia: 4, obiettivo: true }),
    player('C', 'other', { fascia: 3 }),
    ...many('C', 4, { fascia: 6, price: 2 }),
  ];
  // Tiers of the person's own are not searched.
  expect(namesIn(complete(players, 500, squad), 'C')).toEqual(['target', 'other', null]);
});

test('what is left over buys dearer players who are no worse', () => {
  const cheap = many('D', 8, { price: 1, fascia: 5, rating: 3 });
  // Tier 6 lies beyond the tiers searched when the places are first filled, so `better` can come
  // in through the later replacing alone. `worse` costs the same but has fewer than the 3 stars of
  // those he would replace.
  const worse = player('D', 'worse', { price: 30, fascia: 6, rating: 2.5 });
  const better = player('D', 'better', { price: 30, fascia: 6, rating: 3.5 });
  const squad = complete([...cheap, worse, better], 100, rosa());
  expect(namesIn(squad, 'D')).toContain('better');
  expect(namesIn(squad, 'D')).not.toContain('worse');
});
