import { PlatformView } from '@/components/MD';
import { useAppSelector } from '@/store/hooks';
import { selectIsSkipped, selectRaiseMark, selectSummary, selectTeam } from './selectTeam';
import { COLUMN_WIDTH, DIMMED } from './sizes';
import { TeamsCardList } from './TeamsCardList';
import { TeamsInfoView } from './TeamsInfoView';

/** What stands under a team's head. It is drawn again when its own summary has changed, not with any other's. */
export function TeamsCardBody({ fantateam_id }: { fantateam_id: string }) {
  const summary = useAppSelector((state) => selectSummary(state, fantateam_id));
  const isSkipped = useAppSelector((state) => selectIsSkipped(state, fantateam_id));
  const raiseMark = useAppSelector((state) => selectRaiseMark(state, fantateam_id));
  const name = useAppSelector((state) => selectTeam(state, fantateam_id)?.team_name);
  if (!summary) return null;
  return (
    <PlatformView
      role="group"
      aria-label={name}
      style={[{ width: COLUMN_WIDTH }, isSkipped && { opacity: DIMMED }]}
    >
      <PlatformView style={raiseMark === 'FOLD' && { opacity: DIMMED }}>
        <TeamsInfoView summary={summary} isOnTurn={raiseMark === 'TURNO'} />
        <TeamsCardList positions={summary.positions} />
      </PlatformView>
    </PlatformView>
  );
}
