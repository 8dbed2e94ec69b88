/** @jest-environment node */
import appConfig from '@/config';
import type { AuctionLeague, Purchase } from '@/store/records/auctions';
import { setActivePlayerId, setSelectedTeam, setTeamPurchasesInfo } from '@/store/slices/asta';
import { setAllPlayers } from '@/store/slices/player';
import { openRealtimeServer } from '../../../../../sandbox/realtime/testing';
import { openPhone } from '../line/testing/openPhone';
import { getTeamPurchasesInfo } from '../rosters/getTeamPurchasesInfo';
import { sampleLeague, samplePlayers } from '../testing/sampleLeague';
import { openRoom } from './openRoom';

jest.mock('@/analytics', () => ({ trackEvent: jest.fn(), mixpanel_events: {} }));
jest.mock('@/i18n', () => ({ translation: { t: (key: string) => key } }));

/** A person in the room, with the summaries that the room's screen keeps. */
function enter(uid: string, league: AuctionLeague, server: string) {
  const { store, client } = openPhone({ name: uid, uid, league, server });
  const said: string[] = [];
  const saved: Purchase[] = [];
  let counted: unknown;
  store.dispatch(setAllPlayers({ [appConfig.currentSeason]: Object.values(samplePlayers) }));
  store.subscribe(() => {
    const { purchases } = store.getState().purchases;
    if (!purchases || purchases === counted) return;
    counted = purchases;
    const summaries = getTeamPurchasesInfo({ purchases, players: samplePlayers, league, otherPlayers: {} });
    store.dispatch(setTeamPurchasesInfo(summaries));
  });
  const room = openRoom(league, {
    store,
    client,
    reloadLeague: () => {},
    savePurchase: async (purchase) => saved.push(purchase),
    setLive: async () => {},
    say: (text) => said.push(text),
  });
  return {
    room,
    store,
    said,
    saved,
    record: () => store.getState().auction.auction,
    state: () => store.getState().asta.auctionState,
    async leave() {
      room.close();
      await client.close();
    },
  };
}

async function until(condition: () => unknown): Promise<void> {
  while (!condition()) await new Promise((resolve) => setTimeout(resolve, 5));
}
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

test.each(['free', 'ordered'] as const)(
  'a call from turn to sale among three phones, %s',
  async (raise_mode) => {
    const league = sampleLeague({ db: 3, raise_mode, counter_time: 4, counter_time_first: 4 });
    const { address, close } = await openRealtimeServer();
    const [irma, duilio, nives] = ['irma', 'duilio', 'nives'].map((uid) => enter(uid, league, address));
    if (!irma || !duilio || !nives) throw new Error();
    const everybody = [irma, duilio, nives];
    const all = (state: string) => until(() => everybody.every((one) => one.state() === state));

    await until(() => everybody.every((one) => one.record()?.next_turn === 'gabbiani'));
    await all('paused');
    await irma.room.line.updateTurn('lampare');
    await until(() => duilio.record()?.next_turn === 'lampare');
    await Promise.all([duilio.room.callPlayer(5, 'vidulich'), nives.room.callPlayer(9, 'okpara')]);
    await until(() => everybody.every((one) => one.record()?.player_id === 'vidulich'));
    await pause(600);
    await nives.room.raiseOffer(2);
    await until(() => everybody.every((one) => one.record()?.price === 7));

    if (raise_mode === 'ordered') {
      await pause(600);
      await irma.room.foldOffer('scirocco');
      await until(() => nives.record()?.update_type === 'fold');
      await pause(600);
      await irma.room.foldOffer('gabbiani');
      // The last one lets his time run out.
    }
    // The screens' countdowns, of which each shows 0 a little before the time is up.
    const countdowns = setInterval(() => {
      for (const { room, record, state } of everybody)
        if (state() === 'running' && Date.now() - Number(record()?.last_bid_time) > 3500)
          room.handleEndOfTimer();
    }, 100);
    await all('confirm');
    clearInterval(countdowns);

    const seen = { price: 7, fantateam_id: 'tortelli' };
    await Promise.all([irma.room.confirmPurchase(seen), irma.room.confirmPurchase(seen)]);
    await all('paused');
    for (const { store, record } of everybody) {
      expect(store.getState().purchases.purchases).toMatchObject([{ ...seen, player_id: 'vidulich' }]);
      expect(record()?.next_turn).toBe('tortelli');
    }
    expect(irma.saved).toHaveLength(1);

    irma.store.dispatch(setActivePlayerId('okpara'));
    await irma.room.onAssignPress();
    await all('assign');
    irma.store.dispatch(setSelectedTeam(league.fantateams[1] ?? null));
    await irma.room.handleAssignChange({ price: 30 });
    await until(() => duilio.store.getState().auction.assignment?.price === 30);
    await expect(irma.room.handleAssign(30)).resolves.toBe(true);
    await all('paused');
    expect(nives.record()?.next_turn).toBe('scirocco');
    expect(everybody.flatMap(({ said }) => said)).toEqual(['not_turn_to_call_player_text']);

    for (const one of everybody) await one.leave();
    await close();
  },
  60_000,
);
