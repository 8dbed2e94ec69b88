import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { GameRefusal } from '@/api/game/refusal';
import { generalApi } from '@/api/main/generalApi';
import type { MainArgument } from '@/api/main/methodsMap';
import { translation } from '@/i18n';
import { store } from '@/store/store';
import { isAnswered } from '../rules/isAnswered';

const { deleteAdviceRequest, getAdviceRequests, getAdviceResponses } = generalApi.endpoints;

/** Rejects when the request is still there. */
export async function deleteAdvice(id: string, list: MainArgument<'getAdviceRequests'>): Promise<void> {
  const request = store.dispatch(deleteAdviceRequest.initiate({ ...list, id }, { track: false }));
  await carriedOut(request.unwrap(), async () => {
    const requests = await readAgain(getAdviceRequests, list);
    const kept = requests.find((other) => other.id === id);
    if (!kept || !list.mine || !isAnswered(kept)) return !kept;
    // A creator was faster, and the list does not show his answer yet.
    await readAgain(getAdviceResponses, { day: list.day }).catch(() => undefined);
    throw new GameRefusal(translation.t('advice_answered_meanwhile_text'));
  });
}
