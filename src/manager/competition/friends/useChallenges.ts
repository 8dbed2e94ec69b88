import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { useRequestFriendMatch, useUpdateFriendMatch } from '@/api/game/hooks';
import { refusalOf } from '@/api/game/refusal';
import { failureText } from '@/components/MD';
import type { TextKey } from '@/i18n';

interface Problem {
  title: TextKey;
  text: string;
  /** The friend of whose challenge nobody knows what has become: no answer came. */
  lost?: string;
}

/** Challenges to friendly matches: one is sent or accepted at a time. Friends go by their user ids. */
export function useChallenges() {
  const requestFriendMatch = useRequestFriendMatch();
  const updateFriendMatch = useUpdateFriendMatch();
  const [accepting, setAccepting] = useState<string>();
  const [challenging, setChallenging] = useState(false);
  const [problem, setProblem] = useState<Problem>();

  async function settle(reply: Promise<unknown>, friend_id: string, refusedTitle: TextKey) {
    try {
      const refusal = refusalOf(await reply);
      if (refusal) setProblem({ title: refusedTitle, text: refusal });
      return !refusal;
    } catch (error) {
      setProblem({ title: 'error_label', text: failureText(error), lost: friend_id });
      return false;
    }
  }

  async function accept(friend_id: string) {
    setAccepting(friend_id);
    const isDone = await settle(
      updateFriendMatch({ friend_id }).unwrap(),
      friend_id,
      'friend_already_occupied',
    );
    if (isDone) trackEvent(mixpanel_events.gioco_accetta_sfida_amico);
    setAccepting(undefined);
  }

  async function challenge(friend_id: string) {
    setChallenging(true);
    const isDone = await settle(requestFriendMatch({ friend_id }).unwrap(), friend_id, 'error_label');
    if (isDone) trackEvent(mixpanel_events.gioco_sfida_amico_inviata);
    setChallenging(false);
  }

  return { accept, accepting, challenge, challenging, problem, forgetProblem: () => setProblem(undefined) };
}
