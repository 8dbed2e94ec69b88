import { format } from 'date-fns/format';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { GameRefusal } from '@/api/game/refusal';
import { generalApi } from '@/api/main/generalApi';
import { hasChange } from '@/api/savedEdits';
import { currentUser } from '@/auth/currentUser';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { serverNow } from '@/platform/clock';
import type { AdviceRequest } from '@/store/records/creators';
import type { AdviceDialogRequest } from '@/store/records/requests';
import { store } from '@/store/store';

/** What the person has put together, under ids that stay the same however often it is sent. */
export type Question = Pick<AdviceRequest, 'id' | 'advice_id' | 'advice_type' | 'comment' | 'advice_data'>;

const { createAdviceRequest, deleteAdviceRequest, getAdviceRequests, getNextMatches } = generalApi.endpoints;
const { season } = appConfig;

/** The question may have been begun before another match day had ended: nobody would look for it there. */
async function matchDayNow(known: number): Promise<number> {
  const next = await readAgain(getNextMatches, { season }).catch(() => undefined);
  if (next?.day === 0) throw new GameRefusal(translation.t('no_match_day_to_ask_text'));
  return next?.day ?? known;
}

/** Rejects when the creators have not got the question. The list of the day's questions shows it at once. */
export async function sendQuestion(
  question: Question,
  { day: begunOn, user_id, creator, request_type }: AdviceDialogRequest,
): Promise<void> {
  const day = await matchDayNow(begunOn);
  const { uid, username, image } = currentUser();
  const now = format(new Date(serverNow()), "yyyy-MM-dd'T'HH:mm:ssxxx");
  const body: AdviceRequest = {
    ...question,
    mine: true,
    user_id,
    request_user_id: uid,
    created_at: now,
    updated_at: now,
    day,
    season,
    app_user: { username, profile_image: image },
    creator_id: creator?.expert_id,
    request_type,
  };
  await carriedOut(create(body), () => hasArrived(body, begunOn));
  trackEvent(mixpanel_events.richiesta_consiglio_creata, {
    tipo_consiglio: body.advice_type,
    tipo_richiesta: request_type,
  });
}

const create = (body: AdviceRequest) =>
  store.dispatch(createAdviceRequest.initiate(body, { track: false })).unwrap();

/** An earlier try may have arrived without anybody knowing, and another phone may have asked meanwhile. */
async function hasArrived(body: AdviceRequest, begunOn: number): Promise<boolean> {
  const { id, day, user_id, request_type, comment, advice_data } = body;
  const mineOf = (matchDay: number) => ({ day: matchDay, user_id, mine: true });
  const requests = await readAgain(getAdviceRequests, mineOf(day));
  const earlier = day === begunOn ? [] : await readAgain(getAdviceRequests, mineOf(begunOn));
  const known = [...requests, ...earlier].find((request) => request.id === id);
  if (known) {
    const isForNow = known.day === day;
    if (isForNow && hasChange<Partial<AdviceRequest>>(known, { comment, advice_data })) return true;
    // The person has gone on with the question since, or the next match day has come.
    const old = { id, ...mineOf(known.day) };
    await store.dispatch(deleteAdviceRequest.initiate(old, { track: false })).unwrap();
    await create(body);
    return true;
  }
  if (request_type === 'public' && requests.some((request) => request.request_type === 'public')) {
    throw new GameRefusal(translation.t('public_advice_sent_text'));
  }
  return false;
}
