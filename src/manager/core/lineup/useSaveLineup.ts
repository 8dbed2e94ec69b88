import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useSaveBRVLineup } from '@/api/game/hooks';
import { refusalOf } from '@/api/game/refusal';
import { failureText } from '@/components/MD';
import { store } from '@/store/store';
import { contentOf, type Lineup, savedLineup } from './lineupPlaces';

/** Saves a lineup and tells whether the day's opponent is known by then. */
export function useSaveLineup(markSent: (lineup: Lineup) => void) {
  const send = useSaveBRVLineup();
  const [isSaving, setIsSaving] = useState(false);
  const [problem, setProblem] = useState<string>();

  async function problemOfSaving(lineup: Lineup, day: number | undefined): Promise<string | undefined> {
    try {
      const { formation, places } = lineup;
      return refusalOf(await send({ formation, selectedPlayers: [...places] }).unwrap());
    } catch (error) {
      return (await isKept(lineup, day)) ? undefined : failureText(error);
    }
  }

  /** Nothing when the lineup could not be saved. */
  async function save(lineup: Lineup): Promise<{ isDrawn: boolean | undefined } | undefined> {
    const day = store.getState().matches.currentDay?.day;
    setIsSaving(true);
    try {
      markSent(lineup);
      const found = await problemOfSaving(lineup, day);
      setProblem(found);
      if (found) return undefined;
      trackEvent(mixpanel_events.gioco_formazione_salvata, { day });
      return { isDrawn: await isOpponentDrawn() };
    } finally {
      setIsSaving(false);
    }
  }
  return { save, isSaving, problem, forgetProblem: () => setProblem(undefined) };
}

/** A request without an answer may have been carried out all the same. */
async function isKept(lineup: Lineup, day: number | undefined): Promise<boolean> {
  const saved = await readAgain(gameApi.endpoints.getLastLineup, undefined).catch(() => null);
  return saved !== null && saved.day === day && contentOf(savedLineup(saved)) === contentOf(lineup);
}

/** Undefined when that cannot be found out. */
async function isOpponentDrawn(): Promise<boolean | undefined> {
  const matches = await readAgain(gameApi.endpoints.getBrvMatches, undefined).catch(() => undefined);
  return matches && Boolean(matches[0]?.extracted);
}
