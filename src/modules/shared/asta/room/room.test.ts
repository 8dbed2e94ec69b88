import type { Purchase } from '@/store/records/auctions';
import { setActivePlayerId, setRoleFilter, setSelectedTeam, setTeamPurchasesInfo } from '@/store/slices/asta';
import { setAssignment, setOnlineUsers } from '@/store/slices/auction';
import { setIsConnected } from '@/store/slices/auth';
import { setOffset } from '@/store/slices/persisted';
import { setPurchases } from '@/store/slices/purchases';
import type { WriteOutcome } from '../line/Line';
import { sampleLeague, samplePurchase } from '../testing/sampleLeague';
import { openTestRoom } from './testing/openTestRoom';
import { inPlay, now, sampleScene } from './testing/sampleScene';

jest.mock('@/analytics', () => ({ trackEvent: jest.fn(), mixpanel_events: {} }));

const expired = { ...inPlay, last_bid_time: now - 11_000 };
const closed = { ...expired, asta_state: 'closed' as const };
const seen = { price: 10, fantateam_id: 'tortelli' };
const ordered = sampleLeague({ raise_mode: 'ordered' });
const assignment = { player_id: 'okpara', price: 1, fantateam_id: null, last_bid_time: now };
const lampare = ordered.fantateams[1] ?? null;

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

describe('the state on this phone', () => {
  test('a delayed state ends with the record that it belongs to', async () => {
    const { record, state } = openTestRoom({ auction: inPlay });
    expect(state()).toBe('checking');
    await wait(400);
    record(closed);
    await wait(1000);
    expect(state()).toBe('confirm');
    record({ ...inPlay, last_bid_time: now + 1400 });
    await wait(500);
    expect(state()).toBe('running');
  });

  test('nothing happens any more once the room is closed', async () => {
    const { room, record, state, names } = openTestRoom({ auction: expired });
    room.close();
    record(inPlay);
    await wait(5000);
    await room.raiseOffer();
    expect(names()).toEqual([]);
    expect(state()).toBe('checking');
  });

  test('a bidding that seemed over goes on when the clock has been set right', async () => {
    const { store, state, names } = openTestRoom({ auction: expired });
    store.dispatch(setOffset({ offset: 6000 }));
    await wait(2000);
    expect(state()).toBe('running');
    expect(names()).toEqual([]);
  });

  test('a look at the clock does not take the controls from whoever is about to bid', async () => {
    const { store, record, state } = openTestRoom({ auction: inPlay });
    await wait(500);
    store.dispatch(setOffset({ offset: 3 }));
    expect(state()).toBe('running');
    record({ ...inPlay, price: 11 });
    expect(state()).toBe('checking');
  });

  test('the chosen player stays through a notice, and goes with the turn', () => {
    const { store, record, active } = openTestRoom({ uid: 'duilio' });
    store.dispatch(setActivePlayerId('okpara'));
    record({ last_update_asta: 5, update_type: 'asta_db_update' });
    expect(active()).toBe('okpara');
    record({ next_turn: 'tortelli' });
    expect(active()).toBeNull();
  });

  test('a record without a turn is given one once, however often the room is derived', async () => {
    const { store, names } = openTestRoom({ auction: { next_turn: null } });
    store.dispatch(setActivePlayerId('okpara'));
    await wait(1000);
    expect(names()).toEqual(['passTurn']);
  });
});

describe('the end of a countdown', () => {
  test('a refused close is tried again until the record changes', async () => {
    const { asked, answers, record, names } = openTestRoom({ auction: expired });
    answers.setAuctionClosed = 'refused';
    await wait(999);
    expect(names()).toEqual([]);
    await wait(1);
    expect(asked[0]).toMatchObject(['setAuctionClosed', { player_id: 'vidulich' }, false]);
    await wait(2000);
    expect(names()).toHaveLength(3);
    record(inPlay);
    await wait(3000);
    expect(names()).toHaveLength(3);
  });

  test('nothing is closed while the line is down', async () => {
    const { store, names } = openTestRoom({ auction: expired });
    store.dispatch(setIsConnected({ connected: false }));
    await wait(5000);
    expect(names()).toEqual([]);
    store.dispatch(setIsConnected({ connected: true }));
    await wait(1000);
    expect(names()).toEqual(['setAuctionClosed']);
  });

  test('a team is folded by its own phone, and offered for skipping to the administrator', async () => {
    const auction = { ...expired, raise_state: [{ fantateam_id: 'lampare' }] };
    const own = openTestRoom({ uid: 'duilio', league: ordered, auction });
    const administrator = openTestRoom({ league: ordered, auction });
    await wait(500);
    expect(own.asked).toEqual([['fold', { fantateam_id: 'lampare', isAutomatic: true }]]);
    expect(administrator.state()).toBe('skipTeam');
    await wait(5000);
    expect(administrator.names()).toEqual([]);
  });
});

describe('a sale', () => {
  test('a double tap sells once, and the turn moves on once', async () => {
    const { room, asked, saved, names } = openTestRoom({ auction: closed });
    await Promise.all([room.confirmPurchase(seen), room.confirmPurchase(seen)]);
    expect(names()).toEqual(['beginSale', 'addPurchase', 'confirmPlayer']);
    expect(asked[2]).toEqual(['confirmPlayer', 'vidulich', 'tortelli', asked[0]?.[2]]);
    expect(saved).toMatchObject([{ player_id: 'vidulich', price: 10, created_at: now }]);
  });

  test('an interrupted sale is offered again and carried through under the same id', async () => {
    const { room, asked, answers, state, names } = openTestRoom({ auction: closed });
    answers.confirmPlayer = 'open';
    await room.confirmPurchase(seen);
    expect(state()).toBe('confirm');
    answers.confirmPlayer = 'written';
    await room.confirmPurchase(seen);
    const steps = ['beginSale', 'addPurchase', 'confirmPlayer'];
    expect(names()).toEqual([...steps, ...steps]);
    const ids = asked.flatMap(([, purchase]) => (purchase as { purchase_id?: string }).purchase_id ?? []);
    expect(new Set(ids).size).toBe(1);
  });

  test.each(['dropped', 'refused'] as const)('a purchase that was %s goes nowhere else', async (outcome) => {
    const { room, answers, saved, state, names } = openTestRoom({ auction: closed });
    answers.addPurchase = outcome;
    await room.confirmPurchase(seen);
    expect(names()).toEqual(['beginSale', 'addPurchase']);
    expect(saved).toEqual([]);
    expect(state()).toBe('confirm');
  });

  test('of a player whom the leader has no place for any more, it is refused, and his call can be cancelled', async () => {
    const league = sampleLeague({ players_settings_data: { P: 1, D: 1, C: 1, A: 1 } });
    const purchases = [samplePurchase('rostagno', 'tortelli', 3)];
    const { room, asked, said, state, reloadLeague } = openTestRoom({ auction: closed, league, purchases });
    await room.confirmPurchase(seen);
    expect([asked, said.length, state(), reloadLeague.mock.calls.length]).toEqual([[], 1, 'confirm', 1]);
    await room.handleCancelPlayer();
    expect(asked).toEqual([['resetAuction', 'vidulich', null]]);
  });

  test('whoever was taken out of the turns during his call does not keep the turn when it is cancelled', async () => {
    const { room, asked } = openTestRoom({ auction: { ...closed, teamsToSkip: ['lampare'] } });
    await room.handleCancelPlayer();
    expect(asked).toEqual([['resetAuction', 'vidulich', 'tortelli']]);
  });

  test('a sale that is half written can be neither reopened nor cancelled', async () => {
    const { room, store, asked, answers, said, names } = openTestRoom({ auction: closed });
    answers.confirmPlayer = 'open';
    await room.confirmPurchase(seen);
    store.dispatch(setPurchases([asked[1]?.[1] as Purchase]));
    await room.handleReopenAsta();
    await room.handleCancelPlayer();
    expect(said).toHaveLength(2);
    expect(names()).toEqual(['beginSale', 'addPurchase', 'confirmPlayer']);
  });

  test('a player is discarded while his bidding runs, not after it', async () => {
    const { room, record, asked, names } = openTestRoom({ auction: closed });
    await room.handleSkipPlayer();
    expect(names()).toEqual([]);
    record(inPlay);
    await wait(500);
    await room.handleSkipPlayer();
    expect(asked).toMatchObject([
      ['beginSale', { price: 10 }, expect.any(String)],
      ['addPurchase', { fantateam_id: null, price: 0, call_type: 'skip' }],
      ['resetAuction', 'vidulich', 'tortelli', asked[0]?.[2]],
    ]);
  });
});

test('a sold player who comes back during another sale leaves with it, and the turn moves on once', async () => {
  const sale_id = 'under way';
  const purchases = [
    samplePurchase('vidulich', 'tortelli', 3),
    samplePurchase('okpara', 'lampare', 12, { purchase_id: sale_id }),
  ];
  const { asked } = openTestRoom({ auction: { ...closed, sale_id }, purchases });
  await wait(2000);
  expect(asked).toEqual([['resetAuction', 'vidulich', 'tortelli', sale_id]]);
});

test.each<[WriteOutcome, string | null, string, boolean]>([
  ['written', null, 'irma', true],
  ['dropped', null, 'irma', false],
  ['refused', 'no_one', 'irma', false],
  ['open', 'no_one', 'irma', false],
  ['dropped', 'lampare', 'irma', true],
  ['written', null, 'duilio', false],
])(
  'unsold players whose deletion is %s, of team %s, for %s: all gone is %s',
  async (outcome, team, uid, isGone) => {
    const { room, answers } = openTestRoom({ uid, purchases: [samplePurchase('bordin', team, 0)] });
    answers.deleteBulkPurchases = outcome;
    expect(await room.onRemoveNotPurchasedPlayers()).toBe(isGone);
  },
);

test('the first sale before enough members makes a live auction of the league', async () => {
  const { room, store, record, lives } = openTestRoom();
  async function sell(online: string[]) {
    store.dispatch(setOnlineUsers(online));
    record(closed);
    await room.confirmPurchase(seen);
  }
  await sell(['irma', 'duilio', 'nives']);
  expect(lives).toEqual([]);
  await sell(['irma', 'duilio', 'nives', 'oto']);
  await wait(6000);
  await sell(['irma', 'duilio', 'nives', 'oto']);
  expect(lives).toEqual([{ fantaleague_id: 'league', is_live: true }]);
});

describe('an assignment', () => {
  test('given up, it leaves the turn where it was', async () => {
    const { room, store, asked, state, active } = openTestRoom();
    store.dispatch(setActivePlayerId('okpara'));
    await room.onAssignPress();
    expect(state()).toBe('assign');
    store.dispatch(setAssignment(assignment));
    store.dispatch(setSelectedTeam(lampare));
    await room.cancelAssignment();
    store.dispatch(setAssignment(null));
    expect(asked).toEqual([
      ['assign', { player_id: 'okpara', price: 1, fantateam_id: null }],
      ['resetAuction', null, null, undefined],
      ['removeAssign'],
    ]);
    expect([state(), active(), store.getState().asta.selectedTeam]).toEqual(['paused', 'okpara', null]);
  });

  test('confirmed, it takes no more changes', async () => {
    const { room, store, names } = openTestRoom();
    store.dispatch(setAssignment(assignment));
    store.dispatch(setSelectedTeam(lampare));
    const confirmed = room.handleAssign(12);
    await room.handleAssignChange({ price: 13 });
    await expect(confirmed).resolves.toBe(true);
    expect(names()).toEqual(['beginSale', 'addPurchase', 'resetAuction', 'removeAssign']);
  });

  test('it gives way to a call, and to what another device has sold, right before the confirmation', async () => {
    const called = openTestRoom();
    const sold = openTestRoom();
    for (const { store } of [called, sold]) {
      store.dispatch(setAssignment(assignment));
      store.dispatch(setSelectedTeam(lampare));
    }
    called.answers.beginSale = 'refused';
    const [afterCall, afterSale] = [called.room.handleAssign(12), sold.room.handleAssign(12)];
    called.record(inPlay);
    sold.store.dispatch(setPurchases([samplePurchase('okpara', 'tortelli', 3)]));
    await expect(afterCall).resolves.toBe(false);
    await expect(afterSale).resolves.toBe(false);
    expect([called.active(), sold.said.length]).toEqual(['vidulich', 1]);
    expect(called.names()).not.toContain('addPurchase');
    // Nobody has to wait for a purchase that will not come, and the turn stays.
    expect(sold.asked.slice(1)).toEqual([['resetAuction', null, null, sold.asked[0]?.[2]]]);
  });

  test('confirmed on two devices at once, it is one, and the turn moves on once', async () => {
    const { room, store, asked, answers } = openTestRoom();
    store.dispatch(setAssignment(assignment));
    store.dispatch(setSelectedTeam(lampare));
    answers.resetAuction = 'refused';
    const confirmed = room.handleAssign(12);
    const purchase_id = String(asked[0]?.[2]);
    store.dispatch(setPurchases([samplePurchase('okpara', 'lampare', 12, { purchase_id })]));
    await expect(confirmed).resolves.toBe(true);
    expect(asked.slice(2)).toEqual([['resetAuction', null, 'tortelli', purchase_id], ['removeAssign']]);
  });

  test('cut off after the purchase, it is finished by the next try, and the turn moves on once', async () => {
    const { room, store, asked, answers, record } = openTestRoom();
    store.dispatch(setAssignment(assignment));
    store.dispatch(setSelectedTeam(lampare));
    answers.resetAuction = 'open';
    await expect(room.handleAssign(12)).resolves.toBe(false);
    store.dispatch(setPurchases([asked[1]?.[1] as Purchase]));
    record({ next_turn: 'tortelli', update_type: 'reset' });
    answers.resetAuction = 'written';
    await expect(room.handleAssign(12)).resolves.toBe(true);
    const end = ['resetAuction', null, 'tortelli', asked[0]?.[2]];
    expect(asked.filter(([name]) => name === 'resetAuction')).toEqual([end, end]);
  });

  test('given up after its purchase was written, it is finished', async () => {
    const sale_id = 'tablet';
    const sold = samplePurchase('okpara', 'lampare', 12, { purchase_id: sale_id });
    const { room, store, asked, saved } = openTestRoom({ auction: { sale_id }, purchases: [sold] });
    store.dispatch(setAssignment(assignment));
    await room.cancelAssignment();
    expect(asked.slice(1)).toEqual([['resetAuction', null, 'tortelli', sale_id], ['removeAssign']]);
    expect(saved).toMatchObject([sold]);
  });

  test('refused, it stays with its figure and says why', async () => {
    const { room, store, said, names, state } = openTestRoom();
    store.dispatch(setAssignment(assignment));
    await expect(room.handleAssign(12)).resolves.toBe(false);
    store.dispatch(setSelectedTeam(lampare));
    await expect(room.handleAssign(477)).resolves.toBe(false);
    expect(said).toHaveLength(2);
    expect(names()).toEqual([]);
    expect(state()).toBe('assign');
  });

  test('a drawn player stays through other events until he is assigned', async () => {
    const { room, store, record, state, active, names } = openTestRoom({
      league: sampleLeague({ asta_mode: 'random' }),
    });
    await room.onAssignRandom();
    const drawn = active();
    record({ teamsToSkip: ['scirocco'] });
    expect([state(), active()]).toEqual(['assign', drawn]);
    store.dispatch(setSelectedTeam(lampare));
    await room.handleAssign(3);
    expect(names()).toEqual(['beginSale', 'addPurchase', 'resetAuction']);
    expect([state(), active()]).toEqual(['paused', null]);
  });
});

test('a draw that finds nobody says so', async () => {
  const { room, said, names } = openTestRoom({ league: sampleLeague({ asta_mode: 'random' }) });
  await room.onCallAlphabetic();
  expect(names()).toEqual(['firstCall']);
  const empty = openTestRoom({ league: sampleLeague({ asta_mode: 'random', asta_type: 'mantra' }) });
  empty.store.dispatch(setRoleFilter({ roleFilter: 'D' }));
  await empty.room.onCallRandom();
  expect([said.length, empty.said.length]).toEqual([0, 1]);
});

test('at listed price nobody is put up whom no team can pay, though he may still be assigned', async () => {
  const teams = sampleLeague().fantateams.map((team) => ({ ...team, max_credits: 35 }));
  const league = sampleLeague({
    asta_mode: 'random',
    call_at_quotaz: true,
    number_of_players_selection: 'no-limit-per-role',
    players_settings_data: { min: 1, max: 3 },
    fantateams: teams,
  });
  const { room, store, asked, said, active } = openTestRoom({ league });
  // "rostagno" is listed at 40.
  store.dispatch(setPurchases([samplePurchase('vidulich', null, 0)]));
  store.dispatch(setRoleFilter({ roleFilter: 'A' }));
  await room.onCallRandom();
  expect([asked, said.length]).toEqual([[], 1]);
  await room.onAssignRandom();
  expect(active()).toBe('rostagno');
});

describe('a team on turn that can buy nobody', () => {
  const spree = samplePurchase('rostagno', 'lampare', 500);
  const full = { purchases: [spree] };

  test('hands the turn on, by the administrator’s phone alone, and again after a refusal', async () => {
    const [own, administrator] = [openTestRoom({ uid: 'duilio', ...full }), openTestRoom(full)];
    administrator.answers.passTurn = 'refused';
    await wait(2000);
    administrator.answers.passTurn = 'written';
    await wait(1000);
    const pass = ['passTurn', 'lampare', 'tortelli'];
    expect([own.asked, administrator.asked]).toEqual([[], [pass, pass]]);
  });

  test('does so when the settings or corrected rosters fill it, not in the middle of a call', async () => {
    const { store, asked, record } = openTestRoom();
    record(inPlay);
    store.dispatch(setTeamPurchasesInfo(sampleScene(full).summaries));
    await wait(5000);
    expect(asked.filter(([name]) => name === 'passTurn')).toEqual([]);
    record({ next_turn: 'lampare' });
    await wait(2000);
    expect(asked.at(-1)).toEqual(['passTurn', 'lampare', 'tortelli']);
  });

  test('keeps it while the purchase that fills it is still being ended, or somebody is assigned', async () => {
    const { store, record, asked } = openTestRoom(full);
    await wait(1900);
    record({ next_turn: 'tortelli' });
    await wait(5000);
    record({ next_turn: 'lampare' });
    store.dispatch(setAssignment(assignment));
    await wait(5000);
    expect(asked).toEqual([]);
  });

  test('keeps it where nobody can buy, as in a league without credits', async () => {
    const broke = sampleLeague().fantateams.map((team) => ({ ...team, max_credits: 0 }));
    const { asked } = openTestRoom({ league: sampleLeague({ fantateams: broke }) });
    await wait(5000);
    expect(asked).toEqual([]);
  });
});
