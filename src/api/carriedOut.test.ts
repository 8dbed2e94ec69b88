import { carriedOut } from './carriedOut';
import { GameRefusal } from './game/refusal';
import { skipWaits } from './testing/skipWaits';

const lost = { status: 'FETCH_ERROR' };
const refused = { status: 409 };
const offline = new Error('offline');
const page = Object.assign(new Error('page'), { status: 404, data: '<html>' });
const gone = Object.assign(new Error('gone'), { status: 404 });

beforeEach(skipWaits);
afterEach(() => jest.restoreAllMocks());

/** What the question whether it was done finds, each time that it is asked: an error fails it. */
type Answers = readonly (boolean | Error)[];

test.each<[string, reply: object, Answers, asked: number, outcome: unknown]>([
  ['a lost answer to what was done is no failure', lost, [true], 1, undefined],
  ['nor is it when the question was lost at first, too', lost, [offline, offline, true], 3, undefined],
  ['what was not done fails with its own error', lost, [false], 1, lost],
  ['what is not there has not been made', lost, [gone, true], 1, lost],
  ['a proxy’s page tells nothing', lost, [page, true], 2, undefined],
  ['nobody is asked for ever', lost, [offline, offline, offline, true], 3, lost],
  ['what is refused because it was done before is done', refused, [true], 1, undefined],
  ['a refusal stands without further questions', refused, [offline, true], 1, refused],
  ['the question may find a better reason', refused, [new GameRefusal('Presa')], 1, new GameRefusal('Presa')],
])('%s', async (_, error, answers, asked, outcome) => {
  const isDone = jest.fn();
  for (const answer of answers) {
    if (answer instanceof Error) isDone.mockRejectedValueOnce(answer);
    else isDone.mockResolvedValueOnce(answer);
  }
  const end = await carriedOut(Promise.reject(error), isDone).catch((reason) => reason);
  expect(end).toEqual(outcome);
  expect(isDone).toHaveBeenCalledTimes(asked);
});
