import { useState } from 'react';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import type { BRVChoice } from '@/api/game/challenges';
import { gameApi } from '@/api/game/gameApi';
import { useUpdateChoice } from '@/api/game/hooks';
import { problemOf } from '../../shared/problemOf';

async function isConfirmed(choice_id: string): Promise<boolean> {
  const choices = await readAgain(gameApi.endpoints.getBrvChoiceUser, undefined);
  return choices.some((choice) => choice.choice_id === choice_id && Boolean(choice.choice_selected));
}

/** Sends what the manager has chosen. */
export function useConfirmChoice() {
  const updateChoice = useUpdateChoice();
  const [isBusy, setIsBusy] = useState(false);
  const [problem, setProblem] = useState<string>();

  /** Tells whether the game has taken it. */
  async function confirm({ choice_id, choice_data }: BRVChoice, index: number): Promise<boolean> {
    const option = choice_data.choices[index];
    if (!option) return false;
    setIsBusy(true);
    const reply = updateChoice({ choice_id, choice: { ...option, index } }).unwrap();
    const found = await problemOf(carriedOut(reply, () => isConfirmed(choice_id)));
    setProblem(found);
    setIsBusy(false);
    return found === undefined;
  }
  return { confirm, isBusy, problem, forgetProblem: () => setProblem(undefined) };
}
