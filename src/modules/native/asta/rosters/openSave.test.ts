import { saveCorrectedBudgets } from '@/modules/shared/asta/league/saveTeams';
import { correctPurchases } from '@/modules/shared/asta/line/correctPurchases';
import { noEdits } from '@/modules/shared/asta/rosters/editor/RosterEdits';
import { rostersOf } from '@/modules/shared/asta/rosters/editor/rostersOf';
import { sampleLeague, samplePlayers, samplePurchase } from '@/modules/shared/asta/testing/sampleLeague';
import { openSave, unfinishedSave } from './openSave';

jest.mock('@/modules/shared/asta/league/saveTeams', () => ({
  saveCorrectedBudgets: jest.fn(async () => {}),
}));
jest.mock('@/modules/shared/asta/line/correctPurchases', () => ({ correctPurchases: jest.fn() }));

test('a lost answer leaves the credits of corrected rosters to be saved, a refusal leaves nothing', async () => {
  const league = sampleLeague();
  const purchase = samplePurchase('bordin', 'lampare', 12);
  const facts = { league, purchases: [purchase], players: samplePlayers, pastPlayers: {} };
  const rosters = rostersOf(facts, { ...noEdits, refunds: { [purchase.purchase_id]: 5 } });
  const answers = jest.mocked(correctPurchases);

  const save = openSave(rosters, league);
  answers.mockResolvedValueOnce('open');
  await expect(save.finish()).rejects.toThrow();
  expect(unfinishedSave(league.fantaleague_id)).toBe(save);
  answers.mockResolvedValueOnce('written');
  await save.finish();
  expect(saveCorrectedBudgets).toHaveBeenCalledTimes(1);

  answers.mockResolvedValueOnce('refused');
  await expect(openSave(rosters, league).finish()).rejects.toThrow();
  expect(unfinishedSave(league.fantaleague_id)).toBeNull();
  expect(saveCorrectedBudgets).toHaveBeenCalledTimes(1);
});
