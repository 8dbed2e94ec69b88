import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useSaveBRVLineup } from '@/api/game/hooks';
import { agreed, GameRefusal } from '@/api/game/refusal';
import { translation } from '@/i18n';
import { store } from '@/store/store';
import { useGameAction } from '../../shared/useGameAction';
import { contentOf, type Lineup, savedLineup } from './lineupPlaces';

/** Saves a lineup and tells whether the day's opponent is known by then. */
export function useSaveLineup() {
  const send = useSaveBRVLineup();
  const { runSteps, isBusy, problem, forgetProblem } = useGameAction();

  /** `base` is the saved lineup that this one was made of. Nothing when it could not be saved. */
  async function save(lineup: Lineup, base: Lineup): Promise<{ isDrawn: boolean | undefined } | undefined> {
    const day = store.getState().matches.currentDay?.day;
    const { formation, places } = lineup;
    let isDrawn: boolean | undefined;
    const isSaved = await runSteps(async () => {
      const kept = contentOf(savedLineup(await readSaved()));
      if (kept !== contentOf(base) && kept !== contentOf(lineup)) {
        // It may have somebody whom another phone has just bought.
        await readAgain(gameApi.endpoints.getBrvTeam, undefined).catch(() => undefined);
        throw new GameRefusal(translation.t('lineup_changed_elsewhere'));
      }
      const reply = send({ formation, selectedPlayers: [...places] }).unwrap();
      await agreed(reply, async () => {
        const saved = await readSaved();
        return saved?.day === day && contentOf(savedLineup(saved)) === contentOf(lineup);
      });
      trackEvent(mixpanel_events.gioco_formazione_salvata, { day });
      isDrawn = await isOpponentDrawn();
    });
    return isSaved ? { isDrawn } : undefined;
  }
  return { save, isSaving: isBusy, problem, forgetProblem };
}

const readSaved = () => readAgain(gameApi.endpoints.getLastLineup, undefined);

/** Undefined when that cannot be found out. */
async function isOpponentDrawn(): Promise<boolean | undefined> {
  const matches = await readAgain(gameApi.endpoints.getBrvMatches, undefined).catch(() => undefined);
  return matches && Boolean(matches[0]?.extracted);
}
