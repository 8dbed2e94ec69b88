import { useEffect, useRef, useState } from 'react';
import { trackEvent } from '@/analytics';
import { useGetAllReadNews, useSetReadNews } from '@/api/serverless/hooks';
import type { NewsRow } from './NewsRow';
import type { Reading } from './newsRows';
import { isUnread } from './newsRules';
import { useNewsPlayers } from './useNewsPlayers';

/** How long after it was unfolded an article counts as read, in ms. */
const READING_TIME = 800;

const untouched: Reading['folds'] = new Map();

/** What the person has read, before and in this list; `reading` is absent until that is known. */
export function useReading(): { reading?: Reading; toggle: (row: NewsRow) => void } {
  const [folds, setFolds] = useState(untouched);
  const [readMarks, status] = useGetAllReadNews();
  const findPlayer = useNewsPlayers();
  const setRead = useSetReadNews();

  const latestMarks = useRef(readMarks);
  useEffect(() => {
    latestMarks.current = readMarks;
  });

  // It stays the same function, else a tap on one card would draw them all.
  function toggle({ id, isOpen }: NewsRow) {
    setFolds((known) => new Map(known).set(id, !isOpen));
    if (isOpen) return;
    trackEvent('news_aperta');
    // Goes on when the list closes: who has opened an article has read it.
    setTimeout(() => {
      if (isUnread({ id }, latestMarks.current)) setRead({ news_id: id });
    }, READING_TIME);
  }

  const isKnown = findPlayer && (readMarks || status === 'rejected');
  return { reading: isKnown ? { readMarks: readMarks ?? [], folds, findPlayer } : undefined, toggle };
}
