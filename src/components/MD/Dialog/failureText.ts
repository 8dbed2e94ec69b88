import { GameRefusal } from '@/api/game/refusal';
import { translation } from '@/i18n';
import { usualFailure } from '@/store/usualFailure';

/** Why an action failed, for the person to read: in the game's own words where it gives a reason. */
export function failureText(reason: unknown): string {
  return reason instanceof GameRefusal ? reason.message : translation.t(usualFailure());
}
