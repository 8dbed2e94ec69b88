import { type AnyStep, transformData } from './transformData';

const players = [
  { id: 1, role: 'A', roles: ['Pc'], day: 2, made: 1 },
  { id: 2, role: 'D', roles: ['Dc', 'B'], day: 5, made: 1 },
  { id: 3, role: 'A', day: 5, made: 4 },
];

test.each<[AnyStep, number[]]>([
  [{ type: 'filter', key: 'role', value: 'A' }, [1, 3]],
  [{ type: 'filterIncludeInArray', key: 'roles', value: ['B', 'Pc'] }, [1, 2]],
  [{ type: 'sort', key: 'day' }, [2, 3, 1]],
  [{ type: 'sort', key: 'day', order: 'asc' }, [1, 2, 3]],
  [{ type: 'sort', keys: ['day', 'made'] }, [3, 2, 1]],
  [{ type: 'sort', keys: ['day', 'made'], orders: ['asc', 'desc'] }, [1, 3, 2]],
])('%j', (step, expected) => {
  expect((transformData(players, step) as typeof players).map(({ id }) => id)).toEqual(expected);
});

test('filter also takes the values of an object', () => {
  expect(transformData({ x: players[0], y: players[1] }, { type: 'filter', key: 'id', value: 2 })).toEqual([
    players[1],
  ]);
});
