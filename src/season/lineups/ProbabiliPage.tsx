import { useGetExperts, useGetNextMatches } from '@/api/main/hooks';
import { View } from '@/components/MD';
import appConfig from '@/config';
import type { RowUpdate } from '@/players/table/RowUpdate';
import { Probabili, type ProbabiliProps } from './Probabili';
import { saveAdvice } from './saveAdvice';
import { useProbabiliInputs } from './useProbabiliInputs';

/** The probable lineups in full; creators say here whom they recommend. */
export function ProbabiliPage({ showSelector }: Pick<ProbabiliProps, 'showSelector'>) {
  const inputs = useProbabiliInputs();
  const [next] = useGetNextMatches({ season: appConfig.season });
  // For the creators whose index can be followed.
  useGetExperts(undefined, { refetchOnMountOrArgChange: true });

  function updateRow(...[type, change]: RowUpdate) {
    if (type !== 'update_deployability_advise' || !inputs.isCreator || !next) return;
    const { player_id, advise } = change;
    saveAdvice({ creator_id: inputs.isCreator, day: next.day, player_id, advise });
  }
  return (
    <View flexGrow>
      <Probabili {...inputs} showSelector={showSelector} onRowUpdate={updateRow} />
    </View>
  );
}
