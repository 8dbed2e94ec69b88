/*
 * Builds squads whose only gaps are among the goalkeepers, so that the reason given depends on
 * these and on the candidates alone.
 */
import type { CompletionPlayer } from '../squad/CompletionPlayer';
import { rosa } from '../squad/rosa';
import { whyUnchanged } from './whyUnchanged';

const keeper = (id: string, known: Partial<CompletionPlayer> = {}): CompletionPlayer =>
  ({ id, role: 'P', price: 10, fascia: 2, ...known }) as CompletionPlayer;

/** A squad that lacks nobody but these goalkeepers. */
function squadWith(...keepers: (string | null)[]) {
  const squad = rosa();
  for (const [role, { slots }] of Object.entries(squad)) {
    slots.forEach((slot, place) => {
      // Other roles are filled with made-up ids such as "A0", which leaves them no open place.
      slot.id_player = role === 'P' ? (keepers[place] ?? null) : `${role}${place}`;
      slot.price = slot.id_player ? 5 : undefined;
    });
  }
  return squad;
}

test.each([
  ['somebody came in', squadWith('uno', 'due'), undefined],
  ['all places are taken', squadWith('uno', 'due', 'tre'), 'squad_is_full_text'],
  ['somebody is planned, but too dear', squadWith('uno'), 'squad_credits_spent_text'],
])('when %s', (_, completed, reason) => {
  // Where a reason is expected, the same squad stands on both sides; otherwise "due" is new in the
  // second place.
  const before = reason ? completed : squadWith('uno');
  expect(whyUnchanged(before, completed, [keeper('uno'), keeper('due')])).toBe(reason);
});

test('those without a tier or a price do not count as planned, nor do those who stand in the squad', () => {
  // Each fails on one point: already placed, tier 0, price 0, or a role without an open place.
  const candidates = [
    keeper('uno'),
    keeper('due', { fascia: 0 }),
    keeper('tre', { price: 0 }),
    keeper('A9', { role: 'A' }),
  ];
  expect(whyUnchanged(squadWith('uno'), squadWith('uno'), candidates)).toBe('squad_nobody_planned_text');
});
