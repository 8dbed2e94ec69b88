/*
 * Stores creators' answers to requests for advice and lists them for askers and creators. Who may
 * see or write an answer follows from the request it belongs to, through `isMine` and `isForMe`.
 * Changing one depends instead on its `user_id`, which holds the creator's `expert_id` rather than
 * his account id.
 */
import type { AdviceResponse } from '@/store/records/creators';
import type { Call } from '../../http/call';
import {
  type ChecksOf,
  givenFields,
  isFlag,
  isRecord,
  isText,
  listOf,
  orNull,
  type Sent,
} from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import type { Account } from '../../state/state';
import { isForMe, isMine } from './adviceRequests';
import { creatorOf, ownCreator } from './experts';

/**
 * Both fields are optional, so an empty record passes; a field that is present must have the right
 * type.
 */
const isAnswer = (value: unknown): value is AdviceResponse['response_data'] =>
  isRecord(value) &&
  (value.players === undefined || listOf(isText)(value.players)) &&
  (value.exchange === undefined || isFlag(value.exchange));

const changeable = {
  comment: orNull(isText),
  file_src: orNull(isText),
  response_data: isAnswer,
} satisfies ChecksOf<
  Sent<'updateAdviceResponse'>,
  'id' | 'advice_id' | 'season' | 'day' | 'user_id' | 'response_user_id' | 'updated_at'
>;

/** The day's answers to the caller's requests and, for a creator, to those that he may answer himself. */
export function listResponses({ context: { state }, fields }: Call, account: Account) {
  const { adviceRequests, adviceResponses } = state.creators;
  const [mine, forMe] = [isMine(account), isForMe(state, account)];
  // Gathers the `advice_id` of every request the caller may see, so each answer needs just one
  // look into the set.
  const visible = new Set(
    adviceRequests.filter((request) => mine(request) || forMe(request)).map(({ advice_id }) => advice_id),
  );
  return adviceResponses.filter(({ day, advice_id }) => day === fields.day && visible.has(advice_id));
}

export function listMyResponses({ context: { state }, fields }: Call, account: Account) {
  const { day, user_id: writer } = fields;
  // Accepts either identity of the caller, his account id or his `expert_id`; answers made by
  // `createResponse` carry the latter.
  if (writer !== account.id && writer !== creatorOf(state, account)?.expert_id) {
    throw new Refusal(403, 'Queste risposte non sono tue');
  }
  return state.creators.adviceResponses.filter((answer) => answer.day === day && answer.user_id === writer);
}

export function createResponse(call: Call, account: Account) {
  const { state, clock } = call.context;
  const { adviceRequests, adviceResponses } = state.creators;
  const { expert_id } = ownCreator(call, account);
  const id = call.requiredText('id');
  const advice = call.requiredText('advice_id');
  const request = adviceRequests.find(({ advice_id }) => advice_id === advice);
  if (!request) throw new Refusal(404, 'Questa richiesta non esiste più');
  // This also stops creators from answering themselves, as `isForMe` leaves out the caller's own
  // requests.
  if (!isForMe(state, account)(request)) throw new Refusal(403, 'Questa richiesta non è per te');
  // Two rules in one: an answer's id is unique among all answers, and a creator answers a request
  // once. A second creator may still answer the same request under a new id.
  const isTwice = adviceResponses.some(
    (answer) => answer.id === id || (answer.advice_id === advice && answer.user_id === expert_id),
  );
  if (isTwice) throw new Refusal(409, 'Hai già risposto a questa richiesta');

  const { response_data, ...given } = givenFields(call, changeable);
  if (!response_data) throw new Refusal(400, '"response_data" is missing');
  // Season and day are copied from the request, not read from the call, so an answer is listed
  // under the same day as its request.
  const response: AdviceResponse = {
    ...given,
    response_data,
    id,
    advice_id: request.advice_id,
    season: request.season,
    day: request.day,
    user_id: expert_id,
    response_user_id: expert_id,
    updated_at: new Date(clock.now()).toISOString(),
  };
  adviceResponses.push(response);
  return response;
}

export function updateResponse(call: Call, account: Account) {
  const { state, clock } = call.context;
  const { expert_id } = ownCreator(call, account);
  const wanted = call.requiredText('id');
  const response = state.creators.adviceResponses.find(({ id }) => id === wanted);
  if (!response) throw new Refusal(404, 'Questa risposta non esiste');
  if (response.user_id !== expert_id) throw new Refusal(403, 'Questa risposta non è tua');
  // Changes the stored answer in place. The arguments are evaluated before anything is assigned,
  // so an error thrown by `givenFields` leaves the answer as it was.
  return Object.assign(response, givenFields(call, changeable), {
    updated_at: new Date(clock.now()).toISOString(),
  });
}
