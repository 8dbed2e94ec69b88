/*
 * Puts together a phone's store, client, line and room, and adds what the screens would do. Two
 * subscribers watch the store: one recounts the team summaries and dispatches them back, the other
 * runs a countdown and tells the room when it has ended. The players go into the store first, then
 * the subscribers and the room are set up; leave takes these down again.
 */
import appConfig from '@/config';
import type { AuctionLeague, Purchase } from '@/store/records/auctions';
import type { PlayerWithStats } from '@/store/records/players';
import { setAsta, setTeamPurchasesInfo } from '@/store/slices/asta';
import { setAllPlayers } from '@/store/slices/player';
import { openLine } from '../line/openLine';
import { openPhone, type Phone } from '../line/testing/openPhone';
import { openRoomOn } from '../room/openRoomOn';
import type { Room } from '../room/Room';
import { getTeamPurchasesInfo } from '../rosters/getTeamPurchasesInfo';
import { selectMyTeam, selectPlayersById } from '../selectors';
import { getNewCounter } from '../turns/getNewCounter';
import { secondsToBid } from '../turns/secondsToBid';
import { withoutGuards } from './withoutGuards';

/** In ms, as the room's countdown has them. */
const tick = 500;
/**
 * A last_bid_time has to differ by more than this to restart the count. With a count from 10000, a
 * change to 10800 keeps it going and one to 11001 starts it anew.
 */
const newCount = 1000;

/** What the countdown on the screen does: it tells the room when its figure reaches 0. */
function openCountdown({ store }: Phone, room: Room) {
  let from = 0;
  let isCounting = false;
  let timer: ReturnType<typeof setInterval> | undefined;

  function count(): void {
    const { asta, auction, persisted } = store.getState();
    if (!asta.asta || !auction.auction) return;
    const seconds = secondsToBid(auction.auction, asta.asta);
    if (getNewCounter({ last_bid_time: from }, persisted.offset ?? 0, seconds) > 0) return;
    // Stopped before the room is told, so that one count reports its end at most once.
    clearInterval(timer);
    if (asta.auctionState === 'running') room.handleEndOfTimer();
  }

  const unsubscribe = store.subscribe(() => {
    const { asta, auction } = store.getState();
    const last = auction.auction?.last_bid_time ?? 0;
    // Compared with the start of the running count, not with the value seen last, so small shifts
    // in one direction add up until they restart it.
    const next = Math.abs(last - from) > newCount ? last : from;
    const counts = asta.auctionState === 'running';
    if (next === from && counts === isCounting) return;
    clearInterval(timer);
    from = next;
    isCounting = counts;
    // A start of 0 means that no bid time is known yet, and then no timer runs.
    if (from && isCounting) timer = setInterval(count, tick);
  });
  return () => {
    clearInterval(timer);
    unsubscribe();
  };
}

/** The summaries that the room's page keeps. */
function keepSummaries({ store }: Phone) {
  let counted: readonly unknown[] = [];
  return store.subscribe(() => {
    const { asta, purchases } = store.getState();
    const facts = [asta.asta, purchases.purchases];
    if (!asta.asta || !purchases.purchases || facts.every((fact, index) => fact === counted[index])) return;
    // Remembered before the dispatch below, which calls this subscriber again: the second call
    // finds the same two objects and returns instead of looping for ever.
    counted = facts;
    const summaries = getTeamPurchasesInfo({
      purchases: purchases.purchases,
      players: selectPlayersById(store.getState()),
      league: asta.asta,
      otherPlayers: {},
    });
    store.dispatch(setTeamPurchasesInfo(summaries));
  });
}

interface RoomPhoneOptions {
  name: string;
  uid: string;
  /** One of the evening's own: the client remembers what it met at an address. */
  server: string;
  /** An app from before the guarded writes. */
  isOld: boolean;
  /** As the main service has it now. */
  readLeague(): AuctionLeague;
  players: PlayerWithStats[];
  savePurchase(purchase: Purchase): void;
  say(text: string): void;
}

/** A phone in the evening's room, with all that its screens do by themselves. */
export function openRoomPhone({
  name,
  uid,
  server,
  isOld,
  readLeague,
  players,
  savePurchase,
  say,
}: RoomPhoneOptions) {
  const league = readLeague();
  const phone = openPhone({ name, uid, league, server });
  const { store, client } = phone;
  // Has to come before the summaries: keepSummaries looks players up but does not recount when
  // only they change.
  store.dispatch(setAllPlayers({ [appConfig.currentSeason]: players }));
  const stopSummaries = keepSummaries(phone);
  // The league is read when the 100 ms are over, not when the reload is asked for.
  const reloadLeague = () => void setTimeout(() => store.dispatch(setAsta(readLeague())), 100);
  const isParticipant = selectMyTeam(store.getState()) !== undefined;
  const line = openLine({ store, client, league, uid, isParticipant, reloadLeague, say });
  // An old app differs only in the line that its room gets; the phone and its screens stay the
  // same.
  const room = openRoomOn(isOld ? withoutGuards(line, phone, league) : line, league.fantaleague_id, {
    store,
    client,
    reloadLeague,
    savePurchase: async (purchase) => savePurchase(purchase),
    setLive: async () => {},
    say,
  });
  const stopCountdown = openCountdown(phone, room);
  return {
    ...phone,
    room,
    // The countdown stops first, so that it cannot report to a closed room while the client is
    // still closing.
    async leave() {
      stopCountdown();
      stopSummaries();
      room.close();
      await client.close();
    },
  };
}

export type RoomPhone = ReturnType<typeof openRoomPhone>;
