import type { BRVChoice } from '@/api/game/challenges';

/** What the manager has left with an option, and what that takes; nothing for a choice that costs nothing. */
export function choiceCredits(
  { choice_data, choice_selected }: BRVChoice,
  selected: number | undefined,
  creditsLeft: number,
): { credits: number; difference: number } | undefined {
  const { credits_cost = 0, choices = [] } = choice_data;
  if (!credits_cost && !choices.some(({ price }) => price)) return undefined;
  // What has been confirmed is paid already.
  if (choice_selected) return { credits: creditsLeft, difference: 0 };
  const chosen = selected === undefined ? undefined : choices[selected];
  const cost = credits_cost + (chosen?.price ?? 0);
  return { credits: creditsLeft - cost, difference: -cost };
}
