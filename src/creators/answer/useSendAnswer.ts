import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';
import { readAgain } from '@/api/cachedReply';
import { GameRefusal } from '@/api/game/refusal';
import { generalApi } from '@/api/main/generalApi';
import { useCreateAdviceResponse, useUpdateAdviceResponse } from '@/api/main/hooks';
import { hasChange } from '@/api/savedEdits';
import { translation } from '@/i18n';
import type { AdviceResponse } from '@/store/records/creators';

/** Returns what sends an answer. It rejects unless the server has the answer in the end. */
export function useSendAnswer() {
  const createAnswer = useCreateAdviceResponse();
  const updateAnswer = useUpdateAdviceResponse();

  return async (answer: AdviceResponse, isNew: boolean) => {
    try {
      await (isNew ? createAnswer : updateAnswer)(answer).unwrap();
    } catch (error) {
      const saved = await readSaved(answer);
      const isThere = saved?.id === answer.id;
      const { comment, response_data } = answer;
      if (isThere && hasChange<Partial<AdviceResponse>>(saved, { comment, response_data })) return;
      if (!isNew) throw error;
      if (!saved) throw isGone(error) ? new GameRefusal(translation.t('advice_withdrawn_text')) : error;
      if (!isThere) {
        const list = translation.t('answered_label');
        throw new GameRefusal(translation.t('advice_answered_already_text', { list }));
      }
      // An earlier try has arrived without its reply, with what the person had written by then.
      await updateAnswer(answer).unwrap();
    }
  };
}

const isGone = (error: unknown) => (error as FetchBaseQueryError).status === 404;

/** The creator's answer to the same request, wherever he wrote it. */
async function readSaved({ day, user_id, advice_id }: AdviceResponse): Promise<AdviceResponse | undefined> {
  const { getMyAdviceResponses } = generalApi.endpoints;
  const answers = await readAgain(getMyAdviceResponses, { day, user_id }).catch(() => []);
  return answers.find((answer) => answer.advice_id === advice_id);
}
