/*
 * Checks how the three sort levels are filled, changed and translated. Expected values are built
 * from defaultOrders where they can be, so the cases lean on its order of tier, price and value.
 */
import { defaultOrders, inSeason } from '../list/orderRows';
import { levelsOf, pickDirection, pressField } from './sortLevels';

const [tier, price, value] = defaultOrders;

test('the dialog begins with the saved order, or with the one that holds without any', () => {
  expect(levelsOf(null)).toEqual(defaultOrders);
  expect(levelsOf([])).toEqual(defaultOrders);
  // A saved order with one level is padded to three with empty ones, not with the defaults.
  expect(levelsOf([{ id: 'name', direction: 'asc' }])).toEqual([
    { id: 'name', direction: 'asc' },
    { id: '', direction: 'desc' },
    { id: '', direction: 'desc' },
  ]);
});

test('a field takes over its level’s direction; pressed again it leaves, and the tier takes the first place', () => {
  const byName = pressField(defaultOrders, 0, 'name');
  // Only the id changes; 'asc' is carried over from the tier that held the place.
  expect(byName).toEqual([{ id: 'name', direction: 'asc' }, price, value]);
  expect(pressField(byName, 0, 'name')).toEqual([{ id: 'fascia', direction: 'desc' }, price, value]);
  // The tier is already first here, so this counts as a second press and yields the fallback,
  // whose direction is 'desc'.
  expect(pressField(defaultOrders, 0, 'fascia')).toEqual([{ id: 'fascia', direction: 'desc' }, price, value]);

  const withoutSecond = pressField(defaultOrders, 1, 'price');
  expect(withoutSecond).toEqual([tier, { id: '', direction: 'desc' }, value]);
  // An empty level can still be given a direction, and the next field put there takes it over.
  const ascending = pickDirection(withoutSecond, 1, 'asc');
  expect(ascending).toEqual([tier, { id: '', direction: 'asc' }, value]);
  expect(pressField(ascending, 1, 'team')).toEqual([tier, { id: 'team', direction: 'asc' }, value]);
});

test('an order goes by the season and the rule set that are shown', () => {
  const order = ['s_24_25_rigori_fatti', 'spesa_media_altri', 'quotazione', ''].map((id) => ({
    id,
    direction: 'asc' as const,
  }));
  // Only the season prefix and the market value are translated; an id without a season and the
  // empty id pass through, and the order of the levels is kept.
  expect(inSeason(order, 's_22_23', 'mantra').map(({ id }) => id)).toEqual([
    's_22_23_rigori_fatti',
    'spesa_media_altri',
    'quotazione_mantra',
    '',
  ]);
  expect(inSeason(null, 's_24_25', 'classic')).toEqual(defaultOrders);
});
