/*
 * Keeps the requests for advice that users send to creators: creating, listing and removing them.
 * `isMine` and `isForMe` decide whose a request is, and the listings filter by them. Stored
 * requests hold no current asker details or answer count; `listed` adds these to a copy on the way
 * out. Answers are found in `adviceResponses` through the shared `advice_id`, not through `id`.
 */
import { settings } from '@/settings';
import type { AdviceData, AdviceRequest } from '@/store/records/creators';
import type { Call } from '../../http/call';
import {
  type ChecksOf,
  givenFields,
  isNumber,
  isRecord,
  isText,
  oneOf,
  orNull,
  type Sent,
} from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import { type Account, lookUp, type State } from '../../state/state';
import { creatorOf } from './experts';

/**
 * Checks only that the value is a record; the fields inside it are not examined, although the type
 * says `AdviceData`.
 */
const isAdviceData = (value: unknown): value is AdviceData => isRecord(value);

const asked = {
  advice_type: oneOf('ballottaggio', 'scambio', 'formazione'),
  request_type: oneOf('public', 'live', 'premium'),
  creator_id: orNull(isText),
  day: isNumber,
  season: isText,
  comment: orNull(isText),
  created_at: isText,
  advice_data: isAdviceData,
} satisfies ChecksOf<
  Sent<'createAdviceRequest'>,
  'id' | 'advice_id' | 'user_id' | 'request_user_id' | 'updated_at' | 'app_user' | 'num_risposte' | 'mine'
>;

export const isMine = (account: Account) => (request: AdviceRequest) =>
  request.request_user_id === account.id;

/** The public requests of others, and those that name the caller as the creator. */
export function isForMe(state: State, account: Account) {
  // Looked up once, so that the returned test can run over many requests. For a caller who is no
  // creator it is false for every request.
  const creator = creatorOf(state, account);
  return ({ request_type, creator_id, request_user_id }: AdviceRequest) =>
    creator !== undefined &&
    request_user_id !== account.id &&
    (request_type === 'public' || creator_id === creator.expert_id);
}

/** With what the server alone knows: how the asker looks today, and how many have answered. */
function listed({ users, creators }: State, request: AdviceRequest): AdviceRequest {
  // An asker who is not found gets null for both name and picture. The count is sent as text, so
  // no answers gives "0".
  const asker = lookUp(users, request.request_user_id)?.record;
  const answers = creators.adviceResponses.filter(({ advice_id }) => advice_id === request.advice_id);
  return {
    ...request,
    app_user: { username: asker?.username ?? null, profile_image: asker?.profile_image ?? null },
    num_risposte: String(answers.length),
  };
}

export function listRequests({ context: { state }, fields }: Call, account: Account) {
  const { day, user_id, mine } = fields;
  const isWanted = mine ? isMine(account) : isForMe(state, account);
  // `user_id` must be the account's id for the caller's own requests, but the `expert_id` for
  // those he may answer. If he is no creator and sends no `user_id`, both sides are undefined: the
  // check passes and the list is empty.
  if (user_id !== (mine ? account.id : creatorOf(state, account)?.expert_id)) {
    throw new Refusal(403, 'Queste richieste non sono per te');
  }
  return state.creators.adviceRequests
    .filter((request) => request.day === day && isWanted(request))
    .map((request) => listed(state, request));
}

export function listMyRequests({ context: { state } }: Call, account: Account) {
  return state.creators.adviceRequests.filter(isMine(account)).map((request) => listed(state, request));
}

export function createRequest(call: Call, account: Account) {
  const { state, clock } = call.context;
  const given = givenFields(call, asked);
  const { advice_type, request_type, creator_id, day, season, advice_data } = given;
  // These are tests for truthiness, so day 0 counts as missing too.
  if (!advice_type || !request_type || !day || !season || !advice_data) {
    throw new Refusal(400, 'The request is not complete');
  }
  // Live and premium requests must name a known creator; a public one skips this check.
  if (request_type !== 'public' && !lookUp(state.creators.experts, creator_id ?? '')) {
    throw new Refusal(404, 'Questo creator non esiste');
  }
  const now = new Date(clock.now()).toISOString();
  // The order matters: a `created_at` that was sent replaces `now`, while everything after the
  // spread wins over what was sent, so the owner is always the calling account.
  const request: AdviceRequest = {
    created_at: now,
    ...given,
    id: call.requiredText('id'),
    advice_id: call.requiredText('advice_id'),
    advice_type,
    request_type,
    day,
    season,
    advice_data,
    updated_at: now,
    user_id: account.id,
    request_user_id: account.id,
    app_user: { username: null, profile_image: null },
  };
  // Either id alone is enough for a clash, because removal goes by `id` and answers are matched by
  // `advice_id`.
  const isKnown = state.creators.adviceRequests.some(
    ({ id, advice_id }) => id === request.id || advice_id === request.advice_id,
  );
  if (isKnown) throw new Refusal(409, 'Questa richiesta esiste già');
  // A public request for day 30 blocks a second public one for day 30, but neither one for day 31
  // nor a live one for day 30.
  const hasAskedAll = state.creators.adviceRequests.some(
    (other) => isMine(account)(other) && other.request_type === 'public' && other.day === day,
  );
  if (request_type === 'public' && hasAskedAll) {
    throw new Refusal(409, 'Hai già chiesto a tutti per questa giornata');
  }
  state.creators.adviceRequests.push(request);
  return listed(state, request);
}

function mayDismiss(state: State, account: Account, request: AdviceRequest): boolean {
  const creator = creatorOf(state, account);
  // House creators may dismiss any request, even a public one. Other creators get no further than
  // requests that name them.
  if (Object.values(settings.houseCreatorIds).some((id) => id === creator?.expert_id)) return true;
  return request.request_type !== 'public' && isForMe(state, account)(request);
}

/** Askers take back what nobody has answered; creators dismiss what was asked of them alone. */
export function deleteRequest(call: Call, account: Account) {
  const { state } = call.context;
  const { creators } = state;
  const wanted = call.requiredText('id');
  const request = creators.adviceRequests.find(({ id }) => id === wanted);
  if (!request) throw new Refusal(404, 'Questa richiesta non esiste');

  if (isMine(account)(request)) {
    const isAnswered = creators.adviceResponses.some(({ advice_id }) => advice_id === request.advice_id);
    if (isAnswered) throw new Refusal(409, 'Un creator ha già risposto');
  } else if (!mayDismiss(state, account, request)) {
    throw new Refusal(403, 'Questa richiesta non è tua');
  }
  // Answers stay in `adviceResponses` when a creator dismisses an answered request.
  // `listResponses` no longer shows them, since it starts from the requests, but their writer
  // still finds them through `listMyResponses`.
  creators.adviceRequests = creators.adviceRequests.filter((other) => other !== request);
}
