import type { FetchBaseQueryError } from '@reduxjs/toolkit/query';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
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
    async function isThere() {
      const saved = await readSaved(answer);
      if (!saved) return false;
      const { comment, response_data } = answer;
      if (saved.id === answer.id) {
        if (hasChange<Partial<AdviceResponse>>(saved, { comment, response_data })) return true;
        // An earlier try has arrived without its reply, with what the person had written by then.
        if (isNew) await updateAnswer(answer).unwrap();
        return isNew;
      }
      if (!isNew) return false;
      const list = translation.t('answered_label');
      throw new GameRefusal(translation.t('advice_answered_already_text', { list }));
    }
    await carriedOut((isNew ? createAnswer : updateAnswer)(answer).unwrap(), isThere).catch((error) => {
      throw isNew && isGone(error) ? new GameRefusal(translation.t('advice_withdrawn_text')) : error;
    });
  };
}

const isGone = (error: unknown) => (error as FetchBaseQueryError).status === 404;

/** The creator's answer to the same request, wherever he wrote it. */
async function readSaved({ day, user_id, advice_id }: AdviceResponse): Promise<AdviceResponse | undefined> {
  const answers = await readAgain(generalApi.endpoints.getMyAdviceResponses, { day, user_id });
  return answers.find((answer) => answer.advice_id === advice_id);
}
