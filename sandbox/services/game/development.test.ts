/*
 * Follows scouting and training through the game's endpoints while moving the sandbox's clock. A
 * scout is sent, comes back when his time is over and is then checked, after which another can
 * leave. Training is ended once in a match day and has to show in that day's match, but not in the
 * next day's session.
 */
import type { BRVScout, ScoutDirections } from '@/api/game/development';
import type { BRVMatch } from '@/store/records/game';
import { playerById } from '../../world/game/prices';
import { type Game, openGame } from './openGame';

const hour = 3_600_000;

let game: Game;
// A new game for each test, because both of them move the clock and use up what a manager can do.
beforeEach(async () => {
  game = await openGame();
});
afterEach(() => game.close());

const ask = (path: string, body?: unknown) => game.ask(path, body);
const latestScout = async (): Promise<BRVScout> => (await ask('get-brv-scouting')).at(-1);
/**
 * Directions left out are sent as empty text, so a test names just the one that matters to it.
 */
const send = (directions: Partial<ScoutDirections> = {}) =>
  ask('start-scout', { directions: { role: '', price: '', team: '', ...directions } });

test('a scout looks for one player at a time, as long as his directions ask', async () => {
  expect(await send({ price: '0-25' })).toMatchObject({ errorCode: 'WRONG_DIRECTIONS' });
  // The cast gets a role that does not exist past the type check, so that the sandbox has to
  // refuse it.
  expect(await send({ role: 'X' as 'P' })).toMatchObject({ errorCode: 'WRONG_DIRECTIONS' });
  const start = Date.now();
  expect(await send({ role: 'D' })).toEqual({});
  expect(await send()).toMatchObject({ errorCode: 'SCOUT_OUT' });
  const { id: scout_id, end_date } = await latestScout();
  // One decimal lets the result be off by less than 0.05 hours, or three minutes, which covers the
  // time of the calls themselves.
  expect((Date.parse(end_date) - start) / hour).toBeCloseTo(48, 1);
  expect(await ask('end-scouting', { scout_id })).toMatchObject({ errorCode: 'SEARCHING' });
  expect(await ask('check-scout', { scout_id })).toHaveProperty('errorCode');

  await game.setClock(Date.parse(end_date) + 1000);
  // Read after the clock has moved but before the search is ended, so the one player added below
  // can come only from ending it.
  const collection: string[] = await ask('get-unlocked-players');
  expect(await ask('end-scouting', { scout_id })).toEqual({});
  expect(await ask('end-scouting', { scout_id })).toHaveProperty('errorCode');
  const { player_id = '' } = await latestScout();
  expect(playerById(player_id)?.role).toBe('D');
  expect(collection).not.toContain(player_id);
  // Exactly one player is added, at the end; the second attempt to end the search has brought
  // nobody.
  expect(await ask('get-unlocked-players')).toEqual([...collection, player_id]);

  expect(await ask('check-scout', { scout_id })).toEqual({});
  expect(await send()).toEqual({});
  // The new search stands last in the list with an id of its own, so the old one has not been
  // reopened.
  expect((await latestScout()).id).not.toBe(scout_id);
});

test('the training counts in the match day that it was for, and in no other', async () => {
  expect(await ask('get-brv-training')).not.toHaveProperty('end_date');
  const { day, end_current_transfer_market } = await ask('get-current-day');
  expect(await ask('end-training')).toEqual({});
  expect(await ask('end-training')).toMatchObject({ errorCode: 'TRAINED' });

  const { id, brv_training_players: players } = await ask('get-brv-training');
  // Without a comparator `sort` orders by text. That works for these values, since the minus sign
  // comes before the digits.
  expect(players.map(({ value }: { value: number }) => value).sort()).toEqual([-0.5, 0.5, 0.5]);
  const roster = (await ask('get-brv-team')).map(({ player_id }: { player_id: string }) => player_id);
  expect(roster).toEqual(expect.arrayContaining(players.map((one: { player_id: string }) => one.player_id)));
  const trained = await ask('get-trained-players');
  expect(Object.keys(trained)).toHaveLength(3);
  // The manager can be on either side of a match, so his side is recognised by the name of the
  // home team.
  const ownSide = ({ team_home_info, ...match }: BRVMatch) =>
    team_home_info?.username === 'OrnellaBravetti' ? match.home_trained_players : match.away_trained_players;
  // The match shows the same values as the training endpoint, not a second draw.
  expect((await ask('get-brv-matches')).map(ownSide)).toContainEqual(trained);

  const deadline = Date.parse(end_current_transfer_market);
  await game.setClock(deadline + 100 * hour);
  // Makes sure that the jump of 100 hours has landed on the very next match day, on which the
  // lines below depend.
  expect((await ask('get-current-day')).day).toBe(day + 1);
  expect(await ask('get-trained-players')).toEqual({});
  const next = await ask('get-brv-training');
  expect(next).not.toHaveProperty('end_date');
  // `dayTraining` uses a stored session only for its own day and otherwise makes a new one from
  // the manager and the day.
  expect(next.id).not.toBe(id);
  // The played match keeps its training although the current day shows none.
  expect((await ask('get-brv-previous-matches')).map(ownSide)).toContainEqual(trained);

  const { end_current_transfer_market: nextDeadline } = await ask('get-current-day');
  await game.setClock(Date.parse(nextDeadline) + hour);
  // No training has been ended on this day, so the refusal is due to the deadline and not to an
  // earlier session.
  expect(await ask('end-training')).toMatchObject({ errorCode: 'MARKET_CLOSED' });
});
