/*
 * Checks the rules around a creator's round of answers: how requests are sorted, which one comes
 * next, who may answer or delete, and which creators are offered. Most inputs come from the sample
 * builders, with only the fields that matter overridden. Times are fixed texts or a fixed now, so
 * the results do not depend on the clock.
 */
import type { Order } from '@/plain/rows';
import { settings } from '@/settings';
import { HOUSE_CREATOR_IDS } from '../houseCreators';
import type { AdviceEntry } from './adviceRecords';
import { creatorsToAsk, lastLiveRequests } from './creatorsToAsk';
import { mayAnswer } from './mayAnswer';
import { mayDelete } from './mayDelete';
import { nextQuestion } from './nextQuestion';
import { sampleExpert, sampleRequest, sampleResponse } from './sampleAdvice';
import { sortAdvice } from './sortAdvice';

const namesOf = (entries: readonly AdviceEntry[]) => entries.map(({ advice_id }) => advice_id);

test('who asked first stands first, whatever the offsets say', () => {
  // This is 21:10 in UTC and the next one 21:30, though as plain text "21:30" would sort before
  // "22:10". The unreadable date counts as 0, so it stands first upwards and last downwards.
  const early = sampleRequest('early', { created_at: '2025-02-01T22:10:00+01:00' });
  const late = sampleRequest('late', { created_at: '2025-02-01T21:30:00+00:00' });
  const odd = sampleRequest('odd', { created_at: 'ieri' });
  expect(namesOf(sortAdvice([late, odd, early], 'asc'))).toEqual(['odd', 'early', 'late']);
  expect(namesOf(sortAdvice([early, odd, late], 'desc'))).toEqual(['late', 'early', 'odd']);

  // All three share one time of asking, so the answer's time decides: 08:00, 08:30 and 07:00 in
  // UTC. The latest comes first even in ascending order.
  const answers = ['2025-02-02T08:00:00Z', '2025-02-02T09:30:00+01:00', '2025-02-02T07:00:00Z'].map(
    (updated_at) => ({ ...early, response: sampleResponse('early', 'anna', { updated_at }) }),
  );
  expect(sortAdvice(answers, 'asc')).toEqual([answers[1], answers[0], answers[2]]);
});

describe('a round of questions', () => {
  // Builds a new object on each call, so the tests also show that questions are matched by
  // advice_id and not by identity. The padding keeps minute 3 a valid time, "10:03".
  const asked = (minute: number) =>
    sampleRequest(String(minute), {
      created_at: `2025-02-01T10:${String(minute).padStart(2, '0')}:00+01:00`,
    });
  const from1To = (last: number) => Array.from({ length: last }, (_, index) => asked(index + 1));

  /** Answers from `start` on, as a creator does who takes what comes next. */
  function round(order: Order, start: number, last: number): string[] {
    let waiting = sortAdvice(from1To(last), order);
    let current: AdviceEntry | undefined = asked(start);
    const answered: string[] = [];
    while (current) {
      const { advice_id }: AdviceEntry = current;
      answered.push(advice_id);
      // Asked while the current question is still on the list; it is taken off only afterwards, as
      // if the list were refreshed later.
      const next = nextQuestion(waiting, current, order);
      waiting = waiting.filter((entry) => entry.advice_id !== advice_id);
      current = next;
    }
    return answered;
  }

  // Newest first from 2 of 3: after 2 the top is 3, and once that is gone only 1 is left. Oldest
  // first from 3 ends at once, since nothing follows it and the earlier ones are not taken up
  // again.
  test.each<[Order, number, number, string[]]>([
    ['desc', 2, 3, ['2', '3', '1']],
    ['desc', 1, 3, ['1', '3', '2']],
    ['asc', 1, 3, ['1', '2', '3']],
    ['asc', 3, 3, ['3']],
  ])('%s from question %i of %i', (order, start, last, expected) => {
    expect(round(order, start, last)).toEqual(expected);
  });

  test('goes on in its place when others answer meanwhile, and no further than ten', () => {
    const waiting = from1To(12);
    const withoutFirst = waiting.slice(1);
    expect(nextQuestion(withoutFirst, asked(3), 'asc')).toEqual(asked(4));
    // The answered question is already gone here, yet nextQuestion sorts it back in by its time,
    // between 2 and 4, and so finds 4.
    const withoutThird = waiting.filter(({ advice_id }) => advice_id !== '3');
    expect(nextQuestion(withoutThird, asked(3), 'asc')).toEqual(asked(4));
    expect(nextQuestion(waiting, asked(9), 'asc')).toEqual(asked(10));
    // The round is cut to 1 to 10, so question 10 has no successor although 11 and 12 still wait.
    expect(nextQuestion(waiting, asked(10), 'asc')).toBeUndefined();
  });
});

test('nobody can change what another creator has answered', () => {
  const question = sampleRequest('1');
  const answeredBy = (creator: string) => ({ ...question, response: sampleResponse('1', creator) });
  const [anna, asker] = [
    { uid: 'a', creator_id: 'anna' },
    { uid: 'asker', creator_id: null },
  ];
  const entries = [question, answeredBy('anna'), answeredBy('bruno')];
  expect(entries.map((entry) => mayAnswer(entry, anna))).toEqual([true, true, false]);
  expect(entries.map((entry) => mayAnswer(entry, asker))).toEqual([false, false, false]);
  // Being a creator does not help with one's own question: the uid equals the asker's.
  expect(mayAnswer(question, { uid: 'asker', creator_id: 'anna' })).toBe(false);
});

test('who can take a request away', () => {
  const [house] = HOUSE_CREATOR_IDS;
  const forAll = sampleRequest('1');
  const toAnna = sampleRequest('2', { request_type: 'premium', creator_id: 'anna' });
  const answered = { ...toAnna, response: sampleResponse('2', 'anna') };
  const entries = [forAll, toAnna, answered];
  const deletable = (isMine: boolean, creator_id?: string) =>
    entries.map((entry) => mayDelete(entry, isMine, creator_id));
  // Without a creator_id only being the asker counts, and that ends once there is an answer.
  expect(deletable(true)).toEqual([true, true, false]);
  // A creator may dismiss the premium request, answered or not, but not the public one.
  expect(deletable(false, 'anna')).toEqual([false, true, true]);
  expect(deletable(false, house)).toEqual([true, true, true]);
});

test('the live creators come first, and the house only while its editor is live', () => {
  const now = Date.parse('2025-02-01T12:00:00Z');
  const live = { is_live: 'live', last_live_time: now - 60_000 } as const;
  const { editor, editorial } = settings.houseCreatorIds;
  const idsOf = (isEditorLive: boolean) =>
    creatorsToAsk(
      [
        sampleExpert(editorial, live),
        sampleExpert('anna'),
        sampleExpert('bruno', live),
        sampleExpert(editor, isEditorLive ? live : {}),
        sampleExpert('carla', { ...live, last_live_time: now - 10_800_000 }),
      ],
      now,
    ).map(({ expert_id }) => expert_id);
  // Carla began exactly three hours ago and so no longer counts as live. The editorial is live
  // itself but stays out.
  expect(idsOf(false)).toEqual(['bruno', 'anna', 'carla']);
  expect(idsOf(true)).toEqual(['bruno', editor, 'anna', 'carla']);
});

test('the last live question to each creator', () => {
  const toAnna = { request_type: 'live', creator_id: 'anna' } as const;
  const last = lastLiveRequests([
    sampleRequest('1', { ...toAnna, created_at: '2025-02-01T21:30:00+00:00' }),
    sampleRequest('2', { ...toAnna, created_at: '2025-02-01T22:10:00+01:00' }),
    sampleRequest('3', { request_type: 'premium', creator_id: 'bruno' }),
    sampleRequest('4'),
  ]);
  // Question 1 was asked at 21:30 in UTC and question 2 at 21:10, so the first wins. The premium
  // and the public question leave no key behind.
  expect(last).toEqual({ anna: Date.parse('2025-02-01T21:30:00Z') });
});
