import { PlatformView } from '@/components/MD';
import { useAppSelector } from '@/store/hooks';
import { selectIsSkipped, selectSummary } from './selectTeam';
import { DIMMED } from './sizes';
import { TeamsCardList } from './TeamsCardList';

/** A team's roster under its head. */
export function TeamsCardBody({ fantateam_id }: { fantateam_id: string }) {
  const summary = useAppSelector((state) => selectSummary(state, fantateam_id));
  const isSkipped = useAppSelector((state) => selectIsSkipped(state, fantateam_id));
  return (
    <PlatformView style={isSkipped && { opacity: DIMMED }}>
      {summary ? <TeamsCardList positions={summary.positions} /> : null}
    </PlatformView>
  );
}
