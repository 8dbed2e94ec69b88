import { useMemo, useState } from 'react';
import appConfig from '@/config';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { settings } from '@/settings';
import { useAppSelector } from '@/store/hooks';
import { useSavedData } from '@/store/useSavedData';
import { type Comparisons, exampleComparisons, readComparisons, writeComparisons } from './comparisons';

/** Whom the person compares in a league. Without a league they are forgotten: somebody else might find them. */
export function useComparisons(season_id?: string): [Comparisons, (comparisons: Comparisons) => void] {
  const players = useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
  const [savedTexts, save] = useSavedData(season_id ? [season_id] : []);
  const [unsavedText, setUnsavedText] = useState('');
  const [isChanged, setIsChanged] = useState(false);
  const text = season_id ? savedTexts[season_id] : unsavedText;

  // Whoever is told of the list compares it by its identity.
  const comparisons = useMemo(
    // Examples do not come back before the eyes of somebody who has cleared the last pair.
    () =>
      readComparisons(text) ??
      exampleComparisons(isChanged ? [] : (players ?? []), settings.comparedExamples),
    [text, isChanged, players],
  );

  function change(changed: Comparisons) {
    const changedText = writeComparisons(changed);
    setIsChanged(true);
    if (season_id) save(season_id, changedText);
    else setUnsavedText(changedText);
  }
  return [comparisons, change];
}
