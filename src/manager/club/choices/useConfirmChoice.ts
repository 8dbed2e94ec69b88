/*
 * Sends the chosen option to the game and tells the caller whether it was taken. The sending goes
 * through useGameAction, which also gets a way to look up the result in a fresh list of choices;
 * its other state is returned beside confirm. After a success the rewards are read again.
 */
import { readAgain } from '@/api/cachedReply';
import type { BRVChoice } from '@/api/game/challenges';
import { gameApi } from '@/api/game/gameApi';
import { useUpdateChoice } from '@/api/game/hooks';
import { useGameAction } from '../../shared/useGameAction';

/** Sends what the manager has chosen. */
export function useConfirmChoice() {
  const updateChoice = useUpdateChoice();
  const { run, ...state } = useGameAction();

  /** Tells whether the game has taken it. */
  async function confirm({ choice_id, choice_data }: BRVChoice, index: number): Promise<boolean> {
    const option = choice_data.choices[index];
    // A place outside the list ends here, before anything is sent.
    if (!option) return false;
    const choice = { ...option, index };
    // unwrap() turns a failed reply into a rejected promise; without it the mutation would resolve
    // with an error inside.
    const isTaken = await run(
      () => updateChoice({ choice_id, choice }).unwrap(),
      () => isConfirmed(choice_id, index),
    );
    // Some of them put something into the chest.
    if (isTaken) readAgain(gameApi.endpoints.getRewards, undefined).catch(() => undefined);
    // The rewards are not waited for and their failure is swallowed, so neither can change this
    // answer.
    return isTaken;
  }
  return { ...state, confirm };
}

/**
 * Both the choice and the option must match: the same choice confirmed with another option counts
 * as not taken.
 */
async function isConfirmed(choice_id: string, index: number): Promise<boolean> {
  const choices = await readAgain(gameApi.endpoints.getBrvChoiceUser, undefined);
  return choices.some((choice) => choice.choice_id === choice_id && choice.choice_selected?.index === index);
}
