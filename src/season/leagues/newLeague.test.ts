/*
 * Checks that a league is made once even when the reply to the order is lost. The fake server
 * answers the readings of the person's leagues, while send is a mock with its own queue of
 * replies. The first reading is what leagueMaker compares later ones with.
 */
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import type { Season } from '@/store/records/seasons';
import { store } from '@/store/store';
import { leagueMaker } from './newLeague';

const league = (season_id: string, name: string): Season => ({ season_id, name, season_type: 'classic' });
/**
 * Shares its name with made, so isMeant accepts both and only the ids seen in the first reading
 * tell them apart.
 */
const earlier = league('1', 'Bar');
const made = league('2', 'Bar');
const lost = new Error('No reply');

/** Unlike other failures it is not tried again. */
const FAILED = 502;

/** The person's leagues, as each reading finds them; the last one lasts. */
function answerWith(...readings: (readonly Season[] | number)[]) {
  serve((): Answer => {
    // Readings are used up until one is left, which then answers every further request.
    const reading = (readings.length > 1 ? readings.shift() : readings[0]) ?? [];
    return typeof reading === 'number' ? reading : [200, reading];
  });
}

function order(...replies: (Season | Error)[]) {
  const send = jest.fn(async () => {
    const reply = replies.shift();
    // An empty queue throws as well, so one order too many cannot pass for a success.
    if (!reply || reply instanceof Error) throw reply;
    return reply;
  });
  return { send, body: { name: 'Bar' }, isMeant: ({ name }: Season) => name === 'Bar' };
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(async () => {
  // Without this the next test could start from leagues cached by this one.
  resetQueryCaches(store.dispatch);
  jest.restoreAllMocks();
  await new Promise(requestAnimationFrame);
});

test('a league whose reply was lost is found among the person’s own', async () => {
  answerWith([earlier], [made, earlier]);
  await expect(leagueMaker()(order(lost))).resolves.toEqual(made);
});

test('an earlier league of the same name does not pass for the new one', async () => {
  // The only reading repeats, so nothing new turns up and the very error of the order comes
  // through.
  answerWith([earlier]);
  await expect(leagueMaker()(order(lost))).rejects.toBe(lost);
});

test('another try goes on with what the first one has made after all', async () => {
  // The first try uses up two readings: the one before the order and the failed one after the lost
  // reply. The second try reads made, whose id 2 was not there at first, and so has no need to
  // send.
  answerWith([earlier], FAILED, [made, earlier]);
  const makeLeague = leagueMaker();
  const wish = order(lost, league('3', 'Bar'));
  await expect(makeLeague(wish)).rejects.toBeDefined();
  await expect(makeLeague(wish)).resolves.toEqual(made);
  expect(wish.send).toHaveBeenCalledTimes(1);
});

test('whoever changes his mind in between gets what he wants now', async () => {
  answerWith([earlier], FAILED, [made, earlier]);
  const makeLeague = leagueMaker();
  const wish = order(lost, league('3', 'Bar'));
  await expect(makeLeague(wish)).rejects.toBeDefined();
  // Another body makes leagueMaker take stock anew: ids 2 and 1 now both count as earlier, so the
  // order goes out and gets league 3.
  const changed = { ...wish, body: { name: 'Bar', players: ['p'] } };
  await expect(makeLeague(changed)).resolves.toMatchObject({ season_id: '3' });
});
