import { AppState } from 'react-native';
import type { Auction, Purchase } from '@/store/records/auctions';
import { createRealtime } from '../../../../../sandbox/realtime';
import { readAssignment, readAuction } from '../records/readAuction';
import { readPurchases } from '../records/readPurchases';
import { makeTrouble } from './makeTrouble';
import { type Bid, openReferee } from './openReferee';
import { openRoomPhone, type RoomPhone } from './openRoomPhone';
import { openDice, type PhonePlan, planEvening } from './planEvening';
import { play } from './playPerson';
import { connectSocketsTo } from './VirtualSocket';
import { type Device, takeOverTime } from './virtualTime';

const instance = 'brivolo-asta-3';
const minute = 60_000;
/** So long after the last change of the record, something has to have happened. */
const mostPatience = 10 * minute;
/** A full team keeps the turn no longer than this while somebody is at the table, in ms. */
const mostHesitation = 20_000;
/** No line takes longer, in ms. */
const slowest = 5000;

export interface Evening {
  seed: number;
  /** What people did and what the server made of it, with seconds. */
  log: string[];
  faults: string[];
  sales: number;
}

const byId = (one: Purchase, other: Purchase) => (one.purchase_id < other.purchase_id ? -1 : 1);
const textOf = (purchases: readonly Purchase[] | null) =>
  JSON.stringify(
    [...(purchases ?? [])]
      .sort(byId)
      .map(({ purchase_id, player_id, fantateam_id, price }) => [
        purchase_id,
        player_id,
        fantateam_id ?? null,
        price,
      ]),
  );

/** Plays the seed's evening to the last sale, and tells what went wrong. */
export async function playEvening(seed: number): Promise<Evening> {
  const plan = planEvening(seed);
  const { league, players } = plan;
  const log: string[] = [];
  const faults: string[] = [];
  const time = takeOverTime(openDice(`chance ${seed}`).random);

  const note = (who: string, what: string) =>
    log.push(`${(time.elapsed() / 1000).toFixed(2).padStart(8)} ${who.padEnd(7)} ${what}`);
  function blame(fault: string): void {
    faults.push(fault);
    note('FAULT', fault);
  }

  const referee = openReferee({
    players: Object.fromEntries(players.map((player) => [player.player_id, player])),
    readLeague: () => league,
    hasOldPhones: plan.phones.some(({ isOld }) => isOld),
    blame,
  });

  let record: Auction = readAuction(null);
  let purchases: Purchase[] = [];
  let changedAt = 0;
  const realtime = createRealtime({
    now: time.now,
    onChange() {
      const sold = readPurchases(realtime.read(instance, 'purchases/league'));
      for (const purchase of sold) {
        if (purchases.some(({ purchase_id }) => purchase_id === purchase.purchase_id)) continue;
        const { player_id, fantateam_id, price } = purchase;
        note('server', `  ${player_id} belongs to ${fantateam_id} for ${price}`);
        referee.judgeSale(purchase, record);
      }
      purchases = sold;
      const next = readAuction(realtime.read(instance, 'auction/league'));
      if (JSON.stringify(next) === JSON.stringify(record)) return;
      const before = record;
      record = next;
      if (!plan.isTroubled && time.elapsed() - changedAt > mostHesitation)
        referee.judgeWait(before, purchases);
      changedAt = time.elapsed();
      const order = next.raise_state.map(
        ({ fantateam_id, state }) => `${fantateam_id.slice(2)}${state === 'folded' ? '-' : state ? '+' : ''}`,
      );
      const call = next.player_id
        ? `${next.player_id} at ${next.price} for ${next.fantateam_id} ${order.join(' ')}`
        : `turn ${next.next_turn}`;
      note('server', `  ${next.update_type}: ${call}`);
      referee.judge(before, next, purchases, time.now());
    },
  });
  connectSocketsTo({ time, realtime });

  /** On a line that works, only a change of the record in the meantime is a reason to refuse a valid bid. */
  async function watch(bid: Bid, answer: Promise<unknown>): Promise<void> {
    const before = record;
    const isValid = !plan.isTroubled && referee.isValidBid(bid, before, purchases, time.now());
    await answer;
    if (isValid && record === before) blame(`${bid.fantateam_id} was refused its bid of ${bid.price}`);
  }

  const copies = new Map<string, Purchase>();
  const wakers = new Map<Device | null, () => void>();
  jest.mocked(AppState.addEventListener).mockImplementation((_, listener) => {
    const device = time.current();
    wakers.set(device, () => listener('active'));
    return { remove: () => wakers.delete(device) } as ReturnType<typeof AppState.addEventListener>;
  });

  const phones = new Set<RoomPhone>();
  let isOpen = true;
  let starts = 0;

  function start({ name, uid, lead, isOld }: PhonePlan, delay: number): void {
    const device: Device = { lead, asleepUntil: 0 };
    const who = name.split('-')[0] ?? name;
    starts += 1;
    const client = `${name}-${starts}`;
    const dice = openDice(client);
    let isHere = true;
    time.after(delay, device, () => {
      const phone = openRoomPhone({
        name: client,
        uid,
        server: `ws://evening-${seed}`,
        isOld,
        readLeague: () => league,
        players,
        savePurchase: (purchase) => copies.set(purchase.purchase_id, purchase),
        say: (text) => note(who, `reads "${text}"`),
      });
      phones.add(phone);
      const think = () => {
        if (!isOpen || !isHere) return;
        play({ phone, dice, seed, note: (what) => note(who, what), watch });
        setTimeout(think, dice.whole(300, 2500));
      };
      setTimeout(think, 1000);

      const restart = (isSudden: boolean) => {
        isHere = false;
        phones.delete(phone);
        if (isSudden) device.asleepUntil = Number.POSITIVE_INFINITY;
        else time.after(0, device, () => void phone.leave());
        start({ name, uid, lead, isOld }, dice.whole(500, 20_000));
      };
      const suffer = () => {
        if (!isOpen || !isHere) return;
        if (device.asleepUntil < time.now())
          makeTrouble({
            client,
            device,
            realtime,
            dice,
            now: time.now,
            note: (what) => note(who, what),
            restart,
          });
        time.after(dice.whole(10_000, 120_000), null, suffer);
      };
      if (plan.isTroubled) time.after(dice.whole(5000, 120_000), null, suffer);
    });
  }
  for (const phone of plan.phones) start(phone, openDice(phone.name).whole(0, 5000));

  const isAssigning = () => readAssignment(realtime.read(instance, 'assign/league')) !== null;
  // What was begun on a slow line may arrive after the last sale; the administrator still ends it.
  const isOver = () =>
    !record.player_id && time.elapsed() - changedAt > slowest && !isAssigning() && referee.isOver(purchases);
  await time.pass(600 * minute, () => isOver() || time.elapsed() - changedAt > mostPatience);
  if (!isOver()) blame('the room is stuck');
  isOpen = false;
  await time.pass(3 * minute);

  referee.judgeRosters(purchases);
  for (const purchase of purchases)
    if (textOf([purchase]) !== textOf([copies.get(purchase.purchase_id) ?? ({} as Purchase)]))
      blame(`the main service lacks ${purchase.player_id} of ${purchase.fantateam_id}`);
  // It keeps those of unsold players who were put up again.
  const isSold = ({ fantateam_id }: Purchase) => Boolean(fantateam_id);
  if ([...copies.values()].filter(isSold).length > purchases.filter(isSold).length)
    blame('the main service has more purchases');
  for (const { name, store } of phones) {
    const { auction, asta } = store.getState();
    if (textOf(store.getState().purchases.purchases) !== textOf(purchases))
      blame(`${name} shows other purchases`);
    if (JSON.stringify(auction.auction) !== JSON.stringify(record)) blame(`${name} has another record`);
    if (asta.auctionState !== 'paused') blame(`${name} shows "${asta.auctionState}"`);
  }

  for (const phone of phones) time.after(0, null, () => void phone.leave());
  await time.pass(1000);
  realtime.close();
  time.giveBack();
  for (const error of time.errors) blame(String(error));
  return { seed, log, faults, sales: purchases.length };
}
