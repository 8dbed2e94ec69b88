import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useCheckUsername, useSaveBRVTeam } from '@/api/game/hooks';
import { GameRefusal, refusalOf } from '@/api/game/refusal';
import { changeUser, currentUser } from '@/auth/currentUser';
import { useSaveUsername } from '@/auth/useSaveUsername';
import type { FormationModule } from '@/lineup/modules/pitchLines';
import { settings } from '@/settings';
import type { Roster } from './roster';

/** In ms: whoever saves sees that something happens before the page changes. */
const SAVE_DELAY = 500;

/** Shown in Italian whatever the app's language. */
const SAVE_FAILED = `C'è stato un errore, riprova oppure scrivici a ${settings.supportEmail}`;
const NAME_FAILED = `Qualcosa è andato storto, riprova o contattaci a ${settings.supportEmail}`;

interface Choice {
  formation: FormationModule;
  roster: Roster;
  isValid: boolean;
}

/** Saves a manager's team, and has him choose a name first if his is missing or taken. */
export function useConfirm(readChoice: () => Choice) {
  const navigation = useNavigation();
  const checkUsername = useCheckUsername();
  const saveTeam = useSaveBRVTeam();
  const saveUsername = useSaveUsername();
  const [isSaving, setSaving] = useState(false);
  const [isNaming, setNaming] = useState(false);
  const [problem, setProblem] = useState<string>();

  async function needsName(): Promise<boolean> {
    const { username } = currentUser();
    if (!username) return true;
    const reply = await checkUsername({ username }).unwrap();
    const refusal = refusalOf(reply);
    if (refusal) throw new GameRefusal(refusal);
    return reply.found;
  }

  async function send() {
    const { formation, roster, isValid } = readChoice();
    if (!isValid) return;
    const refusal = refusalOf(await saveTeam({ formation, selectedPlayers: [...roster] }).unwrap());
    trackEvent(mixpanel_events.gioco_conferma_rosa, { update: true });
    if (refusal) throw new GameRefusal(refusal);
    enterGame();
  }

  function enterGame() {
    changeUser(currentUser().uid, { brv: true });
    if (navigation.isFocused()) navigation.navigate('Game');
  }

  /** `isNameKnown`: the person's name needs no check. */
  async function confirm(isNameKnown: boolean) {
    if (isSaving) return;
    setSaving(true);
    try {
      if (!isNameKnown && (await needsName())) return setNaming(true);
      await new Promise((resolve) => setTimeout(resolve, SAVE_DELAY));
      await send();
    } catch (error) {
      if (error instanceof GameRefusal) setProblem(error.message);
      else if (await isSavedAfterAll(readChoice().roster)) enterGame();
      else setProblem(SAVE_FAILED);
    } finally {
      setSaving(false);
    }
  }

  async function takeName(name: string) {
    try {
      await saveUsername(name);
    } catch (error) {
      throw error instanceof GameRefusal ? error : new GameRefusal(NAME_FAILED);
    }
    setNaming(false);
    confirm(true);
  }

  return {
    isSaving,
    confirm,
    naming: { open: isNaming, onClose: () => setNaming(false), onConfirm: takeName },
    problem,
    forgetProblem: () => setProblem(undefined),
  };
}

/** Only the reply may have been lost. */
async function isSavedAfterAll(roster: Roster): Promise<boolean> {
  const saved = await readAgain(gameApi.endpoints.getBrvTeam, undefined).catch(() => undefined);
  return saved !== undefined && roster.every((id, place) => id === saved[place]?.player_id);
}
