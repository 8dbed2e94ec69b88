import type { PlayerStrategy } from '@/store/records/strategies';
import { rosa } from '../squad/rosa';
import { dumbSimulation } from '../squad/simulation';
import { hasFewTiers, prepareRosa, squadOf } from './prepareCompletion';

test('what stands in the squad asks for its player or its tier; other places and shares are the usual ones', () => {
  const D = Array.from({ length: 9 }, () => ({}));
  const P = [
    { entry: 'bordin', price: 30, fascia: 1 },
    { entry: 'un secondo', fascia: 3 },
    { entry: 'venduto' },
  ];
  const prepared = prepareRosa({ ...dumbSimulation(), P, D }, { P: 20, D: 0 }, (id) => id === 'bordin');
  expect(prepared.P).toMatchObject({
    budget: 0.2,
    slots: [
      { fascia_default: 1, fascia_preferita: 1, id_player: 'bordin', price: 30, locked: true },
      { fascia_default: 3, fascia_preferita: 3, id_player: null, locked: false },
      { fascia_preferita: null, id_player: null, locked: false },
    ],
  });
  const free = { fascia_default: 4, fascia_preferita: null, id_player: null };
  expect(prepared.D).toEqual({ budget: 0.15, slots: [...rosa().D.slots, free] });
});

test('a completed place says that it was not the person who filled it', () => {
  const completed = rosa();
  Object.assign(completed.P.slots[1] ?? {}, {
    id_player: 'bordin',
    price: 3,
    fascia: 4,
    player_name: 'BORDIN',
  });
  const bordin = { type: 'player', entry: 'bordin', price: 3, fascia: 4, autofill: true };
  expect(squadOf(completed)).toEqual({ ...dumbSimulation(), P: [{}, bordin, {}] });
});

test('eighty players in tiers are few', () => {
  const entries = (count: number) =>
    Object.fromEntries(
      Array.from({ length: 90 }, (_, place) => [place, { fascia: place < count ? 1 : 0 } as PlayerStrategy]),
    );
  expect([hasFewTiers(entries(80)), hasFewTiers(entries(81))]).toEqual([true, false]);
});
