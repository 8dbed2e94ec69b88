import { deepEqual } from 'fast-equals';
import { useEffect, useRef, useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { GameRefusal } from '@/api/game/refusal';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { uuid } from '@/platform/uuid';
import type { AdviceResponse } from '@/store/records/creators';
import type { AuthUser } from '@/store/slices/auth';
import type { AdviceEntry } from '../rules/adviceRecords';
import { useSendAnswer } from './useSendAnswer';

/** What the creator has chosen and written so far. */
interface AnswerDraft {
  /** Given at the first try: a further one sends the same answer. */
  id?: string;
  players: readonly string[];
  comment?: string | null;
  /** Nothing that is on its way is lost with the window. */
  isSending?: boolean;
}

interface AnswerSettings {
  /** What is on display; nothing while the window is closed. */
  request: AdviceEntry | undefined;
  day: number;
  /** The creator's `expert_id`. */
  user_id: string;
  user: Pick<AuthUser, 'username'>;
  /** Called when the answer to what is still on display has arrived. */
  onSent: (isNew: boolean) => void;
}

/** Refused behind a closed window, whose page may be gone as well. */
const unsent = new Map<string, AnswerDraft>();

const startOf = (request: AdviceEntry | undefined): AnswerDraft => {
  const { id, response_data, comment } = request?.response ?? {};
  return { id, players: response_data?.players ?? [], comment: request?.response ? comment : '' };
};

/** The answer to the request on display, from the first pick until the server has it. */
export function useAnswer({ request, day, user_id, user, onSent }: AnswerSettings) {
  const sendAnswer = useSendAnswer();
  /** By what is on display. */
  const [drafts, setDrafts] = useState<Readonly<Record<string, AnswerDraft>>>(() =>
    Object.fromEntries(unsent),
  );
  const advice_id = request?.advice_id ?? '';
  // Other creators' answers to the same request can be opened too.
  const shown = `${user_id} ${advice_id} ${request?.response?.id}`;
  const start = startOf(request);
  const draft = drafts[shown] ?? start;
  const isChanged =
    !draft.isSending && (draft.comment !== start.comment || !deepEqual(draft.players, start.players));

  /** Each opening is another one, of the same request too. */
  const opening = useRef<object>(undefined);
  useEffect(() => {
    if (!advice_id) return;
    opening.current = {};
    return () => {
      opening.current = undefined;
    };
  }, [advice_id]);

  const change = (next: Partial<AnswerDraft>) =>
    setDrafts((all) => ({ ...all, [shown]: { ...(all[shown] ?? draft), ...next } }));

  function forget() {
    unsent.delete(shown);
    setDrafts(({ [shown]: _, ...others }) => others);
  }

  /** Rejects with what the person is to read when the answer is not sent. */
  async function send(response_data: AdviceResponse['response_data']) {
    if (!request) return;
    const { response, advice_type, request_type } = request;
    const isNew = !response;
    const sentFrom = opening.current;
    const sent = { ...draft, id: draft.id ?? uuid() };
    change({ ...sent, isSending: true });
    try {
      await sendAnswer(
        {
          ...(response && { file_src: response.file_src }),
          ...{ id: sent.id, advice_id, season: appConfig.season, day, user_id, response_user_id: user_id },
          ...{ comment: sent.comment, response_data },
        },
        isNew,
      );
    } catch (error) {
      if (opening.current === sentFrom) {
        change({ isSending: false });
        throw error;
      }
      unsent.set(shown, sent);
      setDrafts((all) => ({ [shown]: sent, ...all }));
      throw error instanceof GameRefusal ? error : new GameRefusal(translation.t('advice_not_sent_text'));
    }
    if (isNew) {
      trackEvent(mixpanel_events.risposta_consiglio_creata, {
        tipo_consiglio: advice_type,
        tipo_richiesta: request_type,
        creator: user.username,
      });
    }
    if (opening.current !== sentFrom) return;
    forget();
    onSent(isNew);
  }

  return { draft, isChanged, change, forget, send };
}
