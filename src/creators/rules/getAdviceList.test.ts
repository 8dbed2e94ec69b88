/*
 * Runs getAdviceList on small hand-made lists and compares the outcome as short texts. A row of
 * the table gives the requests and answers that matter to it, and the helper fills in a default
 * filter, user and set of creators. The rows cover the three states in turn: what waits, what is
 * answered, and the asker's own list.
 */
import type { AdviceRequest, AdviceResponse } from '@/store/records/creators';
import type { AdviceFilter } from './adviceRecords';
import { getAdviceList } from './getAdviceList';
import { sampleExpert, sampleRequest, sampleResponse } from './sampleAdvice';

/**
 * Answers by "unknown" find no match here, so such an entry keeps the request's own name, as in
 * "2: Gino, unknown".
 */
const creators = [sampleExpert('anna'), sampleExpert('bruno')];

interface Given {
  uid?: string;
  filter?: Partial<AdviceFilter>;
  requests: AdviceRequest[];
  mine?: AdviceResponse[];
  day?: AdviceResponse[];
}

/** Each entry as "request: whose picture it shows, whose answer". */
function listed({ uid = 'creator', filter, requests, mine = [], day = [] }: Given): string[] {
  const wanted: AdviceFilter = {
    premium: 'public',
    adviceType: ['tutti'],
    adviceState: 'pending',
    ...filter,
  };
  // The comparison is on text, so an entry without an answer is just "3: Gino", while an answered
  // one gets the answer's user_id after a comma.
  return getAdviceList(requests, wanted, mine, day, { uid }, creators).map(
    ({ advice_id, app_user, response }) =>
      [`${advice_id}: ${app_user.username}`, ...(response ? [response.user_id] : [])].join(', '),
  );
}

const [one, two] = [sampleRequest('1'), sampleRequest('2')];
/**
 * Asked of one creator, so the asker's own list shows her name even while no answer is there:
 * "anna: anna's name".
 */
const toAnna = sampleRequest('anna', { request_type: 'premium', creator_id: 'anna' });

// In the answered case the day repeats "anna to 1", which is dropped by its id, while "bruno to 1"
// stays. In the asker's case "foreign" belongs to someone else, so its answer disappears with it.
test.each<[string, Given, string[]]>([
  [
    'waiting: what nobody has answered, on whichever phone',
    {
      requests: [one, two, sampleRequest('3'), sampleRequest('4', { num_risposte: '1' })],
      mine: [sampleResponse('1', 'anna')],
      day: [sampleResponse('2', 'bruno')],
    },
    ['3: Gino'],
  ],
  [
    'waiting: a new request does not know its count yet',
    { requests: [sampleRequest('1', { num_risposte: undefined })] },
    ['1: Gino'],
  ],
  [
    'the kinds and the audience that are chosen, never the creator’s own questions',
    {
      filter: { premium: 'premium', adviceType: ['scambio', 'formazione'] },
      requests: [
        ...(['scambio', 'ballottaggio', 'formazione'] as const).map((advice_type) =>
          sampleRequest(advice_type, { advice_type, request_type: 'premium' }),
        ),
        sampleRequest('public', { advice_type: 'scambio' }),
        sampleRequest('own', {
          advice_type: 'scambio',
          request_type: 'premium',
          request_user_id: 'creator',
        }),
      ],
    },
    ['scambio: Gino', 'formazione: Gino'],
  ],
  [
    'answered: each answer once, though the day’s answers repeat the creator’s own',
    {
      filter: { adviceState: 'complete' },
      requests: [one, two, sampleRequest('3')],
      mine: [sampleResponse('1', 'anna')],
      day: [sampleResponse('1', 'bruno'), sampleResponse('1', 'anna'), sampleResponse('2', 'unknown')],
    },
    ["1: anna's name, anna", "1: bruno's name, bruno", '2: Gino, unknown'],
  ],
  [
    'the asker’s: what waits, then every answer',
    {
      uid: 'asker',
      filter: { adviceState: 'mine', premium: 'live' },
      requests: [one, toAnna, two, sampleRequest('foreign', { request_user_id: 'other' })],
      day: [sampleResponse('1', 'anna'), sampleResponse('1', 'bruno'), sampleResponse('foreign', 'anna')],
    },
    ["anna: anna's name", '2: Gino', "1: anna's name, anna", "1: bruno's name, bruno"],
  ],
  [
    'the asker’s: an answer of his own hides the others',
    {
      uid: 'asker',
      filter: { adviceState: 'mine' },
      requests: [one],
      mine: [sampleResponse('1', 'anna')],
      day: [sampleResponse('1', 'bruno')],
    },
    ["1: anna's name, anna"],
  ],
])('%s', (_title, given, expected) => {
  // Order counts here: toEqual on arrays fails when the same entries stand in another place.
  expect(listed(given)).toEqual(expected);
});
