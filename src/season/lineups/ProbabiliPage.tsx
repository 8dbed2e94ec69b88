/*
 * Joins the probable lineups with the saving of a creator's advice. A change in a table row comes
 * up through `onRowUpdate` to `updateRow`, which adds the creator and the day of the person's own
 * table and hands it to `saveAdvice`.
 */
import { useGetExperts } from '@/api/main/hooks';
import { View } from '@/components/MD';
import type { RowUpdate } from '@/players/table/RowUpdate';
import { Probabili, type ProbabiliProps } from './Probabili';
import { saveAdvice } from './saveAdvice';
import { useOwnTable } from './useOwnTable';
import { useProbabiliInputs } from './useProbabiliInputs';

/** The probable lineups in full; creators say here whom they recommend. */
export function ProbabiliPage({ showSelector }: Pick<ProbabiliProps, 'showSelector'>) {
  const inputs = useProbabiliInputs();
  const { creator_id, day } = useOwnTable();
  // For the creators whose index can be followed.
  useGetExperts(undefined, { refetchOnMountOrArgChange: true });

  function updateRow(...[type, change]: RowUpdate) {
    // Other kinds of row update are ignored, and so is advice as long as no day is known to file
    // it under.
    if (type !== 'update_deployability_advise' || !day) return;
    const { player_id, advise } = change;
    saveAdvice({ creator_id, day, player_id, advise });
  }
  return (
    <View flexGrow>
      <Probabili {...inputs} showSelector={showSelector} onRowUpdate={updateRow} />
    </View>
  );
}
