import { useEffect, useRef, useState } from 'react';
import { trackEvent } from '@/analytics';
import type { NextMatch } from '@/store/records/seasons';

interface ChosenClub {
  /** The key of its match. */
  match: string;
  /** Its long name. */
  club: string;
}

/** In ms. The press shows at once, and what is expensive to draw follows. */
const HAND_OVER = 100;

/** The club of the match day that is shown: the first match's home club until another one is pressed. */
export function useChosenClub(matches: Readonly<Record<string, NextMatch>>) {
  const [pressed, setPressed] = useState<ChosenClub>();
  const [isChanging, setIsChanging] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function choose(match: string, club: string) {
    trackEvent('probabili_squadra_selezionata');
    setPressed({ match, club });
    setIsChanging(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsChanging(false), HAND_OVER);
  }

  // The next match day has other matches.
  const isThere = pressed && matches[pressed.match];
  return { chosen: isThere ? pressed : firstOf(matches), isChanging, choose };
}

function firstOf(matches: Readonly<Record<string, NextMatch>>): ChosenClub | undefined {
  const [first] = Object.entries(matches);
  return first && { match: first[0], club: first[1].home_team };
}
