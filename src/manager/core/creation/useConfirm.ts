import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useCheckUsername, useSaveBRVTeam } from '@/api/game/hooks';
import { agreed, GameRefusal } from '@/api/game/refusal';
import { changeUser, currentUser } from '@/auth/currentUser';
import { useSaveUsername } from '@/auth/useSaveUsername';
import { translation } from '@/i18n';
import type { FormationModule } from '@/lineup/modules/pitchLines';
import { settings } from '@/settings';
import { useGameAction } from '../../shared/useGameAction';
import { type Roster, savedRoster } from './roster';

/** In ms: whoever saves sees that something happens before the page changes. */
const SAVE_DELAY = 500;

/** Shown in Italian whatever the app's language. */
const SAVE_FAILED = `C'è stato un errore, riprova oppure scrivici a ${settings.supportEmail}`;
const NAME_FAILED = `Qualcosa è andato storto, riprova o contattaci a ${settings.supportEmail}`;

interface Choice {
  formation: FormationModule;
  roster: Roster;
  /** The saved one that it was made of. */
  base: Roster;
  isValid: boolean;
}

/** Saves a manager's team, and has him choose a name first if his is missing or taken. */
export function useConfirm(readChoice: () => Choice) {
  const navigation = useNavigation();
  const checkUsername = useCheckUsername();
  const saveTeam = useSaveBRVTeam();
  const saveUsername = useSaveUsername();
  const { runSteps, isBusy, problem, forgetProblem } = useGameAction();
  const [isNaming, setNaming] = useState(false);

  async function needsName(): Promise<boolean> {
    const { username } = currentUser();
    if (!username) return true;
    // A question changes nothing that a lost answer could hide.
    const isDone = async () => false;
    return Boolean((await agreed(checkUsername({ username }).unwrap(), isDone))?.found);
  }

  async function save() {
    const { formation, roster, base, isValid } = readChoice();
    if (!isValid) return;
    const kept = await readSaved();
    // What was just read has taken the place of his own choice.
    if (![base.join(), roster.join()].includes(kept)) {
      throw new GameRefusal(translation.t('team_changed_elsewhere'));
    }
    const reply = saveTeam({ formation, selectedPlayers: [...roster] }).unwrap();
    reply.then(
      () => trackEvent(mixpanel_events.gioco_conferma_rosa, { update: true }),
      () => undefined,
    );
    await agreed(reply, async () => (await readSaved()) === roster.join());
    changeUser(currentUser().uid, { brv: true });
    // The game's home is for somebody who is known to have a team.
    await readAgain(gameApi.endpoints.getBrvInfo, undefined).catch(() => undefined);
    if (navigation.isFocused()) navigation.navigate('Game');
  }

  async function nameAndSave(isNameKnown: boolean) {
    if (!isNameKnown && (await needsName())) return setNaming(true);
    await new Promise((resolve) => setTimeout(resolve, SAVE_DELAY));
    await save();
  }

  /** `isNameKnown`: the person's name needs no check. */
  function confirm(isNameKnown: boolean) {
    if (!isBusy) runSteps(() => nameAndSave(isNameKnown).catch(sayUnlessRefused(SAVE_FAILED)));
  }

  async function takeName(name: string) {
    await saveUsername(name).catch(sayUnlessRefused(NAME_FAILED));
    setNaming(false);
    confirm(true);
  }

  return {
    isSaving: isBusy,
    confirm,
    naming: { open: isNaming, onClose: () => setNaming(false), onConfirm: takeName },
    problem,
    forgetProblem,
  };
}

/** Another phone may have saved a team meanwhile. */
const readSaved = async () => savedRoster(await readAgain(gameApi.endpoints.getBrvTeam, undefined)).join();

const sayUnlessRefused = (text: string) => (reason: unknown) => {
  throw reason instanceof GameRefusal ? reason : new GameRefusal(text);
};
