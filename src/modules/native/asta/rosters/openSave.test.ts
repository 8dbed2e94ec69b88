import { saveCorrectedBudgets } from '@/modules/shared/asta/league/saveTeams';
import { correctPurchases } from '@/modules/shared/asta/line/correctPurchases';
import { noEdits } from '@/modules/shared/asta/rosters/editor/RosterEdits';
import { rostersOf } from '@/modules/shared/asta/rosters/editor/rostersOf';
import { sampleLeague, samplePlayers, samplePurchase } from '@/modules/shared/asta/testing/sampleLeague';
import { setAsta } from '@/store/slices/asta';
import { setPurchases } from '@/store/slices/purchases';
import { store } from '@/store/store';
import { openSave, unfinishedSave } from './openSave';
import { cutOffEdits } from './startedSave';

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

test('the credits that the services have not got are still known when the app starts again', async () => {
  const league = sampleLeague();
  const [kept, released] = [samplePurchase('bordin', 'lampare', 12), samplePurchase('melis', 'lampare', 20)];
  const facts = { league, purchases: [kept, released], players: samplePlayers, pastPlayers: {} };
  const rosters = rostersOf(facts, { ...noEdits, refunds: { [released.purchase_id]: 5 } });
  jest.mocked(correctPurchases).mockResolvedValueOnce('written');
  jest.mocked(saveCorrectedBudgets).mockRejectedValueOnce(new Error('No line'));
  await expect(openSave(rosters, league).finish()).rejects.toThrow();

  const [, , written = {}] = jest.mocked(correctPurchases).mock.lastCall ?? [];
  store.dispatch(setAsta(league));
  store.dispatch(setPurchases(Object.values(written).flatMap((purchase) => purchase ?? [])));
  expect(cutOffEdits()?.credits).toEqual({ lampare: -15 });
});
