import { realtimeClient } from '@/api/realtime';
import { translation } from '@/i18n';
import { inTime } from '@/platform/inTime';
import { createTurns } from '@/platform/turns';
import type { AuctionLeague } from '@/store/records/auctions';
import { setAssignment, setAuction, setOnlineUsers } from '@/store/slices/auction';
import { setPurchases } from '@/store/slices/purchases';
import { isAdministrator } from '../selectors';
import { findNextTurn } from '../turns/findNextTurn';
import { addPurchase } from './addPurchase';
import { changeAssignment } from './changeAssignment';
import { completed } from './completed';
import { guardedWrite } from './guardedWrite';
import type { Guard } from './guards/Guard';
import { guardClose } from './guards/guardClose';
import { guardEndOfCall } from './guards/guardEndOfCall';
import { guardFirstCall } from './guards/guardFirstCall';
import { guardFold } from './guards/guardFold';
import { guardRaise } from './guards/guardRaise';
import { guardReopen } from './guards/guardReopen';
import { guardSale } from './guards/guardSale';
import { guardPassedTurn, guardSkippedTeam, guardTurn } from './guards/guardTurns';
import { ifConnectWrite } from './ifConnectWrite';
import type { Line, WriteOutcome } from './Line';
import type { LineServices } from './LineServices';
import { listenAssign } from './listenAssign';
import { listenAuction } from './listenAuction';
import { listenOnlineUsers } from './listenOnlineUsers';
import { listenPurchases } from './listenPurchases';
import { listenToConnection } from './listenToConnection';
import { mergeGuarded } from './mergeGuarded';
import { openClock } from './openClock';
import { setImOnline } from './setImOnline';
import { updateAuctionLastUpdate } from './updateAuctionLastUpdate';

/** How long a person waits for an answer, and how old a move may be when the server gets it. */
const LONGEST_WAIT_MS = 3000;
/** Bids that follow each other faster have not been seen by everybody. */
const BID_DISTANCE_MS = 500;
/** A record from further in the future than this shows that the own clock is wrong. */
const CLOCK_DOUBT_MS = -2000;

export function openLine({
  client = realtimeClient,
  ...others
}: Omit<LineServices, 'client'> & Partial<Pick<LineServices, 'client'>>): Line {
  const services = { ...others, client };
  const { store, league, uid } = services;
  const { fantaleague_id, db } = league;
  const writer = { fantaleague_id, user_id: uid };
  const inTurn = createTurns();
  /** Whoever only watches changes nothing. */
  const mayWrite = services.isParticipant || isAdministrator(league, uid);
  let isOpen = true;
  let isRefused = false;

  function onRefused(): void {
    if (isRefused || !isOpen) return;
    isRefused = true;
    services.say(translation.t('auction_not_readable_text'));
  }

  /** Ends what waits for an answer, and brings everything as it is now. */
  function reconnect(): void {
    if (store.getState().auth.connected) client.reconnect(db);
  }

  const clock = openClock(services, reconnect);
  const presence = services.isParticipant ? setImOnline(services) : null;

  function onConnected(): void {
    presence?.enter();
    clock.refine();
  }

  const stops = [
    listenToConnection(services, onConnected),
    listenAuction(services, services.reloadLeague, onRefused),
    listenAssign(services, onRefused),
    listenOnlineUsers(services, onRefused),
    listenPurchases(services, onRefused),
  ];

  /** As it is now: its rules may have changed since the room was opened. */
  function leagueNow(): AuctionLeague {
    const { asta } = store.getState().asta;
    return asta?.fantaleague_id === fantaleague_id ? asta : league;
  }

  /** One write to a path at a time; each ends within the time that people wait. */
  const write = (path: string, job: () => Promise<WriteOutcome>): Promise<WriteOutcome> =>
    inTurn(path, async () => {
      if (!mayWrite) return 'refused';
      const underway = isOpen ? ifConnectWrite(job, path, store.getState()) : undefined;
      if (!underway) return 'dropped';
      return inTime(underway, LONGEST_WAIT_MS).catch(() => {
        if (!isOpen) return 'open';
        services.say(translation.t('connection_issues_text'));
        reconnect();
        return 'open';
      });
    });

  const change = (guard: Guard) =>
    write('auction', () => guardedWrite(fantaleague_id, guard, db, { client, now: clock.now }));

  /** A move that only makes sense right now. */
  function move(guard: Guard): Promise<WriteOutcome> {
    const start = performance.now();
    return change((present, now) =>
      isOpen && performance.now() - start <= LONGEST_WAIT_MS ? guard(present, now) : null,
    );
  }

  /** Whether everybody has had the time to see the last bid that this phone knows of. */
  function isLastBidSeen(): boolean {
    const { auction } = store.getState().auction;
    if (!auction?.last_bid_time) return auction !== null;
    const elapsed = clock.now() - auction.last_bid_time;
    if (elapsed < CLOCK_DOUBT_MS) clock.measure();
    return elapsed < CLOCK_DOUBT_MS || elapsed > BID_DISTANCE_MS;
  }

  const refused = async (): Promise<WriteOutcome> => 'refused';

  const removeChildren = (path: string, ids: readonly string[]) =>
    write(path, async () => {
      try {
        await completed(client.update(path, Object.fromEntries(ids.map((id) => [id, null])), db));
        return 'written';
      } catch {
        return 'refused';
      }
    });
  const removePurchases = (purchase_ids: readonly string[]) =>
    removeChildren(`purchases/${fantaleague_id}`, purchase_ids);

  return {
    firstCall: (call) => move(guardFirstCall(call, writer)),
    raise: (raise) => (isLastBidSeen() ? move(guardRaise(raise, writer)) : refused()),
    fold: (fold) => {
      const isTooEarly = !isLastBidSeen() || (fold.isAutomatic && !clock.isKnown());
      return isTooEarly ? refused() : move(guardFold(fold, leagueNow()));
    },
    setAuctionClosed: (seen, nobodyOnTurn) =>
      nobodyOnTurn || clock.isKnown() ? move(guardClose(seen, nobodyOnTurn, leagueNow())) : refused(),
    beginSale: (seen, purchase_id) => change(guardSale(seen, purchase_id)),
    reopenAsta: (order) => change(guardReopen(order)),
    confirmPlayer: (player_id, next_turn, purchase_id) =>
      change(guardEndOfCall('confirm', { fantaleague_id, player_id, next_turn, purchase_id })),
    resetAuction: (player_id, next_turn, purchase_id = null) =>
      change(guardEndOfCall('reset', { fantaleague_id, player_id, next_turn, purchase_id })),
    passTurn: (from, next_turn) => change(guardPassedTurn(from, next_turn)),
    updateTurn: (next_turn) => change(guardTurn(next_turn)),
    updateTeamsToSkip: (fantateam_id, isSkipped) =>
      change(
        guardSkippedTeam(fantateam_id, isSkipped, (teamsToSkip) => {
          const { teamPurchasesInfo = null } = store.getState().asta;
          return findNextTurn(leagueNow(), fantateam_id, teamPurchasesInfo, teamsToSkip);
        }),
      ),
    updateAuctionLastUpdate: () => updateAuctionLastUpdate(fantaleague_id, db, client),

    assign: (assignment) =>
      write('assign', () =>
        mergeGuarded(
          client,
          `assign/${fantaleague_id}`,
          (present) => {
            const { auction } = store.getState().auction;
            return auction && changeAssignment(present, assignment, writer, auction);
          },
          db,
        ),
      ),
    removeAssign: () => removeChildren('assign', [fantaleague_id]),

    addPurchase: (purchase) =>
      write('purchases', () => addPurchase(services, purchase, leagueNow().max_purchases_per_player)),
    deletePurchase: (purchase_id) => removePurchases([purchase_id]),
    deleteBulkPurchases: removePurchases,

    measureClock: clock.measure,
    isClockKnown: clock.isKnown,

    close(): void {
      if (!isOpen) return;
      isOpen = false;
      presence?.leave();
      for (const stop of stops) stop();
      clock.close();
      store.dispatch(setAuction(null));
      store.dispatch(setAssignment(null));
      store.dispatch(setOnlineUsers([]));
      store.dispatch(setPurchases(null));
    },
  };
}
