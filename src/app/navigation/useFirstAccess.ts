import { useEffect, useState } from 'react';
import { asyncStorage } from '@/platform/asyncStorage';

/** Whether nobody has read the first pages to their end yet; undefined until the store has told. */
export function useFirstAccess(): boolean | undefined {
  const [isFirst, setIsFirst] = useState<boolean>();
  useEffect(() => {
    asyncStorage.getItem('alreadyAccess').then(
      (mark) => setIsFirst(!mark),
      () => setIsFirst(false),
    );
  }, []);
  return isFirst;
}
