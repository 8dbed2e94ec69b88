import { useEffect } from 'react';
import type { EditName } from '@/api/keptEdits';
import { resumeKeptEdits } from '@/api/unsavedEdits';
import { whenIdle } from '@/platform/idle';

/** The code that saves each kind of edits. */
const code: Readonly<Record<EditName, () => Promise<unknown>>> = {
  player: () => import('@/strategy/savePlayerStrategy'),
  strategy: () => import('@/strategy/strategies/saveStrategy'),
  roles: () => import('@/strategy/settings/roles/chosenRoles'),
  squad: () => import('@/simulation/editor/saveSquad'),
  roster: () => import('@/season/team/changeRoster'),
  advice: () => import('@/season/lineups/saveAdvice'),
  forecast: () => import('@/season/lineups/forecast/saveForecast'),
  interest: () => import('@/browser/news/saveInterest'),
};

/** In ms. A slow device may never be idle. */
const LONGEST_PAUSE = 3000;

/** Sends what the person has edited and the app's earlier runs could not save. */
export const sendKeptEdits = () =>
  resumeKeptEdits(async (name) => {
    await new Promise<void>((resolve) => whenIdle(resolve, LONGEST_PAUSE));
    await code[name]();
  });

/** Once somebody has signed in. */
export function useKeptEdits() {
  useEffect(() => void sendKeptEdits(), []);
}
