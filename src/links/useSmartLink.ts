import { useEffect, useEffectEvent, useState } from 'react';
import { crashReporter } from '@/platform/crashReporter';
import { createSmartLink, type Invitation } from './createSmartLink';

interface Outcome {
  id: string;
  /** Null when there is none. */
  link: string | null;
}

/** The short link for an invitation, made when it is first shown. */
export function useSmartLink(invitation: Invitation) {
  const { id } = invitation;
  const [outcome, setOutcome] = useState<Outcome>();
  const [attempt, setAttempt] = useState(1);
  const create = useEffectEvent(() => createSmartLink(invitation));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again
  useEffect(() => {
    let isWanted = true;
    const settle = (link: string | null) => isWanted && setOutcome({ id, link });
    create().then(settle, (error) => {
      crashReporter.report('An invitation link could not be made', error);
      settle(null);
    });
    return () => {
      isWanted = false;
    };
  }, [id, attempt]);

  const made = outcome?.id === id ? outcome : undefined;
  return {
    link: made?.link ?? null,
    hasFailed: made?.link === null,
    retry() {
      setOutcome(undefined);
      setAttempt(attempt + 1);
    },
  };
}
