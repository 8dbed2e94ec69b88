import { useEffect } from 'react';
import { orTell } from '@/components/MD';
import { bringMissingRosters } from '@/modules/shared/asta/rosters/importedRosters';
import { tellFailure } from '@/store/tellFailure';
import { cutOffEdits } from './startedSave';

/** The app may have ended while rosters were saved: whoever enters the room again has not been told. */
export function useCutOffWork() {
  useEffect(() => {
    if (cutOffEdits()) tellFailure('rosters_unfinished_text');
    orTell(bringMissingRosters());
  }, []);
}
