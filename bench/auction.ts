/*
 * Measures what two moments of an auction cost. One function rebuilds a phone's whole view of the
 * room after a sale and sets that against parsing the player file. The other sends bids through
 * realtime clients and notes when each listener hears them, against a plain read from the same
 * server. The first works on a league and sales made up in memory; the second opens its own
 * clients and closes them when the last bid has been heard.
 */
import { createRealtimeClient } from '@/api/realtime';
import { defaultRosterSettings } from '@/modules/shared/asta/league/defaultRosterSettings';
import { readAuction } from '@/modules/shared/asta/records/readAuction';
import { readLeague } from '@/modules/shared/asta/records/readLeague';
import { deriveRoom } from '@/modules/shared/asta/room/rules/deriveRoom';
import type { Scene } from '@/modules/shared/asta/room/rules/Scene';
import { getTeamPurchasesInfo } from '@/modules/shared/asta/rosters/getTeamPurchasesInfo';
import type { Purchase } from '@/store/records/auctions';
import type { PlayerFileRecord } from '@/store/records/playerFile';
import type { PlayerWithStats } from '@/store/records/players';
import type { Measurement } from '.';
import { compare, timeOf } from './measure';
import { median } from './median';
import { buildPlayers } from './players';

const teams = 10;
const sales = 250;

const league = readLeague({
  fantaleague_id: 'bench',
  ...defaultRosterSettings('classic'),
  fantateams: Array.from({ length: teams }, (_, place) => ({
    fantateam_id: `team ${place}`,
    team_name: `Squadra ${place + 1}`,
    max_credits: 500,
    position: place + 1,
  })),
});

/**
 * Sales go round the teams by place. Place 23 gives team 3 a player for 24 credits, and with 250
 * sales each of the ten teams ends up with 25 purchases.
 */
const saleOf = ({ player_id }: PlayerWithStats, place: number): Purchase => ({
  purchase_id: `sale ${place}`,
  player_id,
  fantaleague_id: league.fantaleague_id,
  fantateam_id: `team ${place % teams}`,
  user_id: 'somebody',
  price: 1 + (place % 30),
});

/** What a sale's arrival costs each phone, late in the evening. */
export function measureSale(text: string): Measurement {
  const players = buildPlayers(JSON.parse(text) as PlayerFileRecord[]);
  const playersById = Object.fromEntries(players.map((player) => [player.player_id, player]));
  const purchases = players.slice(0, sales).map(saleOf);
  // Summaries are left out because they depend on the purchases: each round works them out from
  // its own list, within the measured time.
  const scene: Omit<Scene, 'summaries'> = {
    league,
    auction: readAuction({ next_turn: 'team 3' }),
    assignment: null,
    purchases,
    players: playersById,
    uid: 'somebody',
    team: undefined,
    isAdministrator: false,
    isSpectator: false,
    isConnected: true,
    offset: 0,
    state: 'paused',
    activePlayerId: null,
  };
  // The round picks the purchase that changes. Its new price, 31, is above the 30 that saleOf can
  // reach, so the list differs from the original in every round. The copy is made before the clock
  // starts.
  function hearSale(round: number) {
    // Another one each time, for summaries are remembered.
    const known = purchases.map((purchase, place) =>
      place === round ? { ...purchase, price: 31 } : purchase,
    );
    return timeOf(() => {
      const input = { purchases: known, players: playersById, league, otherPlayers: {} };
      deriveRoom({ ...scene, purchases: known, summaries: getTeamPurchasesInfo(input) }, null, null);
    });
  }
  return {
    name: `A sale among ${sales} heard by a phone, against a player file's JSON read`,
    mostMs: 16,
    ...compare(hearSale, () => timeOf(() => JSON.parse(text))),
  };
}

const bids = 100;
const listeners = 10;

/** How long after a bid the others in the room know of it, against one answer of the server. */
export async function measureBids(): Promise<Measurement[]> {
  const path = 'auction/bench';
  const bidder = createRealtimeClient({ name: 'bidder' });
  const others = Array.from({ length: listeners }, (_, place) =>
    createRealtimeClient({ name: `phone ${place}` }),
  );
  const heard: number[] = [];
  const answers: number[] = [];
  // Both are shared between the loop below and the listeners: each bid sets a new start and puts
  // its own function in onHeard.
  let start = 0;
  let onHeard = (_price: number) => {};
  // The price stands at 0 before anybody listens, so the first bid, 1, is a change like all the
  // others.
  await bidder.update(path, { price: 0 }, 0);
  for (const other of others) {
    await other.get(path, 0);
    // The arrow looks onHeard up at each event. Handing over onHeard itself would tie every
    // listener to the empty function it holds now.
    other.onValue(path, (snapshot) => onHeard(snapshot.val()?.price), 0);
  }

  for (let price = 1; price <= bids; price += 1) {
    // Made before the bid is sent, because the promise's body runs at once and puts the handler in
    // place. It resolves when all ten listeners have told this price.
    const everybody = new Promise<void>((resolve) => {
      let missing = listeners;
      onHeard = (told) => {
        // Another price, such as the 0 that stood there first, must not count as this bid.
        if (told !== price) return;
        heard.push(performance.now() - start);
        missing -= 1;
        if (missing === 0) resolve();
      };
    });
    start = performance.now();
    // The next bid waits for the writer and for all the listeners, so one bid's times never run
    // into another's.
    await Promise.all([bidder.transact<object>(path, (present) => ({ ...present, price }), 0), everybody]);
    const asked = performance.now();
    await bidder.get(`offset/${price}`, 0);
    answers.push(performance.now() - asked);
  }
  await Promise.all([bidder, ...others].map((client) => client.close()));

  // With 100 bids and 10 listeners there are 1,000 times: the index is 990 - 1 = 989, the 990th
  // from the fastest. An empty list gives Infinity, which no limit admits.
  const slowest = heard.sort((one, other) => one - other)[Math.ceil(heard.length * 0.99) - 1] ?? Infinity;
  const name = `A bid heard by ${listeners} other phones`;
  const baseline = median(answers);
  return [
    { name: `${name}, against one answer of the server`, measured: median(heard), baseline, mostMs: 50 },
    { name: `${name}, all but one in a hundred`, measured: slowest, baseline, mostMs: 100 },
  ];
}
