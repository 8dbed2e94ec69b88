import { samplePlayer } from '@/modules/shared/asta/testing/sampleLeague';
import { releaseRule, valuesOf } from './releaseRules';

const player = samplePlayer('bordin', 'P', ['Por'], {
  quotazione: 13,
  quotazione_mantra: 21,
  fvm_classic: 15,
  fvm_mantra: 40,
});

test.each([
  ['1', 'classic', 500, 13],
  ['2', 'classic', 500, 7],
  ['3', 'classic', 500, 9],
  ['4', 'classic', 500, 5],
  ['5', 'classic', 500, 0],
  ['6', 'classic', 500, 8],
  ['7', 'classic', 500, 4],
  ['6', 'classic', 0, 8],
  ['6', 'classic', 1000, 15],
  ['7', 'classic', 1000, 8],
  ['1', 'mantra', 500, 21],
  ['7', 'mantra', 500, 10],
  [undefined, 'classic', 500, 13],
] as const)(
  'rule %s in a %s league of %i credits proposes %i for a player paid 9',
  (id, type, credits, refund) => {
    const league = { asta_type: type, num_credits: credits };
    expect(releaseRule(id).proposeRefund({ price: 9, ...valuesOf(player, league) })).toBe(refund);
  },
);
