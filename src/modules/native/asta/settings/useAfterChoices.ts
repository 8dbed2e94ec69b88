import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** `GroupButtons` reports a choice so long after its press, in ms. */
const REPORT_DELAY = 50;

/**
 * Has what ends a form done with the last choice in it: a busy phone hears that press right after the one that chose,
 * before the choice is reported.
 */
export function useAfterChoices<Result>(act: () => Promise<Result> | Result): () => Promise<Result> {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [answer, setAnswer] = useState<(result: Promise<Result> | Result) => void>();
  const finish = useEffectEvent(() => answer?.(act()));
  // By the time of this effect the form has taken in whatever was reported before.
  useEffect(() => {
    if (answer) finish();
  }, [answer]);

  return () =>
    new Promise((resolve) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setAnswer(() => resolve), REPORT_DELAY);
    });
}
