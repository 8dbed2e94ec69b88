import fc from 'fast-check';
import { samplePlayers, samplePurchase } from '@/modules/shared/asta/testing/sampleLeague';
import type { RosterSlot } from '@/store/records/auctions';
import type { Simulation, SimulationSlot } from '@/store/records/strategies';
import { dumbSimulation } from '../squad/simulation';
import { readLegacySquad, readSquad, withPurchases } from './shownSquad';

const planning = { players: samplePlayers, entries: {}, credits: 500 };
const place = (player_id?: string) => (player_id ? { player_id } : {}) as RosterSlot;

/** Players are named by their ids, a bought one's in capitals. */
const names = (slots: readonly SimulationSlot[]) =>
  slots.map(({ entry = '', blocked }) => (blocked ? entry.toUpperCase() : entry));

interface Evening {
  planned: SimulationSlot[];
  bought: string[];
  byOthers?: string[];
}

function squadAfter({ planned, bought, byOthers = [] }: Evening): Simulation {
  const purchases = [
    ...bought.map((player_id) => samplePurchase(player_id, 'gabbiani', 1)),
    ...byOthers.map((player_id) => samplePurchase(player_id, 'lampare', 1)),
    samplePurchase('rostagno', 'no_one', 0),
  ];
  const team = { fantateam_id: 'gabbiani', positions: { P: [...bought, undefined].map(place) } };
  return withPurchases({ ...dumbSimulation(), P: planned }, team, purchases, planning);
}

const plan = ['accardi', 'melis', 'okpara'].map((entry): SimulationSlot => ({ entry, price: 7 }));

test.each<[string, Evening, string[]]>([
  ['nobody is bought', { planned: plan, bought: [] }, ['accardi', 'melis', 'okpara']],
  [
    'two who were not planned',
    { planned: plan, bought: ['bordin', 'zanotto'] },
    ['BORDIN', 'ZANOTTO', 'okpara'],
  ],
  [
    'one of the plan, whose place the displaced one takes',
    { planned: plan, bought: ['melis'] },
    ['MELIS', 'accardi', 'okpara'],
  ],
  [
    'everybody in another order',
    { planned: plan, bought: ['okpara', 'accardi', 'melis'] },
    ['OKPARA', 'ACCARDI', 'MELIS', ''],
  ],
  [
    'a sale that now stands with another team',
    {
      planned: [{ entry: 'bordin', blocked: true }, ...plan.slice(1)],
      bought: [],
      byOthers: ['bordin', 'melis'],
    },
    ['', 'melis', 'okpara'],
  ],
  [
    'a sale that was taken back',
    { planned: [{ entry: 'bordin', blocked: true }, ...plan.slice(1)], bought: [] },
    ['bordin', 'melis', 'okpara'],
  ],
  [
    'more than a squad has places',
    { planned: plan, bought: ['bordin', 'zanotto', 'melis', 'accardi'] },
    ['BORDIN', 'ZANOTTO', 'MELIS', 'ACCARDI', ''],
  ],
  ['somebody whom no list knows', { planned: plan, bought: ['ignoto'] }, ['accardi', 'melis', 'okpara']],
])('%s', (_, evening, expected) => expect(names(squadAfter(evening).P)).toEqual(expected));

test('a squad with purchases, made again of itself, stays as it is', () => {
  const ids = fc.constantFrom(...Object.keys(samplePlayers));
  const slot = fc.record({ entry: ids, price: fc.nat(9), blocked: fc.boolean() }, { requiredKeys: [] });
  const slots = fc.array(slot, { maxLength: 5 });
  const some = fc.uniqueArray(ids, { maxLength: 5 });
  fc.assert(
    fc.property(slots, some, some, (planned, bought, others) => {
      const byOthers = others.filter((id) => !bought.includes(id));
      const once = squadAfter({ planned, bought, byOthers });
      expect(squadAfter({ planned: once.P, bought, byOthers })).toEqual({ ...once });
    }),
  );
});

test('odd records become squads', () => {
  expect(readSquad(null)).toBeUndefined();
  const odd = { P: [null, { entry: 'bordin', fascia: null }], D: 'none' } as unknown as Simulation;
  expect(readSquad(odd)).toEqual({ ...dumbSimulation(), P: [{}, { entry: 'bordin' }] });
  const legacy = { P: [{ entry: 'bordin', price: 4 }, { entry: 'un portiere' }, {}] };
  expect(readLegacySquad(legacy, samplePlayers)?.P).toEqual([
    { entry: 'bordin', price: 4, type: 'player' },
    { entry: 'un portiere', type: 'string' },
    {},
  ]);
});
