import { useEffect, useState } from 'react';
import type { Animation, AnimationDocument } from '@/assets';
import { crashReporter } from './crashReporter';

/** What there is to play; nothing until it has been fetched. */
export function useAnimation(animation: Animation): AnimationDocument | undefined {
  const [fetched, setFetched] = useState<{ of: Animation; document: AnimationDocument }>();
  useEffect(() => {
    let isWanted = true;
    animation().then(
      ({ default: document }) => isWanted && setFetched({ of: animation, document }),
      (error) => crashReporter.report('An animation could not be had', error),
    );
    return () => {
      isWanted = false;
    };
  }, [animation]);
  return fetched?.of === animation ? fetched.document : undefined;
}
