import { useEffect } from 'react';
import type { EditName } from '@/api/keptEdits';
import { resumeKeptEdits } from '@/api/savedEdits';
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

/** Sends what the person has edited without a line before the app ended. */
export function useKeptEdits() {
  useEffect(() => whenIdle(() => resumeKeptEdits((name) => code[name]())), []);
}
