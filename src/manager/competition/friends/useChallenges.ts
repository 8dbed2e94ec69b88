import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useRequestFriendMatch, useUpdateFriendMatch } from '@/api/game/hooks';
import { isRefused } from '@/api/game/refusal';
import type { TextKey } from '@/i18n';
import { useGameAction } from '../../shared/useGameAction';
import { isChallenged } from './friendships';

/** Challenges to friendly matches: one is sent or accepted at a time. Friends go by their user ids. */
export function useChallenges(reread: () => PromiseLike<unknown>) {
  const requestFriendMatch = useRequestFriendMatch();
  const updateFriendMatch = useUpdateFriendMatch();
  const { run, ...state } = useGameAction();
  const [accepting, setAccepting] = useState<string>();
  const [problemTitle, setProblemTitle] = useState<TextKey>('error_label');

  async function accept(friend_id: string) {
    setAccepting(friend_id);
    setProblemTitle('error_label');
    const send = async () => {
      const reply = await unlessPlaying(updateFriendMatch({ friend_id }).unwrap(), friend_id);
      if (isRefused(reply)) setProblemTitle('friend_already_occupied');
      return reply;
    };
    const isDone = () => playsAgainst(friend_id);
    if (await run(send, isDone, reread)) trackEvent(mixpanel_events.gioco_accetta_sfida_amico);
    setAccepting(undefined);
  }

  async function challenge(friend_id: string) {
    setProblemTitle('error_label');
    const send = () => unlessPlaying(requestFriendMatch({ friend_id }).unwrap(), friend_id);
    const isDone = async () => {
      const requests = await readAgain(gameApi.endpoints.getFriendlyMatchRequests, undefined);
      // The friend may have accepted by now.
      return isChallenged(requests, friend_id) || playsAgainst(friend_id);
    };
    if (await run(send, isDone, reread)) trackEvent(mixpanel_events.gioco_sfida_amico_inviata);
  }

  return { ...state, accept, accepting, challenge, problemTitle };
}

/**
 * The answer, unless it refuses what has come about by itself: two friends may accept each other's challenge at once.
 * The match that keeps the manager from another one is on the page afterwards.
 */
async function unlessPlaying<Reply>(answer: PromiseLike<Reply>, friend_id: string) {
  const reply = await answer;
  const isPlaying = isRefused(reply) && (await playsAgainst(friend_id).catch(() => false));
  return isPlaying ? undefined : reply;
}

async function playsAgainst(friend_id: string): Promise<boolean> {
  const matches = await readAgain(gameApi.endpoints.getBrvMatches, undefined);
  return matches.some(
    ({ type, team_home, team_away }) => type === 'friendly' && [team_home, team_away].includes(friend_id),
  );
}
